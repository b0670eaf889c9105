import { WidgetCodeEnum as Widget, WidgetType } from '../../src/features/home/data/widgetCodes';
import type { WidgetPage } from '../../src/features/home/data/widgetPage';

const forGuests = {
  split: [Widget.campaign, Widget.popularRestaurant, Widget.restaurantDiscover],
  delivery: [
    Widget.kitchen,
    Widget.campaign,
    Widget.popularRestaurant,
    Widget.freeDelivery,
    Widget.fastDelivery,
    Widget.gourmetRestaurant,
    Widget.restaurantDiscover,
  ],
  pickup: [
    Widget.kitchen,
    Widget.campaign,
    Widget.nearForX,
    Widget.qrRestaurant,
    Widget.popularRestaurant,
    Widget.nearRestaurant,
  ],
};

const forUsers = [Widget.activeOrder, Widget.yummyGift, Widget.spendAndWin];

/** Which widgets each page shows, by their codes. Tests may put a page together anew. */
export const createWidgetPages = () =>
  new Map<string, number[]>([
    [WidgetType.NON_LOGIN_SPLIT, forGuests.split],
    [WidgetType.LOGIN_SPLIT, [Widget.activeOrder, ...forGuests.split, Widget.lastOrder]],
    [WidgetType.NON_LOGIN_DELIVERY, forGuests.delivery],
    [WidgetType.LOGIN_DELIVERY, [...forUsers, ...forGuests.delivery, Widget.lastOrder]],
    [WidgetType.NON_LOGIN_PICK_UP, forGuests.pickup],
    [
      WidgetType.LOGIN_PICK_UP,
      [...forUsers, Widget.eatAndWin, ...forGuests.pickup, Widget.lastOrder],
    ],
  ]);

export const widgetPage = (pageName: string, codes: number[]): WidgetPage => ({
  id: pageName,
  pageName,
  widgets: codes.map((code) => ({ code, name: Widget[code] ?? 'unknown' })),
});
