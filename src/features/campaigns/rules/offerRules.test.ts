import type { Merchant } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';

import type { Campaign } from '../data/campaign';
import { createTabs } from './campaignTabs';
import { channelOfCampaign, channelOfCoupon } from './channelOfOffer';
import { couponsWith } from './couponsWith';
import { discountOfCoupon } from './discountOfCoupon';
import { badgesInList, badgesOnPage } from './offerBadges';

const ids = { deliverySalesChannelId: '10', pickupSalesChannelId: '20' };
const QR = '30';

const channels = [
  ['Delivery', '10', 'Dorvel'],
  ['Pickup', '20', 'Pikaro'],
  ['QR', QR, 'Restoranda'],
].map(([salesChannelCode, salesChannelId, salesChannelName]) => ({
  salesChannelCode,
  salesChannelId,
  salesChannelName,
})) as SalesChannel[];

it.each<[Merchant, string | undefined, string]>([
  ['Delivery', '10', 'Hepsi 10'],
  ['Pickup', '20', 'Hepsi 20, Pikaro 20, Restoranda 20'],
  ['Split', undefined, 'Hepsi -, Dorvel 10, Pikaro 20, Restoranda -'],
])('has tabs for %s', (merchant, id, tabs) =>
  expect(
    createTabs(merchant, channels, id)
      .map(({ label, channelId = '-' }) => `${label} ${channelId}`)
      .join(', '),
  ).toBe(tabs),
);

it.each<[string[] | undefined, string | undefined]>([
  [['10', '20'], 'Delivery'],
  [['20'], 'Pickup'],
  [['20', QR], 'Pickup'],
  [[QR], undefined],
  [undefined, undefined],
])('uses a coupon for %p in %s', (salesChannelIds, merchant) =>
  expect(channelOfCoupon({ salesChannelIds }, ids)?.merchant).toBe(merchant),
);

it.each<[string, Campaign, string]>([
  ['both', { deliveryInfo: {}, pickupInfo: {} }, 'Delivery'],
  ['take-away', { pickupInfo: {} }, 'Pickup'],
  ['QR', { salesChannelIds: [QR] }, 'Pickup'],
])('looks at a campaign for %s', (_, campaign, merchant) =>
  expect(channelOfCampaign(campaign, QR)).toBe(merchant),
);

describe('badges', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-01T12:00:00+03:00') }));
  afterEach(() => jest.useRealTimers());

  const endingOn = (endDate: string): Campaign => ({ campaignSchedule: [{ endDate }] });
  const all: Campaign = {
    ...endingOn('2027-03-11'),
    isUserSpecialCampaign: true,
    salesChannelIds: [QR],
    deliveryInfo: {},
    pickupInfo: { storeSpecific: true },
  };

  it.each<[string, typeof badgesInList, Campaign, Merchant, string]>([
    [
      'a list',
      badgesInList,
      all,
      'Split',
      'Sana Özel, QR, Son 10 Gün, Dorvel, Pikaro, Restorana Özel',
    ],
    ['a list of a channel', badgesInList, all, 'Delivery', 'Sana Özel, QR, Son 10 Gün'],
    [
      'its page',
      badgesOnPage,
      all,
      'Pickup',
      'QR, Sana Özel, Son 10 Gün, Dorvel, Pikaro, Restorana özel',
    ],
    ['its last day', badgesInList, endingOn('2027-03-01'), 'Pickup', 'Son  Gün'],
    ['eleven days before', badgesInList, endingOn('2027-03-12'), 'Pickup', ''],
  ])('mark a campaign on %s', (_, badges, campaign, merchant, labels) =>
    expect(
      badges(campaign, merchant, QR)
        .map(({ label }) => label)
        .join(', '),
    ).toBe(labels),
  );
});

it.each([
  [{ amount: 15, discountType: 3 }, '%15 İndirim'],
  [{ amount: 50, discountType: 1 }, '50 TL İndirim'],
  [{ amount: 50 }, undefined],
])('reads a coupon of %p as %s', (coupon, text) => expect(discountOfCoupon(coupon)).toBe(text));

it('finds coupons whatever their capitals, across title and description', () => {
  const coupons = [{ title: 'Pizza GÜNÜ', description: 'Her salı' }, { title: 'İzmir' }];
  const found = (words: string) => couponsWith(words, coupons).map(({ title }) => title);
  expect([found('günü her'), found('izmir'), found('zmir')]).toEqual([
    ['Pizza GÜNÜ'],
    [],
    ['İzmir'],
  ]);
});
