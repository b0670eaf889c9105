/*
 * Calls the reporting functions as the app would and reads back, from the recorder, what reached
 * the attribution platform. The table of events compares token, revenue and the parameters in
 * their exact order. The start is tested by taking the settings that were handed over and calling
 * their link callback by hand. The tests look at the first call or at the number of calls, so each
 * needs a record that begins empty.
 */
import type { CartBlock, CartItem } from '#/features/basket/data/cart';
import type { AttributionSettings } from '#/platform/attribution.types';
import { readPushToken } from '#/platform/pushMessages';
import { recorded } from '#/platform/recorder';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import {
  adjustEventForAddToCart,
  adjustEventForAddToCartForDorvel,
  adjustEventForPurchase,
  adjustEventForRestaurantSelected,
  adjustEventForViewCart,
  adjustInit,
} from './adjust';

jest.mock('#/platform/pushMessages', () => ({ readPushToken: jest.fn(async () => 'push') }));

/**
 * Price and amount are 0 here, so the 85.5 expected below can only come from the cart's
 * `discountedAmount`.
 */
const line = (productId: string, quantity: number): CartItem => ({
  itemId: productId,
  productId,
  productName: '',
  quantity,
  price: 0,
  amount: 0,
  storeId: 's1',
});
const block: CartBlock = { items: [line('a', 2), line('b', 1)] };
const cart = { ...block, discountedAmount: 85.5 };
const session = ['session_id', 'launch'];
const lira = (amount: number) => ({ amount, currency: 'TRY' });

// A price of null becomes '0' for the plain event and vanishes for the delivered one, while the
// quantity, which is left out of both calls, is '0' each time. Without a basket a purchase loses
// its `value` parameter but still carries a revenue of 0.
it.each<[string, () => void, string, string[][], unknown]>([
  [
    'a guest',
    () => adjustEventForRestaurantSelected(),
    'qa7m2x',
    [['user_id', ''], session],
    undefined,
  ],
  [
    'a product without a price',
    () => adjustEventForAddToCart('7', 'a', null),
    'rm2w8k',
    [['user_id', '7'], ['item_id', 'a'], ['value', '0'], ['quantity', '0'], session],
    undefined,
  ],
  [
    'a delivered product without a price',
    () => adjustEventForAddToCartForDorvel('7', 'a', null),
    'jd6y4p',
    [['user_id', '7'], ['item_id', 'a'], ['quantity', '0'], session],
    undefined,
  ],
  [
    'a basket',
    () => adjustEventForViewCart('7', cart),
    'wb3h7z',
    [
      ['user_id', '7'],
      session,
      ['item_id', 'a'],
      ['item_id', 'b'],
      ['quantity', '3'],
      ['value', '85.5'],
    ],
    undefined,
  ],
  [
    'a purchase',
    () => adjustEventForPurchase('7', cart),
    'fe5r8n',
    [
      ['user_id', '7'],
      session,
      ['item_id', 'a'],
      ['item_id', 'b'],
      ['value', '85.5'],
      ['currency', 'TRY'],
      ['quantity', '3'],
    ],
    lira(85.5),
  ],
  [
    'a purchase without a basket',
    () => adjustEventForPurchase('7', null),
    'fe5r8n',
    [['user_id', '7'], session, ['currency', 'TRY'], ['quantity', '0']],
    lira(0),
  ],
])('reports %s', (_, report, token, parameters, revenue) => {
  // The id must be stored before the report, which reads it while it builds the parameters.
  setItemToStorage(StorageKeyEnum.SessionId, 'launch');
  report();
  expect(recorded('attribution', 'trackEvent')[0]?.values).toEqual([
    { token, parameters, revenue },
  ]);
});

// The type check guards this: should the block alone ever be accepted, the unused directive
// becomes an error. At run time the call still sends its one event.
it('takes no cart without its amount', () => {
  // @ts-expect-error -- the block alone would report a revenue of 0
  adjustEventForPurchase('7', block);
  expect(recorded('attribution', 'trackEvent')).toHaveLength(1);
});

describe('the start', () => {
  // Hands back the settings given to the platform, so that a test can play the service that
  // reports a link later.
  const start = async (deeplinkUrl?: string) => {
    const followLink = jest.fn();
    await adjustInit(followLink, deeplinkUrl);
    const [settings] = recorded('attribution', 'start')[0]?.values as [AttributionSettings];
    return { followLink, settings };
  };

  // The last column counts releases of the listeners: one where a launch link exists, none where
  // the reported link is the only one.
  it.each([
    ['morvanta://campaigns', 'morvanta://orders', 'morvanta://campaigns', 1],
    [undefined, 'morvanta://orders', 'morvanta://orders', 1],
    ['morvanta://campaigns', undefined, 'morvanta://campaigns', 0],
  ])(
    'follows the reported link %p before the launch link %p',
    async (reported, launch, followed, released) => {
      const { followLink, settings } = await start(launch);
      settings.onDeferredLink(reported);
      expect(followLink).toHaveBeenCalledWith(followed);
      expect(recorded('attribution', 'releaseListeners')).toHaveLength(released);
    },
  );

  it('hands over the push token, and does without', async () => {
    await start();
    // Only the next read fails, so the second start is recorded without a token after it and still
    // resolves.
    jest.mocked(readPushToken).mockRejectedValueOnce(new Error('no service'));
    await start();
    expect(recorded('attribution').map(({ operation }) => operation)).toEqual([
      'start',
      'setPushToken',
      'start',
    ]);
  });
});
