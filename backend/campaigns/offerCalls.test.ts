/*
 * Plays user '1' against a running backend and checks the replies of the coupon and stamp card
 * calls. The backend is built anew before each test, with its clock at noon UTC on 1 March 2027,
 * so coupons, stamps and money from one test do not reach the next. The offers come from the
 * backend's own starting data, which is why the codes and counts here have to agree with it.
 */
import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';
import { userAccount } from '../wallet/ledger';

const M = 'mv/merchant/api/v1';

let backend: ReturnType<typeof createBackend>;
beforeEach(() => {
  backend = createBackend({ now: new Date('2027-03-01T12:00:00Z') });
});

const ask = (method: string, address: string, body?: object) =>
  askBackend(backend, '1', method, address, body);

const atHome = { latitude: 39.9208, longitude: 32.8541 };
const add = (couponCode: string) =>
  ask('POST', `${M}/coupon/create-coupon`, { couponCode, ...atHome });

// User '1' holds none of these three codes at the start, so the first call can succeed and only
// the repeat is refused.
it.each([
  ['HOSGELDIN', { showTooltip: false, couponType: 1 }],
  ['KADIKOY20', { showTooltip: true, couponType: 1 }],
  ['VPARA50', { showTooltip: false, couponType: 2 }],
])('adds %s once', async (code, added) => {
  expect(await add(code)).toMatchObject({
    isSuccess: true,
    data: [{ couponCode: code, ...added }],
  });
  expect(await add(code)).toMatchObject({
    isSuccess: false,
    errorMessage: 'Bu kupon zaten hesabında.',
  });
});

it.each([
  ['GECENYAZ', 'Bu kuponun süresi dolmuş.'],
  ['YOKBOYLE', 'Kupon kodu bulunamadı.'],
])('refuses %s', async (code, errorMessage) => {
  expect(await add(code)).toMatchObject({ isSuccess: false, errorMessage });
});

it('pays loyalty money for its code once', async () => {
  const balance = () => backend.world.ledger.balance('VeskoMoney', userAccount('1'));
  const before = balance();
  await add('VPARA50');
  await add('VPARA50');
  // Ledger amounts are in kuruş: 5_000 is 50 lira. A second payment would make it 10_000.
  expect(balance()).toBe(before + 5_000);
});

it('trades a full stamp card for its gift, and no other', async () => {
  const gifts = async () =>
    (await ask('GET', `${M}/gamification/get-user-gamifications?salesChannelId=10`)).data
      .yummyGifts;
  const collect = (campaignId: string) =>
    ask('POST', `${M}/gamification/upsert-user-gamification-benefit`, {
      campaignId,
      salesChannelId: '10',
    });
  const [coffee, burger] = await gifts();
  // Three stamps are too few for the coffee card, which needs 5, but exactly fill the burger card,
  // which needs 3.
  expect([coffee.earnedPickCount, burger.earnedPickCount]).toEqual([3, 3]);

  expect((await collect(coffee.campaignId)).status).toBe(400);
  expect((await collect(burger.campaignId)).status).toBe(200);
  expect((await collect(burger.campaignId)).status).toBe(400);
  // The burger card had one gift before, so a count of 2 shows that the refused repeat added none.
  expect(await gifts()).toMatchObject([
    { earnedPickCount: 3, earnedGiftCount: 0 },
    { earnedPickCount: 0, earnedGiftCount: 2 },
  ]);
});
