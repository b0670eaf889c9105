import { screen } from '@testing-library/react';

import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

const LIST = 'pay/api/v1/wallet/get-wallet-list';

it('shows what is in the wallet', async () => {
  await openScreen('Profile', undefined, { user: '1' });
  expect(await screen.findByText('1.250,00 TL')).toBeTruthy();
  expect(screen.getByText('150,00 VP')).toBeTruthy();
});

it('calls no wallet empty that nobody could ask for', async () => {
  const { sent } = await openScreen('Profile', undefined, {
    user: '1',
    prepare: ({ faults }) => faults.add({ path: LIST, status: 500 }),
  });
  await settled();
  expect(sent.map(({ url }) => url)).toContain(LIST);
  expect(screen.getAllByText('-')).toHaveLength(2);
});
