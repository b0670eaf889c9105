import { act, waitFor } from '@testing-library/react';

import { isRepeatOrder } from '#/features/orders/data/isRepeatOrder';
import type { Product } from '#/features/restaurant/data/product';
import { useGetProductQuery } from '#/features/restaurant/data/productQuery';
import {
  dropdownPressProduct,
  initialSubProduct,
  multipleSelectProduct,
  multipleSelectSubProduct,
} from '#/features/restaurant/rules/choices';
import { itemOptionsOf } from '#/features/restaurant/rules/itemOptions';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { useAnswer } from '#/services/http/answerQuery';
import { queryClient } from '#/services/query/queryClient';
import { getItemToArray, setItemToArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { connectAsGuest, connectAsUser } from '#test/connect';
import { turn } from '#test/openScreen';
import { KIZILAY } from '#test/places';
import { answerOf, renderHookWithApp, settled } from '#test/render';

import {
  basketOf,
  fetchBasket,
  setBasketAndBasketSummaryQuery,
  useBasketQuery,
  useDeleteBasketMutation,
  useIsBasketCurrent,
  useSwitchBasketMutation,
} from './basket';
import { basketKeyFactory } from './basketKeyFactory';
import {
  type ItemToAdd,
  useBasketItemQuery,
  useCreateBasketItemMutation,
  useDeleteBasketItemMutation,
  useUpdateBasketItemMutation,
} from './basketLine';
import { useBasketSummaryQuery } from './basketSummary';
import type { Cart } from './cart';
import { changeBasket } from './changes';

const DELIVERY = '10';
const PICKUP = '20';
const STORE = 'tombul-burger-kizilay';
const FRIES = 'tombul-burger-onion-rings';

/** The basket's calls as the screens use them, for one channel. */
function basket(channel = DELIVERY, place: { latitude?: number; longitude?: number } = {}) {
  const { result } = renderHookWithApp(() => ({
    create: useCreateBasketItemMutation().mutateAsync,
    update: useUpdateBasketItemMutation().mutateAsync,
    remove: useDeleteBasketItemMutation().mutateAsync,
    empty: useDeleteBasketMutation().mutateAsync,
    move: useSwitchBasketMutation().mutateAsync,
  }));
  const cartOf = (call: () => Promise<{ data: Cart | null }>) =>
    act(() => call().then(({ data }) => data ?? {}));
  const where = { channel, ...place };

  return {
    add: (productId: string, item: Partial<ItemToAdd> = {}) =>
      cartOf(() =>
        result.current.create({
          ...where,
          VersionNumber: 1,
          cartItem: {
            productId,
            productName: '',
            storeId: STORE,
            quantity: 1,
            itemOptions: [],
            ...item,
          },
        }),
      ),
    change: ({ cart }: Cart, quantity: number) => {
      const line = cart?.items?.[0];
      if (!line) throw new Error('The basket is empty');
      return cartOf(() =>
        result.current.update({
          channel,
          itemId: line.itemId,
          isElServiceRequest: true,
          cartItem: { ...line, quantity },
        }),
      );
    },
    remove: (itemId?: string) => cartOf(() => result.current.remove({ ...where, itemId })),
    move: () => cartOf(() => result.current.move({ ...where, isApproved: false })),
    empty: () => act(async () => void (await result.current.empty(where))),
  };
}

const codeOf = ({ responseResult }: Cart) => responseResult?.infoCode;

const find = ({ choiceGroups = [] }: Product, groupName: string, itemName = '') => {
  const group = choiceGroups.find(({ name }) => name === groupName);
  const item = group?.choiceItems?.find(({ name }) => name === itemName);
  if (!group) throw new Error(`No group ${groupName}`);
  return { group, itemId: item?.id ?? '' };
};

test('a menu with nested options is priced, changed and read back line by line', async () => {
  connectAsUser();
  const product = (productId: string) =>
    answerOf(() => useGetProductQuery({ productId, salesChannelId: DELIVERY, storeId: STORE }));
  const menu = await product('tombul-burger-menu');
  const fries = await product('tombul-burger-sauced-fries');

  // 295 for the menu, 20 for the fries with sauce, 30 for the beef on top; no onion.
  const side = find(menu, 'Yan Ürün', 'Soslu Patates');
  const onion = find(menu, 'Çıkarılacak Malzemeler', 'Soğan');
  const beef = find(fries, 'Üzerine', 'Dana Füme');
  let chosen = dropdownPressProduct(menu, side.group.id, side.itemId);
  chosen = multipleSelectProduct(chosen, onion.group.id, onion.itemId);
  const sideNow = chosen && find(chosen, 'Yan Ürün').group;
  chosen = sideNow && initialSubProduct(chosen, sideNow, fries);
  chosen = sideNow && multipleSelectSubProduct(chosen, sideNow, beef.group.id, beef.itemId);
  const itemOptions = (chosen && itemOptionsOf(chosen)) ?? [];

  const { add, change } = basket();
  const added = await add(menu.productId, { quantity: 2, itemOptions });
  expect(added).toMatchObject({ amount: 690, totalAmount: 690, discountedAmount: 690 });
  expect(codeOf(added)).toBe(Code.Success);
  expect(await change(added, 3)).toMatchObject({ amount: 1035 });

  const { itemId } = added.cart?.items?.[0] ?? {};
  const line = await answerOf(() => useBasketItemQuery({ channel: DELIVERY, itemId }));
  expect(line.cartItem?.quantity).toBe(3);
  const options = line.cartItem?.itemOptions;
  expect(options?.find((one) => one.choiceItemName === 'Soğan')?.isSelected).toBe(false);
  expect(
    options?.find((one) => one.choiceItemName === 'Soslu Patates')?.subItemOptions,
  ).toMatchObject([{ choiceItemName: 'Cheddar Sos' }, { choiceItemName: 'Dana Füme', price: 30 }]);
});

test('what a request says about prices is not believed', async () => {
  connectAsUser();
  const { add, change } = basket();
  const cart = await add(FRIES);
  const line = cart.cart?.items?.[0];
  if (line) Object.assign(line, { price: 0, amount: 0 });
  expect(await change(cart, 2)).toMatchObject({ amount: 190 });
});

describe('result codes', () => {
  test('what keeps a customer from adding', async () => {
    const { world } = connectAsUser();
    const { add } = basket();
    const codeFor = async (productId: string, item?: Partial<ItemToAdd>) =>
      codeOf(await add(productId, item));

    expect(await codeFor(FRIES, { storeId: 'nowhere' })).toBe(Code.StoreNotFound);
    expect(await codeFor('tombul-burger-staff-burger')).toBe(Code.AllProductsNotFound);
    expect(await codeFor(FRIES, { quantity: 0 })).toBe(Code.QuantityNotValid);
    expect(await codeFor('citirhan-water', { storeId: 'citirhan-kavaklidere' })).toBe(
      Code.StoreCurrentlyUnavailable,
    );
    expect(await codeFor('wokino-water', { storeId: 'wokino-caferaga' })).toBe(
      Code.StoreDontWorkToAddress,
    );
    expect(await codeFor('fincan-sokagi-latte', { storeId: 'fincan-sokagi-kavaklidere' })).toBe(
      Code.NoProductsFoundInThisChannel,
    );

    await add(FRIES);
    const refused = await add('luferi-water', { storeId: 'luferi-kizilay' });
    expect(codeOf(refused)).toBe(Code.AllStoreMustSame);
    expect(refused.cart?.items?.[0]?.storeId).toBe(STORE);

    world.carts.orderResult({ infoCode: Code.SomeProductsPriceNotFound });
    expect(await codeFor(FRIES)).toBe(Code.SomeProductsPriceNotFound);
  });

  test('delivery needs to know where to', async () => {
    connectAsUser('3');
    expect(codeOf(await basket().add(FRIES))).toBe(Code.UserAddressNotFound);
    connectAsGuest();
    expect(codeOf(await basket().add(FRIES))).toBe(Code.DeviceAddressdNotFound);
    expect(codeOf(await basket(DELIVERY, KIZILAY).add(FRIES))).toBe(Code.Success);
    expect(codeOf(await basket(PICKUP).add(FRIES))).toBe(Code.Success);
  });

  test('a basket says what has happened to it', async () => {
    const { world } = connectAsUser();
    const read = async (offers = {}) => {
      queryClient.clear();
      return answerOf(() => useBasketQuery({ channel: DELIVERY, ...offers }));
    };
    expect(codeOf((await read()) ?? {})).toBe(Code.CartNotFound);

    const { add, remove } = basket();
    await add(FRIES);
    expect(codeOf(await remove('unknown'))).toBe(Code.CartItemNotFound);
    expect(codeOf((await read({ campaignId: 'a', couponCode: 'b' })) ?? {})).toBe(
      Code.CouponAndCampaignCodeCannotApplyTogether,
    );
    const shop = world.stores.find(STORE);
    if (shop) shop.isActive = false;
    const emptied = await read();
    expect(emptied).not.toHaveProperty('cart');
    expect(emptied).toMatchObject({ responseResult: { infoCode: 13 } });
    expect(codeOf((await read()) ?? {})).toBe(Code.CartNotFound);
  });
});

test('moves to the other channel, and asks before it leaves something behind', async () => {
  connectAsUser();
  const pickup = basket(PICKUP, KIZILAY);
  await pickup.add('tombul-burger-staff-burger');
  expect(codeOf(await pickup.move())).toBe(Code.AllProductsNotFound);

  await pickup.add(FRIES, { quantity: 2 });
  const asked = await pickup.move();
  expect(asked.responseResult).toEqual({ infoCode: 2, infoData: ['Personel Burger'] });

  const moved = await pickup.remove();
  expect(moved.cart?.items?.map(({ productId }) => productId)).toEqual([FRIES]);
  // Take-away costs less.
  expect(moved.totalAmount).toBe(190);
  expect(codeOf(await pickup.move())).toBe(Code.CartNotFound);
});

test('is not brought to an address that is too far from where it could be collected', async () => {
  connectAsUser();
  const pickup = basket(PICKUP, { latitude: 40.99, longitude: 29.03 });
  await pickup.add('wokino-water', { storeId: 'wokino-caferaga' });
  const refused = await pickup.move();
  expect(codeOf(refused)).toBe(Code.StoreDontWorkToAddress);
  expect(refused.cart?.items).toHaveLength(1);
});

describe('the cache', () => {
  const summaryOf = (channel: string) =>
    queryClient.getQueryData(basketKeyFactory.getBasketSummary(channel));

  test('the summary follows every basket and keeps what only its own call knows', async () => {
    connectAsUser();
    const { add, empty } = basket();
    await add(FRIES, { quantity: 5 });
    await add('tombul-burger-water');
    const known = await answerOf(() => useBasketSummaryQuery({ channel: DELIVERY }));
    expect(known).toMatchObject({ itemCount: 2, totalAmount: 490, cartType: 0 });
    expect(known?.minimumBasketAmount).toBeGreaterThan(0);

    setItemToArray(StorageKeyEnum.DSRecommenderItems, FRIES);
    isRepeatOrder.write(true);
    setBasketAndBasketSummaryQuery(DELIVERY, {});
    expect(summaryOf(DELIVERY)).toEqual({ data: { ...known, itemCount: 0, totalAmount: 0 } });
    expect(isRepeatOrder.read()).toBe(true);

    renderHookWithApp(() => useBasketQuery({ channel: DELIVERY }));
    await waitFor(() => expect(summaryOf(DELIVERY)).toEqual({ data: known }));

    await empty();
    expect(summaryOf(DELIVERY)).toEqual({ data: { ...known, itemCount: 0, totalAmount: 0 } });
    expect(isRepeatOrder.read()).toBe(false);
    expect(getItemToArray(StorageKeyEnum.DSRecommenderItems)).toEqual([]);
  });
});

test('a basket of another restaurant has that one’s minimum amount', async () => {
  const backend = connectAsUser();
  const minimum = () =>
    queryClient.getQueryData<{ data: { minimumBasketAmount: number } }>(
      basketKeyFactory.getBasketSummary(DELIVERY),
    )?.data.minimumBasketAmount;
  for (const [storeId, product, amount] of [
    ['tombul-burger-kizilay', 'tombul-burger-water', 80],
    ['fincan-sokagi-kizilay', 'fincan-sokagi-latte', 0],
  ] as const) {
    await turn(backend, 'basket', { userId: '1', storeId, products: [product] });
    await act(async () => void (await fetchBasket(DELIVERY)));
    await waitFor(() => expect(minimum()).toBe(amount));
    act(() => setBasketAndBasketSummaryQuery(DELIVERY));
  }
});

describe('the basket on the screen tells the truth', () => {
  const session = { kind: 'user', userId: '1', deviceId: '' } as const;
  const shown = () =>
    renderHookWithApp(() => ({
      items: useAnswer(basketOf(DELIVERY))?.cart?.items,
      isCurrent: useIsBasketCurrent(DELIVERY),
    })).result;

  test('after a change whose answer got lost', async () => {
    const { faults } = connectAsUser();
    const screen = shown();
    expect(screen.current.isCurrent).toBe(false);
    const cart = await basket().add(FRIES);
    act(() => setBasketAndBasketSummaryQuery(DELIVERY, cart));
    expect(screen.current.isCurrent).toBe(true);

    const letGo = faults.hold('mv/merchant/api/v1/cart/delete-item', { loseAnswer: true });
    const { result } = renderHookWithApp(useDeleteBasketItemMutation);
    const itemId = cart.cart?.items?.[0]?.itemId;
    const remove = () => result.current.mutateAsync({ channel: DELIVERY, itemId });
    act(() => void changeBasket(DELIVERY, remove, () => true));
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(screen.current.isCurrent).toBe(false);
    letGo();
    await waitFor(() => expect(screen.current).toEqual({ items: undefined, isCurrent: true }));
  });

  test('when its page chooses something else, and after every doubt', async () => {
    const { world, sent } = connectAsUser();
    world.carts.add(session, DELIVERY, STORE, { productId: FRIES, quantity: 2, itemOptions: [] });
    const choice: { couponCode?: string } = {};
    const { result, rerender } = renderHookWithApp(() => {
      const { data } = useBasketQuery({ channel: DELIVERY, isElServiceRequest: true, ...choice });
      return { pays: data?.discountedAmount, isCurrent: useIsBasketCurrent(DELIVERY) };
    });
    await waitFor(() => expect(result.current).toEqual({ pays: 190, isCurrent: true }));

    choice.couponCode = 'HEPSI15';
    rerender();
    await waitFor(() => expect(result.current).toEqual({ pays: 161.5, isCurrent: true }));
    rerender();
    const asked = sent.filter(({ url }) => url.endsWith('cart/get')).map(({ body }) => body);
    const first = { channel: DELIVERY, isElServiceRequest: true };
    expect(asked).toEqual([first, { ...first, couponCode: 'HEPSI15' }]);

    world.carts.add(session, DELIVERY, STORE, { productId: FRIES, quantity: 4, itemOptions: [] });
    await act(() => queryClient.invalidateQueries({ queryKey: basketKeyFactory.basket }));
    await waitFor(() => expect(result.current).toEqual({ pays: 495, isCurrent: true }));
  });

  test('a basket that can’t be had again is not current, and keeps its terms', async () => {
    const { world, faults, sent } = connectAsUser();
    world.carts.add(session, DELIVERY, STORE, { productId: FRIES, quantity: 1, itemOptions: [] });
    const screen = shown();
    await act(() => fetchBasket(DELIVERY, { couponCode: 'TOMBUL50' }));
    expect(screen.current.isCurrent).toBe(true);

    faults.add({ path: 'mv/merchant/api/v1/cart/get', hangUp: true });
    await act(async () => expect(await fetchBasket(DELIVERY)).toBeUndefined());
    expect(screen.current).toMatchObject({ isCurrent: false, items: [{ quantity: 1 }] });

    await act(() => fetchBasket(DELIVERY));
    expect(screen.current.isCurrent).toBe(true);
    expect(sent.at(-1)?.body).toEqual({ channel: DELIVERY, couponCode: 'TOMBUL50' });
  });

  test('an answer that is older than the doubt counts for nobody', async () => {
    const { world, faults, sent } = connectAsUser();
    world.carts.add(session, DELIVERY, STORE, { productId: FRIES, quantity: 1, itemOptions: [] });
    const before = { status: 200, body: { data: { cart: null } } };
    const letGo = faults.hold('mv/merchant/api/v1/cart/get', before);
    const screen = shown();
    await act(async () => {
      const first = fetchBasket(DELIVERY);
      await waitFor(() => expect(sent).toHaveLength(1));
      const answers = await Promise.all([first, fetchBasket(DELIVERY)]);
      expect(answers.map((answer) => answer?.cart?.items?.length)).toEqual([1, 1]);
    });
    letGo();
    await settled();
    expect(screen.current.items).toHaveLength(1);
  });
});
