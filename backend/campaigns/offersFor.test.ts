/*
 * Checks which offers fit a purchase, how much the chosen one takes off and in what order they are
 * listed. Each test fills a world of its own through worldWith, where offers share the base terms
 * unless a test overrides them, and runs the same basket through offersFor. All offers end on the
 * day the world begins, so they are tested on their last valid day.
 */
import { createWorld } from '../world';
import { offersFor } from './offersFor';
import type { Purchase, Terms } from './terms';

const terms: Terms = {
  salesChannelIds: ['10'],
  brands: [{ brandId: 'burger', productIds: [] }],
  storeIds: [],
  discount: { kind: 'percent', percent: 10 },
};

/**
 * The basket is worth 239.95 lira. Ten percent of that is 23.995, which makes the rounding to 24
 * visible.
 */
const purchase: Purchase = {
  salesChannelId: '10',
  storeId: '7',
  brandId: 'burger',
  items: [
    { productId: 'menu', amount: 199.95 },
    { productId: 'cola', amount: 40 },
  ],
};

function worldWith(...offers: { code: string; terms?: Partial<Terms>; isCoupon?: boolean }[]) {
  const world = createWorld({ now: new Date('2027-03-01T12:00:00Z') });
  for (const { code, isCoupon, terms: own } of offers) {
    const texts = { id: `id-${code}`, code, title: code, description: '', picture: '' };
    if (isCoupon) {
      const coupon = { campaignCode: `of-${code}`, expireDate: '2027-03-01', uses: 1 };
      // The test's own terms replace whole fields and are not merged: a new discount drops the 10
      // percent entirely.
      world.coupons.offer({ ...terms, ...own, ...texts, ...coupon });
      // This has to follow the offer, because give ignores a code it cannot find. Only user '1'
      // gets the coupon.
      world.coupons.give('1', code);
    } else {
      const period = { startDate: '2027-03-01', endDate: '2027-03-01', isEverywhere: false };
      world.campaigns.add({ ...terms, ...own, ...texts, ...period });
    }
  }
  return world;
}

it.each<[string, Partial<Terms>, number]>([
  ['a part of the whole basket, to the kuruş', {}, 24],
  [
    'a part of the products concerned',
    { brands: [{ brandId: 'burger', productIds: ['cola'] }] },
    4,
  ],
  [
    'no more than the most it may be',
    { discount: { kind: 'percent', percent: 50, atMost: 60 } },
    60,
  ],
  ['never more than the basket is worth', { discount: { kind: 'lira', amount: 500 } }, 239.95],
  ['nothing below the minimum', { minimumAmount: 239.96 }, 0],
  ['nothing at another restaurant', { storeIds: ['8'] }, 0],
  ['nothing in another channel', { salesChannelIds: ['20'] }, 0],
  ['nothing at another brand', { brands: [{ brandId: 'pizza', productIds: [] }] }, 0],
])('takes off %s', (_, own, discount) => {
  const world = worldWith({ code: 'C', terms: own });
  expect(offersFor(world, '1', purchase, { campaignId: 'C' }).discount).toBe(discount);
});

it('applies only what was chosen, and puts it first', () => {
  const world = worldWith(
    { code: 'BIG', terms: { discount: { kind: 'lira', amount: 90 } } },
    { code: 'SMALL' },
    { code: 'COUPON', isCoupon: true },
  );
  // Gives the discount, then the titles in their order, with a star on the applied offer.
  const offered = (choice: Parameters<typeof offersFor>[3], userId = '1') => {
    const { bestOffers, discount } = offersFor(world, userId, purchase, choice);
    const names = bestOffers.map(
      ({ campaignDescription, selectedOffer }) => campaignDescription + (selectedOffer ? '*' : ''),
    );
    return [discount, ...names];
  };

  // Without a choice nothing is taken off. BIG's 90 beats SMALL's 24, and COUPON comes last
  // although it is also worth 24, because coupons rank below campaigns.
  expect(offered({})).toEqual([0, 'BIG', 'SMALL', 'COUPON']);
  expect(offered({ campaignId: 'SMALL' })).toEqual([24, 'SMALL*', 'BIG', 'COUPON']);
  // A proposed offer moves to the front but is not applied, so the discount stays 0.
  expect(offered({ bestOfferCampaignCode: 'SMALL' })).toEqual([0, 'SMALL', 'BIG', 'COUPON']);
  expect(offered({ couponCode: 'COUPON' })).toEqual([24, 'COUPON*', 'BIG', 'SMALL']);
  // The campaign code behind a coupon does not select the coupon.
  expect(offered({ campaignId: 'of-COUPON' })).toEqual([0, 'BIG', 'SMALL', 'COUPON']);
  expect(offered({ couponCode: 'COUPON' }, '2')).toEqual([0, 'BIG', 'SMALL']);
});

it('applies neither of a campaign and a coupon that were chosen together', () => {
  const world = worldWith({ code: 'C' }, { code: 'K', isCoupon: true });
  const offers = offersFor(world, '1', purchase, { campaignId: 'C', couponCode: 'K' });
  expect(offers).toMatchObject({
    discount: 0,
    areBothChosen: true,
    campaign: { isApplied: false },
  });
});

it('ends a coupon with its last use and a campaign with its last day', () => {
  const world = worldWith({ code: 'C' }, { code: 'K', isCoupon: true });
  world.coupons.use('1', 'K');
  expect(offersFor(world, '1', purchase, { couponCode: 'K' }).discount).toBe(0);
  // Twelve hours after noon the last day is over. The coupon was checked before this step, so its
  // 0 comes from the spent use and not from the date.
  world.clock.advance(12 * 60 * 60 * 1000);
  expect(offersFor(world, '1', purchase, { campaignId: 'C' }).discount).toBe(0);
});
