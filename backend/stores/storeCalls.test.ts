import { createBackend } from '../createBackend';

const MERCHANT = 'mv/merchant/api/v1';
const NEAR = 'latitude=39.9208&longitude=32.8541&pageSize=20';

let backend: ReturnType<typeof createBackend>;
beforeEach(() => {
  backend = createBackend();
});

const userToken = (userId: string) => backend.world.sessions.openUser(userId, 'phone').token;
const guestToken = () => backend.world.sessions.openGuest('phone');

async function ask(token: string, method: string, url: string, body?: object) {
  const [path = '', query] = url.split('?');
  const answer = await backend.handle({
    method,
    path,
    query,
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
    origin: 'http://backend.test',
  });
  return { status: answer?.status, ...JSON.parse(answer?.body ?? '{}') };
}

it('shows a favourite to the user who chose it, in the channel of the choice', async () => {
  const like = { storeId: 'donduren-kizilay', salesChannelId: '20' };
  expect(
    (await ask(guestToken(), 'POST', `${MERCHANT}/store/add-user-store-favorite`, like)).status,
  ).toBe(401);
  await ask(userToken('2'), 'POST', `${MERCHANT}/store/add-user-store-favorite`, like);

  const isLiked = async (userId: string, channel: string) => {
    const url = `${MERCHANT}/store/get-by-search?${NEAR}&searchText=durum&salesChannelId=${channel}`;
    const { data } = await ask(userToken(userId), 'GET', url);
    return data.find(({ id }: { id: string }) => id === like.storeId).isFavorite;
  };
  expect(await isLiked('2', '20')).toBe(true);
  expect(await isLiked('2', '10')).toBe(false);
  expect(await isLiked('1', '20')).toBe(false);
});

it('finds a restaurant by its brand and a product without its restaurant', async () => {
  const position = { latitude: 40.9869, longitude: 29.025 };
  const request = { brandId: 'luferi', salesChannelId: '10', ...position };
  const { data } = await ask(guestToken(), 'POST', `${MERCHANT}/store/store-detail`, request);
  expect(data.id).toBe('luferi-caferaga');

  const product = `${MERCHANT}/product/get-product-detail?productId=tombul-burger-menu&salesChannelId=10`;
  expect((await ask(guestToken(), 'GET', product)).data.storeInfo.id).toBe('tombul-burger-kizilay');
  expect((await ask(guestToken(), 'GET', `${product}&storeId=closed-for-good`)).status).toBe(404);
});

it('puts a page together as a test wants it, with a widget that no app knows', async () => {
  await ask('', 'POST', '_test/widgets', { page: 'login-split', codes: [1, 99] });
  const page = (PageName: string) =>
    ask(userToken('1'), 'POST', `${MERCHANT}/widgetpage/get`, { PageName });
  expect((await page('login-split')).data.widgets).toEqual([
    { code: 1, name: 'campaign' },
    { code: 99, name: 'unknown' },
  ]);
  expect((await page('nowhere')).status).toBe(404);
});
