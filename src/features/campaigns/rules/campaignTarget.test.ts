/*
 * Runs `campaignTarget` through a table in which each row is a test of its own. The rows go
 * through the rules in the order of their precedence: checkout, link, then the restaurants nearby.
 */
import type { Campaign } from '../data/campaign';
import { campaignTarget } from './campaignTarget';

const one = [{ id: 'a' }];
const two = [...one, { id: 'b' }];
/**
 * Two links, to show that the first is taken.
 */
const linked: Campaign = { campaignInfo: { mobileRouteLinks: ['app://x', 'app://y'] } };
const ofShop = (storeSpecific: boolean, ...storeIds: string[]): Campaign => ({
  pickupInfo: { storeSpecific, storeIds },
});

/**
 * The name, the campaign, the situation and the expected target, which is left out where none is
 * expected. A missing `near` means that the restaurants aren't known yet, an empty one that there
 * are none.
 */
type Case = [
  string,
  Campaign,
  { fromPage?: string; isPickup?: boolean; near?: typeof one },
  object?,
];

// The first row uses a campaign with links, which proves that the checkout comes before them.
it.each<Case>([
  ['back to the checkout', linked, { fromPage: 'Checkout' }, { to: 'checkout' }],
  [
    'to the first link, before any restaurant',
    linked,
    { near: one },
    { to: 'link', url: 'app://x' },
  ],
  ['to a choice of those who collect', {}, { isPickup: true, near: two }, { to: 'choice' }],
  ['nowhere while the restaurants are on their way', {}, {}, undefined],
  ['to all restaurants', {}, { near: two }, { to: 'restaurants' }],
  ['to the only one', {}, { isPickup: true, near: one }, { to: 'restaurant', storeId: 'a' }],
  [
    'to the only one that takes part, however far',
    ofShop(true, 'far'),
    { isPickup: true, near: [] },
    { to: 'restaurant', storeId: 'far' },
  ],
  [
    'to an empty list',
    ofShop(true, 'far', 'farther'),
    { isPickup: true, near: [] },
    { to: 'restaurants' },
  ],
  ['to an empty list for a delivery', ofShop(true, 'far'), { near: [] }, { to: 'restaurants' }],
])('leads %s', (_, campaign, { fromPage, isPickup = false, near }, target) =>
  expect(campaignTarget({ campaign, fromPage, isPickup, restaurants: near })).toEqual(target),
);
