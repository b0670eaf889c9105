import { fireEvent, screen, waitFor } from '@testing-library/react';

import { currentMerchant } from '#/services/channel/merchant';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { Toast } from '#/ui/Toast/Toast';
import { connectAsUser } from '#test/connect';
import { answerOf, renderWithApp } from '#test/render';

import { isSameRecommendationID, useRecommendationQuery } from '../data/recommendation';
import { Recommendation } from './Recommendation';

const STORE = 'tombul-burger-kizilay';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

/** The suggestions for a basket, some of them with something to choose. */
async function suggest() {
  const backend = connectAsUser();
  const cheese = { productId: 'tombul-burger-cheeseburger', quantity: 1, itemOptions: [] };
  backend.world.carts.add(session, '10', STORE, cheese);
  currentMerchant.write('Delivery');
  await answerOf(() => useMerchantQuery(true));
  const products = await answerOf(() => useRecommendationQuery({ channel: '10' }, true));
  const [onNavigateProduct, refetch] = [jest.fn(), jest.fn()];
  renderWithApp(
    <>
      <Recommendation
        storeId={STORE}
        recommendationProducts={products}
        onNavigateProduct={onNavigateProduct}
        basketRefetchWithEL={refetch}
      />
      <Toast />
    </>,
  );
  const add = (index: number) =>
    fireEvent.click(screen.getAllByRole('button', { name: /^Artır/ })[index] as HTMLElement);
  const shop = backend.world.stores.find(STORE);
  const hasOptions = ({ productId }: { productId: string }) =>
    Boolean(shop && backend.world.stores.product(shop, productId, '10')?.choiceGroups?.length);
  const [plain, withOptions] = [false, true].map((wanted) =>
    products.findIndex((product) => hasOptions(product) === wanted),
  ) as [number, number];
  return { ...backend, products, plain, withOptions, add, onNavigateProduct, refetch };
}

test('one press adds what has nothing to choose, and opens what has', async () => {
  const { world, sent, products, plain, withOptions, add, onNavigateProduct, refetch } =
    await suggest();
  add(plain);
  add(plain);
  await waitFor(() => expect(refetch).toHaveBeenCalledTimes(1));
  expect(world.carts.find(session, '10')?.lines).toHaveLength(2);
  expect(isSameRecommendationID(products[plain]?.productId)).toBe('DS');
  const { body } = sent.find(({ url }) => url.endsWith('cart/create')) ?? {};
  expect(body).toMatchObject({ cartItem: { quantity: 1, itemOptions: [] } });
  expect(body).not.toHaveProperty('latitude');

  add(withOptions);
  await waitFor(() => expect(onNavigateProduct).toHaveBeenCalledWith(products[withOptions]));
});

test('says so when a suggestion can’t be had', async () => {
  const { faults, plain, add, refetch } = await suggest();
  faults.add({ path: 'mv/merchant/api/v1/product/get-product-detail', status: 500 });
  add(plain);
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(refetch).not.toHaveBeenCalled();

  const body = { data: { cart: { items: [] }, responseResult: { infoCode: 16 } } };
  faults.add({ path: 'mv/merchant/api/v1/cart/create', status: 200, body });
  add(plain);
  await screen.findByText('İlgili ürün için stok bulunmuyor');
});
