import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';

const renew = (backend: ReturnType<typeof createBackend>, token: string, device = 'phone') =>
  askBackend(backend, undefined, 'POST', 'mv/user/api/v1/auth/refresh-token', {
    token,
    deviceUniqueId: device,
  });

it('renews a session again within a minute, since the first answer may have been lost', async () => {
  const backend = createBackend();
  const { refreshToken } = backend.world.sessions.openUser('1', 'phone');
  expect((await renew(backend, refreshToken)).status).toBe(200);

  const again = await renew(backend, refreshToken);
  expect(backend.world.sessions.find(again.data.token)).toMatchObject({ userId: '1' });
  expect((await renew(backend, refreshToken, 'another')).status).toBe(401);
  backend.world.clock.advance(60_001);
  expect((await renew(backend, refreshToken)).status).toBe(401);
  expect((await renew(backend, again.data.refreshToken)).status).toBe(200);
});

it('hands out sessions and fills baskets for tests', async () => {
  const backend = createBackend();
  const turn = (name: string, body: object) =>
    askBackend(backend, undefined, 'POST', `_test/${name}`, body);

  for (const person of [{ userId: '1' }, { deviceId: 'guest-phone' }]) {
    const { data } = await turn('session', person);
    await turn('basket', { ...person, products: ['tombul-burger-duo', 'tombul-burger-duo'] });
    const session = backend.world.sessions.find(data.token);
    const cart = session && backend.world.carts.find(session, '10');
    // Two sauces have to be chosen, so two are.
    expect(cart?.lines).toMatchObject([{ quantity: 2, itemOptions: [{}, {}, {}] }]);
  }
});
