import { connectAsUser } from '#test/connect';
import { KIZILAY } from '#test/places';
import { answerOf } from '#test/render';

import { useGetKitchens } from './commerceArea';
import { useGetFavoritesRestaurants } from './favouriteRestaurant';
import * as lists from './restaurantLists';
import { useGetSearchData } from './restaurantSearch';

const MERCHANT = 'mv/merchant/api/v1';
const POSITION = 'latitude=39.9208&longitude=32.8541';
const delivery = { ...KIZILAY, salesChannelId: '10' };
const filter = {
  minAveragePoint: 4,
  sortBy: 0,
  paymentMethods: ['1', '8'],
  commerceAreaId: ['PIDE&LAHMACUN'],
  minBasketAmount: '500',
};

type Query = Parameters<typeof answerOf>[0];

/** The restaurants of an answer, in short. */
const idsIn = (answer: unknown): string[] => {
  const list = Object(answer);
  return (list.pages ?? list.data ?? list).map(({ id }: { id: string }) => id);
};

it.each<[string, Query, string, string[]]>([
  [
    'a named list',
    () => lists.useGetRestaurantWithoutPagination({ slug: 'at-stores', params: delivery }),
    `store/at-stores?${POSITION}&pageNo=1&pageSize=10&salesChannelId=10`,
    ['tombul-burger-kizilay', 'fincan-sokagi-kizilay', 'donduren-kizilay'],
  ],
  [
    'a named list of all channels, in a size of its own',
    () =>
      lists.useGetRestaurantWithoutPagination({
        slug: 'get-by-location',
        params: { ...KIZILAY, pageSize: 1 },
      }),
    `store/get-by-location?${POSITION}&pageNo=1&pageSize=1`,
    ['tombul-burger-kizilay'],
  ],
  [
    'the map with a filter that every kitchen passes',
    () =>
      lists.useGetDiscoveryRestaurantWithoutPagination({
        slug: 'explore-on-map',
        params: { ...delivery, ...filter, commerceAreaId: [], minBasketAmount: null, sortBy: null },
      }),
    `store/explore-on-map?${POSITION}&pageNo=1&pageSize=20&salesChannelId=10&paymentMethods=1%2C8&commerceAreas=&minAveragePoint=4`,
    expect.arrayContaining(['tombul-burger-kizilay']),
  ],
  [
    'an endless named list',
    () => lists.useGetRestaurantWithPagination({ slug: 'get-popular', params: delivery }),
    `store/get-popular?${POSITION}&pageSize=10&salesChannelId=10&pageNo=1`,
    expect.arrayContaining(['tombul-burger-kizilay']),
  ],
  [
    'all restaurants',
    () => lists.useGetRestaurantWithPagination({ params: KIZILAY }),
    `stores/?${POSITION}&pageSize=10&pageNo=1`,
    expect.arrayContaining(['tombul-burger-kizilay']),
  ],
  [
    'all restaurants that a filter leaves',
    () => lists.useGetFilteredRestaurantWithPagination({ params: { ...delivery, ...filter } }),
    `stores/?${POSITION}&pageSize=10&salesChannelId=10&paymentMethods=1%2C8&commerceAreas=PIDE%26LAHMACUN&sortBy=0&minAveragePoint=4&minBasketAmount=500&pageNo=1`,
    ['citirhan-kavaklidere', 'citirhan-bahcelievler'],
  ],
  [
    'the restaurants of one kitchen',
    () =>
      lists.useGetKitchenAreaRestaurantWithPagination({
        params: { ...delivery, ...filter, commerceAreaId: '11' },
      }),
    `store/get-by-commerce-area?commerceAreaId=11&${POSITION}&pageSize=10&salesChannelId=10&paymentMethods=1%2C8&sortBy=0&minAveragePoint=4&minBasketAmount=500&pageNo=1`,
    expect.arrayContaining(['luferi-kizilay']),
  ],
  [
    'favourites',
    () => useGetFavoritesRestaurants(delivery),
    `store/favorites/10?Latitude=39.9208&Longitude=32.8541`,
    ['tombul-burger-kizilay', 'wokino-bahcelievler', 'serbetli-bahcelievler'],
  ],
  [
    'favourites without a whole position',
    () => useGetFavoritesRestaurants({ salesChannelId: '20', latitude: 39.9208 }),
    `store/favorites/20`,
    [],
  ],
  [
    'the kitchens around',
    () => useGetKitchens(delivery),
    `store/commerce-areas?${POSITION}&salesChannelId=10`,
    expect.arrayContaining(['11']),
  ],
  [
    'what somebody has typed',
    () =>
      useGetSearchData({ ...KIZILAY, enabled: true, SalesChannelId: '10', searchText: 'a&b#c' }),
    `store/get-by-search?${POSITION}&salesChannelId=10&searchText=a%26b%23c`,
    [],
  ],
  [
    'a dish, the best restaurant first',
    () =>
      useGetSearchData({
        ...KIZILAY,
        enabled: true,
        SalesChannelId: '10',
        searchText: 'künefe',
        filterData: { minAveragePoint: null, sortBy: 0 },
      }),
    `store/get-by-search?${POSITION}&salesChannelId=10&searchText=k%C3%BCnefe&sortBy=0`,
    expect.arrayContaining(['serbetli-kizilay']),
  ],
])('asks for %s', async (_, useQuery, request, ids) => {
  const backend = connectAsUser();
  expect(idsIn(await answerOf(useQuery))).toEqual(ids);
  expect(backend.sent.map(({ method, url }) => `${method} ${url}`)).toEqual([
    `GET ${MERCHANT}/${request}`,
  ]);
});

it('asks for the restaurants of some brands with a body', async () => {
  const backend = connectAsUser();
  const params = { ...delivery, brandIds: ['luferi'] };
  const answer = await answerOf(() => lists.useGetRestaurantsByBrandIdQuery(params));
  expect(idsIn(answer)).toContain('luferi-kizilay');
  expect(backend.sent[0]).toMatchObject({
    method: 'POST',
    url: `${MERCHANT}/stores/filter?pageSize=10&pageNo=1`,
    body: params,
  });
});
