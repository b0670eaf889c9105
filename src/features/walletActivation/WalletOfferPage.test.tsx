import { act, screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { Fault } from '#backend/core/faults';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const PROFILE = 'mv/user/api/v1/users';
const REGISTER = 'mv/payment/api/v1/wallet/register-personal-account';
const asked = { phoneNumber: '+905554445566', amount: '50' };

it.each([
  ['WalletTopUp', {}, 'Tutar Gir'],
  ['WalletRequestMoney', {}, 'Tutar Gir'],
  ['WalletMoneyDemand', asked, 'Onayla'],
] as const)(
  'offers a wallet to whoever comes to %s without one, and then goes on',
  async (page, parameters, field) => {
    await openScreen(page, parameters, { user: '3' });
    await press('Cüzdanı Aktive Et');
    expect(await screen.findByLabelText(field)).toBeTruthy();
    expect(screen.queryByText('Tekrar Dene')).toBeNull();
  },
);

it.each(['WalletTopUp', 'WalletRequestMoney'] as const)(
  'offers one on %s after another try, too, where nobody could say at first who has none',
  async (page) => {
    await openScreen(
      page,
      {},
      {
        user: '3',
        prepare: ({ faults }) => faults.add({ path: PROFILE, status: 500 }),
      },
    );
    await press('Tekrar Dene');
    expect(await screen.findByRole('button', { name: 'Cüzdanı Aktive Et' })).toBeTruthy();
  },
);

it.each<[string, Partial<Fault>, { isLeft?: boolean; profile?: Partial<Fault> }]>([
  ['it takes its time', {}, {}],
  ['the answer gets lost', { loseAnswer: true }, {}],
  ['people have gone back meanwhile', {}, { isLeft: true }],
  ['their profile can’t be read again', {}, { profile: { status: 500, times: 9 } }],
])('goes on to a request for money with the new wallet also when %s', async (_, fault, then) => {
  const { faults, world } = await openScreen('Settings', undefined, { user: '3' });
  await goTo('WalletMoneyDemand', asked);
  await settled();
  const letGo = faults.hold(REGISTER, fault);
  if (then.profile) faults.add({ path: PROFILE, ...then.profile });
  await press('Cüzdanı Aktive Et');
  await waitFor(() => expect(screen.getByTestId('loading')).toBeTruthy());
  if (then.isLeft) {
    act(() => navigationRef.goBack());
    await goTo('WalletMoneyDemand', asked);
  }
  letGo();
  await settled();
  expect(world.users.find('3')?.isWallet).toBe(true);
  expect(await screen.findByLabelText('Onayla')).toBeTruthy();
  expect(screen.queryByText('Cüzdanı Aktive Et')).toBeNull();
});
