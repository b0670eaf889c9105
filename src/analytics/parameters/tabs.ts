import { BottomBarItems } from '#/services/enums/eventEnums';

const PAGES = ['Anasayfa', 'Kampanyalar', 'Sepetim', 'Siparişlerim', 'Veskopay'];

const LABELS = new Map<string | undefined, string>([
  ['home', BottomBarItems.Home],
  ['campaigns', BottomBarItems.Campaigns],
  ['basket', BottomBarItems.Basket],
  ['orders', BottomBarItems.Orders],
  ['veskopay', BottomBarItems.VeskoPay],
]);

/** The page that a tab shows, by the tab's position. */
export const generateBottomPageNameFromIndex = (index: number): string => PAGES[index] ?? '';

/** What a tab is called, by its key. */
export const getClickedItemLabel = (key?: string): string => LABELS.get(key) ?? 'Unknown Item';
