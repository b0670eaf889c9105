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
  const isOfDrinks = ({ choiceGroupName }: { choiceGroupName: string }) =>
    choiceGroupName === 'İçecek';
  const drink = standard.find(isOfDrinks)!;
  const others = standard.filter((option) => !isOfDrinks(option));
  const lemonade = menu.choiceGroups
    ?.flatMap(({ choiceItems = [] }) => choiceItems)
    .find(({ name }) => name === 'Limonata');
  const withLemonade = (subItemOptions: object[]) => [
    ...others,
    { ...drink, choiceItemId: lemonade?.id, subItemOptions },
  ];

  const refused = { status: 400, message: 'RequiredChoiceMissing' };
  expect(await add(others)).toMatchObject(refused);
  expect(await add(withLemonade([]))).toMatchObject(refused);
  const parts = stores.product(stores.find(SHOP)!, lemonade?.productOrOptionProductId ?? '', '10')!;
  const { data } = await add(withLemonade(standardOptions(parts)));
  expect(data.cart.items).toHaveLength(1);
});
