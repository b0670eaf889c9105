import type { TextKey } from '#/i18n/translate';

import type { CourierTrackingInfo } from '../data/courierTracking';

export const COURIER_STEPS: TextKey[] = [
  'courierTracking.onTheWay',
  'courierTracking.atTheAddress',
  'courierTracking.delivered',
];

/** The position of the courier's step: the first one, until an answer tells more. */
export function courierStep(info?: CourierTrackingInfo): 0 | 1 | 2 {
  if (info?.isDelivered) return 2;
  return info?.isAtAddress ? 1 : 0;
}

interface CourierTexts {
  /** The heading of the page's card. */
  text?: TextKey;
  /** A note over the map, as long as there is something to wait for. */
  title?: TextKey;
  description?: TextKey;
}

const texts: CourierTexts[] = [
  {
    text: 'courierTracking.orderStatus.title1',
    title: 'courierTracking.status.title',
    description: 'courierTracking.status.description1',
  },
  {
    text: 'courierTracking.orderStatus.title2',
    title: 'courierTracking.status.title2',
    description: 'courierTracking.status.description2',
  },
  { text: 'courierTracking.orderStatus.title3' },
];

/** What to say of the courier. Nothing, before the first answer. */
export const getCourierStatusText = (info?: CourierTrackingInfo): CourierTexts =>
  texts[courierStep(info)] ?? {};
