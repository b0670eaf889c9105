/*
 * Runs the engagement wrappers against the recorder and compares the arguments that reach the
 * platform. It covers the start with its link callback, the user's identification and profile, and
 * the mapping of products and basket lines. The exact lists of calls hold only if the record is
 * empty when a test starts.
 */
import type { EngagementSettings } from '#/platform/engagement.types';
import { recorded } from '#/platform/recorder';

import {
  insiderAddedToCart,
  insiderInit,
  insiderProductIdClear,
  insiderSetPushOptin,
  insiderSetUser,
  insiderVisitCartPage,
  insiderVisitProductDetailPage,
} from './insider';

const valuesOf = (operation: string) =>
  recorded('engagement', operation).map(({ values }) => values);

it.each([
  [0, true],
  [1, false],
  [2, false],
  [3, false],
  [4, true],
  [5, false],
])('follows the link of callback %p: %p', (type, isFollowed) => {
  const followLink = jest.fn();
  insiderInit(followLink);
  // The callback handed over at the start is taken from the record and called by hand, in place of
  // the service.
  const [settings] = valuesOf('start')[0] as [EngagementSettings];
  settings.onCallback(type, { data: { insidermorvanta: 'morvanta://orders' } });
  expect(followLink.mock.calls).toEqual(isFollowed ? [['morvanta://orders']] : []);
  expect(valuesOf('registerForPush')).toEqual([[false]]);
});

describe('the user', () => {
  // A number that already has the code is kept, a bare one gets it in front, and a missing one
  // stays undefined instead of becoming the code alone.
  it.each([
    ['+905551112233', '+905551112233'],
    ['5551112233', '+905551112233'],
    [undefined, undefined],
  ])('with the number %p is known by %p', (telephoneNumber, phoneNumber) => {
    insiderSetUser({ uid: '7', countryCode: '+90', telephoneNumber });
    expect(valuesOf('logIn')).toEqual([[{ userId: '7', phoneNumber }]]);
  });

  it.each([
    [1, 0],
    [2, 1],
    [undefined, 2],
  ])('of gender %p is sent as %p', (gender, sent) => {
    insiderSetUser({ gender, firstname: 'Deniz', teamId: 4, countryCode: '+90' });
    // Without a birth date, the only profile written is the one from the login's callback, so this
    // also shows that logIn runs it. toStrictEqual rejects keys holding undefined, so permissions
    // missing from the profile must be gone from the record.
    expect(valuesOf('setProfile')).toStrictEqual([
      [{ gender: sent, name: 'Deniz', surname: '', language: 'tr-tr', locale: 'tr_TR' }],
    ]);
    expect(valuesOf('setAttribute')).toEqual([
      ['team', '4'],
      ['city', '+90'],
    ]);
  });

  it('has not agreed to anything that is not passed', () => {
    insiderSetPushOptin();
    expect(valuesOf('setProfile')).toEqual([[{ pushOptin: false }]]);
  });
});

it('tells a product whose ids are numbers', () => {
  // JSON.parse returns any, so the numeric ids pass the type check whatever Product declares.
  insiderVisitProductDetailPage(JSON.parse('{"productId":12,"brandInfo":{"id":7}}'));
  expect(valuesOf('visitProductPage')).toMatchObject([
    [{ id: '12', attributes: { brand_id: '7' } }],
  ]);
});

describe('the basket', () => {
  it('is told line by line', () => {
    const line = {
      itemId: '1',
      productId: 'a-b-c',
      productName: 'Tost',
      quantity: 2,
      price: 90,
      amount: 180,
      storeId: 's-1',
    };
    // The hyphens go from the product id but stay in store_id.
    insiderAddedToCart({
      cart: { items: [line], campaign: { isApplied: true, campaignCode: 'K1' } },
    });
    expect(valuesOf('addedToCart')).toMatchObject([
      [
        [
          {
            id: 'abc',
            price: 90,
            salePrice: 90,
            quantity: 2,
            currency: 'TRY',
            attributes: { store_id: 's-1', is_campaign: true },
          },
        ],
      ],
    ]);
  });

  it('can be empty, or missing', () => {
    insiderVisitCartPage({ cart: { items: [] } });
    // A missing basket still counts as a visit and is told as an empty list.
    insiderVisitCartPage(undefined);
    expect(valuesOf('visitCartPage')).toEqual([[[]], [[]]]);
    expect(insiderProductIdClear()).toBe('');
  });
});
