import { act, waitFor } from '@testing-library/react';

import { connectAsGuest } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { catalogMapper } from '../rules/catalogMapper';
import { getLayoutRectangleObjects } from '../rules/menuLayout';
import { type CatalogCategoryProduct, useRestaurantDetailCatalogQuery } from './storeCatalog';
import { useRestaurantDetailQuery } from './storeDetail';

const request = {
  storeId: 'tombul-burger-kizilay',
  salesChannelId: '10',
  latitude: 39.9208,
  longitude: 32.8541,
};

it('asks for a restaurant as somebody at this position sees it', async () => {
  const backend = connectAsGuest();
  const near = await answerOf(() => useRestaurantDetailQuery(request));
  expect(near).toMatchObject({
    id: 'tombul-burger-kizilay',
    isActive: true,
    deliveryInfo: { isCoordinateInCoverage: true },
    orderOperationInfos: [{ salesChannelId: '10' }],
  });
  const far = { ...request, storeId: 'serbetli-bahcelievler' };
  const unserved = await answerOf(() => useRestaurantDetailQuery(far));
  expect(unserved?.deliveryInfo?.isCoordinateInCoverage).toBe(false);
  expect(backend.sent[0]).toMatchObject({
    url: 'mv/merchant/api/v1/store/store-detail',
    body: request,
  });
});

it('asks for a menu with the values that there are, encoded', async () => {
  const backend = connectAsGuest();
  const { result } = renderHookWithApp(() =>
    useRestaurantDetailCatalogQuery({ ...request, storeId: 'a&b', latitude: 0 }),
  );
  expect(result.current.mappedCatalogData).toBeUndefined();
  await waitFor(() => expect(result.current.query.isError).toBe(true));
  expect(result.current.mappedCatalogData).toEqual([]);
  expect(backend.sent[0]?.url).toBe(
    'mv/merchant/api/v1/product/get-store-catalog/?salesChannelId=10&storeId=a%26b&longitude=32.8541',
  );
});

it('keeps showing the menu while it is asked for again, and when that fails', async () => {
  const backend = connectAsGuest();
  const { result } = renderHookWithApp(() => useRestaurantDetailCatalogQuery(request));
  const labels = () => result.current.mappedCatalogData?.map(({ label }) => label);
  await waitFor(() => expect(labels()).toEqual(['Menüler', 'Burgerler', 'Yanında', 'İçecekler']));
  backend.faults.add({ path: 'mv/merchant/api/v1/product', status: 500 });
  await act(async () => void (await result.current.query.refetch()));
  expect(labels()).toHaveLength(4);
});

it('asks for no menu without a restaurant', () => {
  const backend = connectAsGuest();
  const { result } = renderHookWithApp(() =>
    useRestaurantDetailCatalogQuery({ salesChannelId: '10' }),
  );
  expect(result.current.mappedCatalogData).toBeUndefined();
  expect(backend.sent).toHaveLength(0);
});

const product = (fields: Partial<CatalogCategoryProduct> = {}) => ({
  productId: 'p',
  name: 'Çiğ Köfte',
  price: 80,
  ...fields,
});

it('draws categories with products only, a section for each sub-category', () => {
  const categories = [
    { id: '1', name: 'Boş' },
    { id: '2', name: 'Boş bölümler', categories: [{ id: '2a', name: 'a' }] },
    { id: '3', name: 'Köfteler', products: [product()] },
    {
      id: '4',
      name: 'Izgaralar',
      categories: [
        { id: '4a', name: 'Dana', products: [product()] },
        { id: '4b', name: 'Kuzu', products: [] },
      ],
    },
  ];
  const tabs = catalogMapper([{ salesChannelId: '10', categories }], '10');
  expect(tabs.map(({ label, data }) => [label, ...data.map((section) => section.label)])).toEqual([
    ['Köfteler', 'Köfteler'],
    ['Izgaralar', 'Dana', 'Kuzu'],
  ]);
  expect(catalogMapper([{ salesChannelId: '10', categories }], '20')).toEqual([]);
});

it.each([
  [{}, { price: 80, notSalesPrice: undefined, search: 'cig kofte' }],
  [{ discountedPrice: 60 }, { price: 60, notSalesPrice: 80 }],
  [{ discountedPrice: 0 }, { price: 0, notSalesPrice: undefined }],
  [{ search: 'lavaş' }, { search: 'lavaş' }],
])('draws a product with %p', (fields, card) => {
  const categories = [{ id: '1', name: 'a', products: [product(fields)] }];
  const [tab] = catalogMapper([{ salesChannelId: '10', categories }], '10');
  expect(tab?.data[0]?.data[0]).toMatchObject(card);
});

it('places each tab below the one before it', () => {
  const card = { id: 'p', productName: 'a', price: 1, search: 'a' };
  const tab = {
    id: 't',
    label: 't',
    direction: 'horizontal' as const,
    data: [
      { id: 's1', label: 's1', direction: 'horizontal' as const, data: [card, card] },
      { id: 's2', label: 's2', direction: 'vertical' as const, data: [card, card, card] },
    ],
  };
  const first = getLayoutRectangleObjects(tab, 0, 400, 100);
  expect(first).toEqual({
    id: 't',
    y: 300,
    height: 268 + 462 + 8,
    children: [
      { id: 's1', y: 0, height: 268 },
      { id: 's2', y: 268, height: 462 },
    ],
  });
  expect(getLayoutRectangleObjects(tab, 1, 400, 100, first).y).toBe(300 + 738);
});
