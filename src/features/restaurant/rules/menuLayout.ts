import type { CatalogSection, CatalogTab } from '#/features/restaurant/data/storeCatalog';

// The heights from which the restaurant screen works out where each tab and section begins. The menu's
// cards are drawn to them.

/** The collapsed header, without the phone's own bar. */
export const HEADER_MIN_HEIGHT = 44;
export const TAB_BAR_HEIGHT = 34;
export const SUB_TAB_TITLE_HEIGHT = 36;
export const PRODUCT_CARD_HEIGHT = 116;
/** A row of two cards. */
export const VERTICAL_PRODUCT_CARD_HEIGHT = 197;

const VERTICAL_SECTION_PADDING = 32;
export const TAB_GAP = 8;

export interface TabRectangle {
  id: string;
  y: number;
  height: number;
  /** The tab's sections; their `y` counts from the tab's. */
  children: { id: string; y: number; height: number }[];
}

/** Where a tab and its sections stand. Each tab begins where the one before it ends. */
export function getLayoutRectangleObjects(
  tab: CatalogTab,
  index: number,
  listHeaderHeight: number,
  stickyTopHeight: number,
  previous?: Pick<TabRectangle, 'y' | 'height'>,
): TabRectangle {
  let y = 0;
  const children = tab.data.map((section) => {
    const child = { id: section.id, y, height: heightOf(section) };
    y += child.height;
    return child;
  });
  return {
    id: tab.id,
    y:
      index === 0
        ? listHeaderHeight - stickyTopHeight
        : (previous?.y ?? 0) + (previous?.height ?? 0),
    height: y + TAB_GAP,
    children,
  };
}

function heightOf({ direction, data }: CatalogSection): number {
  const products =
    direction === 'vertical'
      ? Math.ceil(data.length / 2) * VERTICAL_PRODUCT_CARD_HEIGHT + VERTICAL_SECTION_PADDING
      : data.length * PRODUCT_CARD_HEIGHT;
  return products + SUB_TAB_TITLE_HEIGHT;
}
