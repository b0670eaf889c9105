/*
 * Pins down the pure rules behind restaurant cards, link filters and the discovery map. The tests
 * are tables of inputs and expected results, so a new case is mostly a new row, while the midpoint
 * has a plain test. No rendering, mocks or shared state are involved, and the rows may stand in
 * any order.
 */
import { calculateDeltaValue, calculateMidpoint } from './mapRegion';
import { parseFilters } from './parseFilters';
import {
  calculateTotalCount,
  formatCommentCount,
  formatMerchantName,
  formatRate,
  formatTime,
  getMerchantByOrderOperationType,
  getRestaurantDescription,
  getRestaurantDescriptionByMerchant,
  getRestaurantDistance,
  getRestaurantVPTextNew,
} from './restaurantTexts';
import { replaceTurkishToEnglish } from './searchText';

// From 100 on, counts are rounded down in steps of 50, from 1000 in steps of 500 and from 5000 in
// steps of 1000: 4999 gives floor(4999 / 500) * 500 = 4500. A count that arrives as a string gives
// an empty text.
it.each([
  ['12', ''],
  [0, '(0)'],
  [99, '(99)'],
  [149, '(100+)'],
  [999, '(950+)'],
  [1000, '(1000+)'],
  [4999, '(4500+)'],
  [7420, '(7000+)'],
])('counts %p reviews as %p', (count, text) => expect(formatCommentCount(count)).toBe(text));

// The first column calls the functions while the table is built, so one that throws stops the
// whole file from loading instead of failing a single row.
it.each([
  [formatRate(4), '4.0'],
  [formatRate(4.35), '4.35'],
  [formatTime('09:00:00'), '09:00'],
  [formatTime('09:00'), '09:00'],
  [formatTime('09:00:00 - 21:30:00'), '09:00 - 21:30:00'],
  [formatTime(undefined), undefined],
  [getRestaurantDistance('1234', 'Pickup'), '1.2 km'],
  [getRestaurantDistance(50, 'Pickup'), '0.1 km'],
  [getRestaurantDistance(49, 'Pickup'), undefined],
  [getRestaurantDistance(1234, 'Delivery'), undefined],
  [getRestaurantVPTextNew(10), '%10 VP'],
  [getRestaurantVPTextNew(10, true), undefined],
  [getRestaurantVPTextNew(0), undefined],
  [getMerchantByOrderOperationType(1, 'Split'), 'Pickup'],
  [getMerchantByOrderOperationType(1, 'Delivery'), 'Delivery'],
  [formatMerchantName('QR', { index: 0, routes: [{ key: 'a', name: 'Home' }] }), 'Dorvel Home'],
  [formatMerchantName('Pickup', { index: 0, routes: [{ key: 'a', name: 'Split' }] }), 'Split'],
  [replaceTurkishToEnglish('ÇĞIİÖŞÜ çğıiöşü Döner'), 'cgiiosu cgiiosu doner'],
])('writes %p', (text, expected) => expect(text).toBe(expected));

// The header keeps whichever term is above zero, while the card needs both, so 0 TL and 30 minutes
// give a text only in the header. The separators differ too: one space on each side of the dot in
// the header, two on the card.
it.each([
  [100, 30, 'Min 100 TL · 30 dk', 'Min 100 TL  ·  30 dk'],
  [0, 30, '30 dk', undefined],
  [0, 0, undefined, undefined],
])(
  'tells the terms %p TL and %p minutes',
  (minimumBasketAmount, averageDeliveryTime, header, card) => {
    const terms = { minimumBasketAmount, averageDeliveryTime };
    expect(getRestaurantDescription(terms, 'Delivery')).toBe(header);
    expect(getRestaurantDescriptionByMerchant(terms, 'Delivery')).toBe(card);
    expect(getRestaurantDescription(terms, 'Pickup')).toBeUndefined();
  },
);

// A sort order of 0 counts, since any number does, and each list entry counts by itself. The
// string '150' makes 1 + 2 + 1 = 4, but the number 150 adds nothing and leaves 3.
it.each([
  [undefined, 0],
  [{}, 0],
  [{ sortBy: 0, paymentMethods: ['1', '2'], minBasketAmount: '150' }, 4],
  [{ sortBy: 0, paymentMethods: ['1', '2'], minBasketAmount: 150 }, 3],
  [{ sortBy: null, minAveragePoint: 4.5, commerceAreaId: ['BURGER'], minBasketAmount: null }, 2],
])('counts the choices of %p', (filter, count) => expect(calculateTotalCount(filter)).toBe(count));

// "lost" is dropped because no name precedes it, and the later of two equal names wins. toEqual
// treats an undefined property like an absent one.
it.each([
  ['sortBy=2', { sortBy: 2 }],
  [
    'lost,paymentMethods=1,2,3,cuisineCode=PIDE2CLAHMACUN,minAveragePoint=4.5',
    { paymentMethods: ['1', '2', '3'], commerceAreaId: ['PIDE&LAHMACUN'], minAveragePoint: 4.5 },
  ],
  ['minBasketAmount=null', { minBasketAmount: null }],
  ['minBasketAmount=cheap,unknown=1', { minBasketAmount: undefined }],
  ['sortBy=1,sortBy=3', { sortBy: 3 }],
  ['', {}],
  [undefined, {}],
])('reads the filter of the link %p', (text, filter) => expect(parseFilters(text)).toEqual(filter));

// No store at all gives the default of 0.05, but a store without a distance counts as 0 metres and
// gets the narrowest span. Limits are inclusive: 300 still gives 0.015, 301 the next span.
it.each([
  [undefined, 0.05],
  [{}, 0.015],
  [{ distanceInMeters: 300 }, 0.015],
  [{ distanceInMeters: '301' }, 0.025],
  [{ distanceInMeters: 10001 }, 0.15],
])('shows as much of the map as %p needs', (store, span) =>
  expect(calculateDeltaValue(store)).toBe(span),
);

it('finds the middle of the positions that there are', () => {
  const first = { latitude: 10, longitude: 20 };
  expect(calculateMidpoint(first, { latitude: 20, longitude: 40 })).toEqual({
    latitude: 15,
    longitude: 30,
  });
  expect(calculateMidpoint(first)).toEqual(first);
  expect(calculateMidpoint()).toBeUndefined();
});
