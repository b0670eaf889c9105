/*
 * Checks basket rules through a whole backend: required choices, the basket kept at sign-in, and
 * sale prices. Each test creates its own backend, so no basket carries over. Requests go through
 * `askBackend`, while menus and sign-in are reached directly through `backend.world`.
 */
import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';
import { standardOptions } from '../stores/choices';

const M = 'mv/merchant/api/v1';
const SHOP = 'tombul-burger-kizilay';

it('refuses a menu without its required choices, those of its parts included', async () => {
  const backend = createBackend();
  const { stores } = backend.world;
  const menu = stores.product(stores.find(SHOP)!, 'tombul-burger-menu', '10')!;
  const add = async (itemOptions: object[]) => {
    const cartItem = { productId: menu.productId, storeId: SHOP, quantity: 1, itemOptions };
    return askBackend(backend, '1', 'POST', `${M}/cart/create`, { channel: '10', cartItem });
  };
  const standard = standardOptions(menu);
  const isOfDrinks = ({ choiceGroupName }: { choiceGroupName?: string }) =>
    choiceGroupName === 'İçecek';
  const drink = standard.find(isOfDrinks)!;
  const others = standard.filter((option) => !isOfDrinks(option));
  const lemonade = menu.choiceGroups
    ?.flatMap(({ choiceItems = [] }) => choiceItems)
    .find(({ name }) => name === 'Limonata');
  // Swaps the drink for one that has required choices itself, so that the check must look one
  // level deeper.
  const withLemonade = (subItemOptions: object[]) => [
    ...others,
    { ...drink, choiceItemId: lemonade?.id, subItemOptions },
  ];

  const refused = { status: 400, message: 'RequiredChoiceMissing' };
  expect(await add(others)).toMatchObject(refused);
  expect(await add(withLemonade([]))).toMatchObject(refused);
  const parts = stores.product(stores.find(SHOP)!, lemonade?.productOrOptionProductId ?? '', '10')!;
  const { data } = await add(withLemonade(standardOptions(parts)));
  // A refused request that had still stored something would show here as a second line, since its
  // options differ.
  expect(data.cart.items).toHaveLength(1);
});

it('keeps the newer basket when a guest signs in: the guest’s or the user’s own', async () => {
  const backend = createBackend();
  const fill = (person: object, product: string) =>
    askBackend(backend, '1', 'POST', '_test/basket', { ...person, products: [product] });
  const signIn = () => {
    const session = { kind: 'guest', deviceId: 'phone' } as const;
    // Moves the guest's basket to the user only if its change number is higher, so the order of
    // the `fill` calls decides each case.
    backend.world.carts.hand(session, '1');
    const user = { kind: 'user', userId: '1', deviceId: 'phone' } as const;
    return backend.world.carts.find(user, '10')?.lines.map(({ productId }) => productId);
  };

  await fill({ userId: '1' }, 'tombul-burger-duo');
  await fill({ deviceId: 'phone' }, 'tombul-burger-ayran');
  expect(await signIn()).toEqual(['tombul-burger-ayran']);
  // The first sign-in took the guest's basket away, so this fills a new one; the user's own is
  // filled after it and wins.
  await fill({ deviceId: 'phone' }, 'tombul-burger-cola');
  await fill({ userId: '1' }, 'tombul-burger-duo');
  expect(await signIn()).toEqual(['tombul-burger-duo']);
});

it('shows both prices of what is on sale, and asks for the lower one', async () => {
  const backend = createBackend();
  const products = ['tombul-burger-menu', 'tombul-burger-onion-rings'];
  await askBackend(backend, '1', 'POST', '_test/basket', { userId: '1', products });
  const { data } = await askBackend(backend, '1', 'POST', `${M}/cart/get`, { channel: '10' });
  const [menu, rings] = data.cart.items;
  expect(menu).toMatchObject({ discount: menu.amount - menu.discountedAmount });
  expect(menu.discount).toBeGreaterThan(0);
  expect(rings).toMatchObject({ amount: 95, discount: 0 });
  // The sum takes the menu at its sale price and leaves no room for a service fee, so it also
  // relies on none being charged here.
  expect(data.totalAmount).toBe(menu.discountedAmount + 95);
});
