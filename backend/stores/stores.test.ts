import { Fields } from '../core/fields';
import { createWorld } from '../world';
import { channelOf } from './products';
import { filtered, matching, offersFor } from './storeLists';
import { priceIn } from './stores';
import { cartStoreInfo, storeDetail } from './views';

const KIZILAY = { latitude: 39.9208, longitude: 32.8541 };
const BATIKENT = { latitude: 39.968, longitude: 32.73 };
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

const viewerAt = (position = KIZILAY, now = '2027-03-15T12:00:00Z') => ({
  world: createWorld({ now: new Date(now) }),
  session,
  position,
});

it('offers more than two pages near Deniz, and nothing where nobody delivers', () => {
  const ids = offersFor(viewerAt(), '10').map(({ shop }) => shop.id);
  expect(ids.length).toBeGreaterThan(20);
  expect(ids).not.toContain('serbetli-bahcelievler');
  expect(ids).not.toContain('wokino-bahcelievler');
  expect(offersFor(viewerAt(BATIKENT), '10')).toEqual([]);
});

it('lists a restaurant for one channel while none is chosen, and a few for both', () => {
  const offers = offersFor(viewerAt(), '');
  const channelsOf = (id: string) =>
    offers.filter(({ shop }) => shop.id === id).map(({ channel }) => channel);
  expect(channelsOf('tombul-burger-kizilay')).toEqual(['Delivery']);
  expect(channelsOf('fincan-sokagi-kavaklidere')).toEqual(['Pickup']);
  expect(channelsOf('serbetli-kizilay')).toEqual(['Delivery', 'Pickup']);
});

it('has a place where orders are only delivered', () => {
  const golbasi = viewerAt({ latitude: 39.7905, longitude: 32.807 });
  expect(offersFor(golbasi, '10').length).toBeGreaterThan(0);
  expect(offersFor(golbasi, '20')).toEqual([]);
});

it.each([
  ['horozlu-kavaklidere', '06:59', false, ['07:00', '07:00']],
  ['horozlu-kavaklidere', '07:00', true, ['07:00', '07:00']],
  ['horozlu-kavaklidere', '15:01', false, ['07:00']],
  ['citirhan-bahcelievler', '01:59', true, ['11:00', '11:00']],
  ['citirhan-bahcelievler', '02:01', false, ['11:00', '11:00']],
])('keeps the hours of %s at %s', (id, time, isOpen, begins) => {
  const { stores } = viewerAt(KIZILAY, `2027-03-15T${time}:00+03:00`).world;
  const shop = stores.find(id)!;
  expect(stores.isOpen(shop)).toBe(isOpen);
  const hour = (date: string) => new Date(date).toLocaleTimeString('tr', { timeStyle: 'short' });
  expect(stores.shiftsOf(shop)?.map(({ begin }) => hour(begin))).toEqual(begins);
});

it.each([
  [{ sortBy: '0' }, (shop: { averagePoint: number }) => -shop.averagePoint],
  [{ sortBy: '1' }, (shop: { deliveryMinutes: number }) => shop.deliveryMinutes],
  [{ sortBy: '2' }, (shop: { minimumBasketAmount: number }) => shop.minimumBasketAmount],
])('sorts by %p', (query, by) => {
  const values = filtered(offersFor(viewerAt(), '10'), new Fields(query)).map(({ shop }) =>
    by(shop),
  );
  expect(values).toEqual([...values].sort((a, b) => a - b));
});

it.each([
  [{ commerceAreas: 'PIDE&LAHMACUN,FISH' }, ['citirhan', 'luferi']],
  [{ CommerceAreas: '11' }, ['luferi']],
  [{ commerceAreas: '' }, expect.arrayContaining(['tombul-burger', 'yesilce'])],
  [{ paymentMethods: '8', commerceAreas: 'SALAD' }, ['yesilce']],
  [{ minBasketAmount: '0' }, ['fincan-sokagi']],
])('filters by %p', (query, brands) => {
  const left = filtered(offersFor(viewerAt(), '10'), new Fields(query));
  expect([...new Set(left.map(({ shop }) => shop.brand.id))].sort()).toEqual(brands);
});

it('finds dishes only where the channel sells them', () => {
  const brandsWith = (text: string, channel: string) =>
    new Set(matching(offersFor(viewerAt(), channel), text).map(({ shop }) => shop.brand.id));
  expect(brandsWith('öğle dilimi', '10')).toEqual(new Set());
  expect(brandsWith('OGLE dilimi', '20')).toEqual(new Set(['tasova-pizza']));
});

it.each([
  [
    'open at night',
    'tombul-burger-kizilay',
    '2027-03-14T23:30:00Z',
    2,
    ['02:00:00', '00:00:00'],
    2,
  ],
  ['closed', 'citirhan-kavaklidere', '2027-03-15T12:00:00Z', 3, ['10:00:00', '00:00:00'], 1],
  [
    'open for later only',
    'donduren-kavaklidere',
    '2027-03-15T12:00:00Z',
    4,
    ['10:00:00', '00:00:00'],
    1,
  ],
  ['coming soon', 'luferi-kavaklidere', '2027-03-15T12:00:00Z', 3, ['10:00:00', '00:00:00'], 1],
])('tells the hours of a restaurant that is %s', (_, id, now, status, hours, shifts) => {
  const viewer = viewerAt(KIZILAY, now);
  const shop = viewer.world.stores.find(id);
  if (!shop) throw new Error(id);
  const [today, next] = storeDetail(shop, '10', viewer).workingHoursList ?? [];
  expect([today?.openingTime, today?.closingTime]).toEqual(hours);
  expect(next?.openingDate).toBe('2027-03-16T07:00:00.000Z');
  const info = cartStoreInfo(shop, '10', viewer);
  expect([info.status, info.storeShifts?.plan?.slots?.length]).toEqual([status, shifts]);
});

it('sells a product at its channel’s price, with options that lead to products of their own', () => {
  const { stores } = createWorld();
  const shop = stores.find('tombul-burger-kizilay');
  const menu = shop && stores.product(shop, 'tombul-burger-menu', '20');
  expect(priceIn(menu?.pricesBasedOnSalesChannel, '10')).toBe(295);
  expect(priceIn(menu?.pricesBasedOnSalesChannel, '20')).toBe(266);
  expect(new Set(menu?.choiceGroups?.map(({ actionWayInfo }) => actionWayInfo?.value))).toEqual(
    new Set([0, 1, 2]),
  );
  const nested = menu?.choiceGroups?.flatMap(({ choiceItems = [] }) => choiceItems);
  const ids =
    nested?.flatMap(({ productOrOptionProductId = [] }) => productOrOptionProductId) ?? [];
  expect(ids).toHaveLength(2);
  for (const id of ids) {
    expect(shop && stores.product(shop, id, '20')?.choiceGroups?.length).toBeGreaterThan(0);
  }
  expect(channelOf('99')).toBeUndefined();
});
