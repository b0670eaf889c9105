import { waitFor } from '@testing-library/react';

import { getItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { connectAsUser } from '#test/connect';
import { renderWithApp } from '#test/render';

import { AuthProvider } from '../session/AuthProvider';
import { useOwner } from './useOwner';

const Owner = () => {
  useOwner();
  return null;
};

it('learns from the profile whose tokens they are, and the number without its country', async () => {
  jest.useFakeTimers();
  const { faults } = connectAsUser('4');
  // It asks again until it knows.
  faults.add({ path: 'mv/user/api/v1/users', hangUp: true, times: 3 });
  setItemToStorage(StorageKeyEnum.PhoneNumber, '');
  renderWithApp(
    <AuthProvider>
      <Owner />
    </AuthProvider>,
  );
  await waitFor(() => expect(getItemFromStorage(StorageKeyEnum.UserId)).toBe('4'), {
    timeout: 30_000,
  });
  jest.useRealTimers();
  expect(getItemFromStorage(StorageKeyEnum.PhoneNumber)).toBe('15123456789');
});
