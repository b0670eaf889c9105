import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';

it('keeps people from leaving money behind, also while their profile is not to be had', async () => {
  await openScreen(
    'DeleteAccount',
    {},
    {
      user: '1',
      prepare: ({ faults }) => faults.add({ path: 'mv/user/api/v1/users', status: 500 }),
    },
  );
  await userEvent.click(screen.getByRole('button', { name: 'Devam Et' }));
  expect(await screen.findByText(/önce cüzdan bakiyeni sıfırlaman gerekiyor/)).toBeTruthy();
});
