import { type TextKey, translate } from '#/i18n/translate';

import type { IconName } from './icons';

const textKeys: Partial<Record<IconName, TextKey>> = {
  alt_arrow_left: 'blindLook.backIconText',
  bell: 'wallet.notification',
  bell_outline: 'wallet.notification',
  bin: 'common.delete',
  cart_5: 'basket.title',
  cart_5_filled: 'basket.title',
  clear: 'common.close',
  close_chips: 'common.close',
  close_circle: 'common.close',
  close_square: 'common.close',
  copy: 'common.copy',
  copy_filled: 'common.copy',
  delete: 'common.delete',
  edit: 'common.edit',
  filter: 'filter.title',
  heart: 'favoritesRestaurants.title',
  heart_outline: 'favoritesRestaurants.title',
  map_empty: 'common.currentLocation',
  map_fill: 'common.currentLocation',
  minus_filled: 'blindLook.decrease',
  notification: 'wallet.notification',
  pen: 'common.edit',
  plus_filled: 'blindLook.increase',
  search: 'help.center.faq.search.placeholder',
  search2: 'help.center.faq.search.placeholder',
  setting: 'settings.header',
  settings: 'settings.header',
  share: 'restaurantDetail.other.share',
  trash: 'common.delete',
  user_circle: 'profile.title',
};

/** What a press on an icon does as a rule, for people who don't see it. Places that know better say so. */
export function usualPurpose(source: IconName): string | undefined {
  const key = textKeys[source];
  return key && translate(key);
}
