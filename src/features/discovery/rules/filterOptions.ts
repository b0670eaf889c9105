import { translate } from '#/i18n/translate';

/** What the filter screen offers for one choice. */
export interface FilterOption {
  value: number;
  option: string;
}

/** The sort orders of the delivery channel. -1 is the usual order. */
export const arrangementForDelivery: FilterOption[] = [
  { value: -1, option: translate('filter.arrangment1') },
  { value: 0, option: translate('filter.arrangment2') },
  { value: 1, option: translate('filter.arrangment3') },
  { value: 2, option: translate('filter.arrangment4') },
];

/** The sort orders of all other channels. */
export const arrangementForPickUp: FilterOption[] = [
  { value: -1, option: translate('filter.arrangmentPickUp1') },
  { value: 0, option: translate('filter.arrangmentPickUp2') },
  { value: 3, option: translate('filter.arrangmentPickUp3') },
];

/** The lowest rating that a restaurant may have. 5 stands for any. */
export const review: FilterOption[] = [
  { value: 5, option: translate('filter.review1') },
  { value: 4.5, option: translate('filter.review3') },
  { value: 4, option: translate('filter.review2') },
];
