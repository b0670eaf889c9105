import { act, render, screen } from '@testing-library/react';

import { connectAsUser } from '#test/connect';
import { standAt } from '#test/phone';

import { Providers } from '../Providers';
import { Main } from './Main';

/** Opens the whole app for Deniz, whose back end answers one of the calls wrongly each time. */
async function startWith(path: string, data: unknown) {
  jest.useFakeTimers();
  standAt({ latitude: 39.92, longitude: 32.85 });
  connectAsUser().faults.add({ path, times: 99, status: 200, body: { data } });
  render(
    <Providers>
      <Main />
    </Providers>,
  );
  for (let second = 0; second < 8; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
}

const PATHS = [
  'mv/user/api/v1/teams',
  'mv/user/api/v1/users',
  'mv/user/api/v1/user-address/get-all-user-address',
  'mv/merchant/api/v1/tenant/app-settings',
  'mv/merchant/api/v1/server-status',
  'mv/merchant/api/v1/cart',
];
const MALFORMED = [[null], { cart: { items: 'x', totalAmount: 'y' } }];

it.each(PATHS.flatMap((path) => MALFORMED.map((data) => [path, data] as const)))(
  'starts although %s answers %j',
  async (path, data) => {
    await startWith(path, data);
    screen.getByText('Sıcacık kapına gelsin');
  },
);

it('offers another try where the sales channels cannot be read', async () => {
  await startWith('mv/merchant/api/v1/v2/tenant', [null]);
  screen.getByText('Beklenmeyen bir hata oluştu');
});
