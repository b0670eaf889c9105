import type { ComponentType } from 'react';

import { SlugEnum, type Slug } from '#/features/discovery/data/store';
import { ActiveOrderControlled } from '#/features/orders/ActiveOrders/ActiveOrderControlled';
import { RecentOrdersControlled } from '#/features/orders/RecentOrders/RecentOrdersControlled';
import type { TextKey } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { CampaignControlled } from '../CampaignList/CampaignControlled';
import { WidgetCodeEnum as Widget } from '../data/widgetCodes';
import { EatAndWindControlled } from '../EatAndWin/EatAndWindControlled';
import { KitchenList } from '../KitchenList/KitchenList';
import { RestaurantHorizontalList } from '../RestaurantHorizontalList/RestaurantHorizontalList';
import { NearRestaurantListMap } from '../RestaurantMaps/NearRestaurantListMap';
import { RestaurantListMap } from '../RestaurantMaps/RestaurantListMap';
import { SpendAndWin } from '../SpendAndWin/SpendAndWin';
import { YummyGiftsControlled } from '../YummyGifts/YummyGiftsControlled';
import type { WidgetProps } from './widgetProps';

const restaurants = (slug: Slug, title: TextKey) =>
  function Restaurants(props: WidgetProps) {
    return <RestaurantHorizontalList {...props} slug={slug} title={title} />;
  };

const WithoutDeliveryFee = restaurants(SlugEnum.serviceFeeRestaurant, 'split.free-delivery.title');

/** Whatever the page's channel is, this is about deliveries. */
function FreeDelivery(props: WidgetProps) {
  const { deliverySalesChannelId } = useSalesChannelId();
  return <WithoutDeliveryFee {...props} salesChannelId={deliverySalesChannelId} />;
}

/** The component of each `WidgetCodeEnum`. Entries of a page that have none here are left out. */
export const widgets: Partial<Record<number, ComponentType<WidgetProps>>> = {
  [Widget.campaign]: CampaignControlled,
  [Widget.kitchen]: KitchenList,
  [Widget.nearRestaurant]: NearRestaurantListMap,
  [Widget.popularRestaurant]: restaurants(
    SlugEnum.popularRestaurants,
    'split.popular-restaurants.title',
  ),
  [Widget.freeDelivery]: FreeDelivery,
  [Widget.gourmetRestaurant]: restaurants(
    SlugEnum.gourmetRestaurants,
    'split.gourmet-restaurants.title',
  ),
  [Widget.fastDelivery]: restaurants(SlugEnum.fastDelivery, 'split.fast-delivery.title'),
  [Widget.nearForX]: restaurants(SlugEnum.nearestRestaurant, 'restaurant.500mAreaNear'),
  [Widget.qrRestaurant]: restaurants(SlugEnum.restaurantsWithQr, 'home.qr-restaurants.title'),
  [Widget.restaurantDiscover]: RestaurantListMap,
  [Widget.activeOrder]: ActiveOrderControlled,
  [Widget.lastOrder]: RecentOrdersControlled,
  [Widget.eatAndWin]: EatAndWindControlled,
  [Widget.yummyGift]: YummyGiftsControlled,
  [Widget.spendAndWin]: SpendAndWin,
};
