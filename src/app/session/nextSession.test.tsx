import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { readBasket } from '#/features/basket/data/basket';
import { deviceUniqueId } from '#/platform/device';
import type { ConnectedBackend } from '#test/connect';
import { openScreen, signedOut, signIn, signOut } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const CART = 'mv/merchant/api/v1/cart';
const DELIVERY = '10';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

/** How many things lie in the basket, as the back end has it. */
const units = ({ world }: ConnectedBackend) =>
  world.carts.find(session, DELIVERY)?.lines.reduce((sum, { quantity }) => sum + quantity, 0) ?? 0;

afterEach(() => jest.restoreAllMocks());

interface Ending {
  /** What becomes of the call that the press has sent. */
  meet: (backend: ConnectedBackend, path: string) => void;
  end: () => Promise<unknown>;
}

/** How a session ends while a call of its own is under way. */
const ENDINGS: [string, Ending][] = [
  [
    'people sign out during a slow call',
    { meet: ({ faults }, path) => void faults.hold(path), end: signOut },
  ],
  [
    'a call finds out that the session has ended',
    {
      meet: ({ world }) => {
        // What is refused soon after a renewal is refused for another reason.
        const now = Date.now();
        jest.spyOn(Date, 'now').mockImplementation(() => now + 61_000);
        world.sessions.expireAll();
      },
      end: signedOut,
    },
  ],
];

describe.each(ENDINGS)('when %s, the next session', (_, { meet, end }) => {
  /** Does something as the session ends, and lets the same person sign in again. */
  async function endDuring(backend: ConnectedBackend, path: string, press: () => Promise<unknown>) {
    meet(backend, path);
    await press();
    await end();
    await settled();
    await signIn(backend, '1');
  }

  it('can add the same product to the basket', async () => {
    const product = { storeId: 'tombul-burger-kizilay', salesChannelId: DELIVERY };
    const slug = 'tombul-burger-ayran';
    const backend = await openScreen('RestaurantProduct', { ...product, slug }, { user: '1' });
    const add = async () => await press(/^Sepete Ekle/);
    await endDuring(backend, `${CART}/create`, add);
    const before = units(backend);
    await add();
    await waitFor(() => expect(units(backend)).toBe(before + 1));
  });

  it('can change the same line, and sees what the back end has', async () => {
    const backend = await openScreen('Basket', {}, { user: '1', basket: true });
    const firstPlus = async () => {
      const [plus] = await screen.findAllByRole('button', { name: /^Artır/ });
      return plus as HTMLElement;
    };
    await endDuring(backend, `${CART}/update`, async () => userEvent.dblClick(await firstPlus()));
    const before = units(backend);
    await userEvent.click(await firstPlus());
    await waitFor(() => expect(units(backend)).toBe(before + 1));
    await settled();
    const shown = readBasket(DELIVERY)?.cart?.items ?? [];
    expect(shown.reduce((sum, { quantity }) => sum + quantity, 0)).toBe(before + 1);
  });

  it('can have orders go to the same address', async () => {
    const backend = await openScreen('MyAddresses', {}, { user: '1', basket: true });
    const choose = async () => press(/Ofis/, 'radio');
    await endDuring(backend, `${CART}/address-control`, choose);
    await choose();
    await waitFor(() =>
      expect(backend.world.addresses.activeAddressOf(session)?.name).toBe('Ofis'),
    );
  });
});

it('has what a guest has added just before they signed in, and tells of no fault', async () => {
  const product = { storeId: 'tombul-burger-kizilay', salesChannelId: DELIVERY };
  const backend = await openScreen('RestaurantProduct', {
    ...product,
    slug: 'tombul-burger-ayran',
  });
  const guest = { kind: 'guest', deviceId: deviceUniqueId() } as const;
  backend.faults.add({ path: `${CART}/create`, answerDelay: 300 });
  await press(/^Sepete Ekle/);
  await waitFor(() => expect(backend.world.carts.find(guest, DELIVERY)).toBeDefined());

  backend.world.carts.hand(guest, '1');
  await signIn(backend, '1');
  await settled();
  expect(readBasket(DELIVERY)?.cart?.items).toHaveLength(1);
  expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();
});
