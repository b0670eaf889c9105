import { act, screen, waitFor } from '@testing-library/react';

import { PermissionTypeEnum, PermissionValueEnum } from '#/services/enums/userEnums';
import { Toast } from '#/ui/Toast/Toast';
import { connectAsUser } from '#test/connect';
import { renderHookWithApp, renderWithApp } from '#test/render';

import {
  useProfileQuery,
  useProfileUpdateMutation,
  useUpdateUserPermissionsMutation,
} from './profile';

const names = { firstname: 'Umut', lastname: 'Çelik' };

function profile() {
  const { result } = renderHookWithApp(() => ({
    profile: useProfileQuery(true),
    update: useProfileUpdateMutation().mutateAsync,
    permit: useUpdateUserPermissionsMutation().mutateAsync,
  }));
  return result;
}

test('what a user changes shows wherever the profile is read', async () => {
  connectAsUser('3');
  const result = profile();
  await act(() => result.current.update({ ...names, email: 'umut@example.com', gender: 1 }));
  await act(() =>
    result.current.permit({
      permissionType: PermissionTypeEnum.PUSH_NOTIFICATION,
      permissionValue: PermissionValueEnum.PERMITTED,
    }),
  );
  await waitFor(() =>
    expect(result.current.profile.data).toMatchObject({
      email: 'umut@example.com',
      isEmailVerified: false,
      isPushNotificationPermitted: true,
    }),
  );
});

test('a choice that was saved shows although the profile can’t be read again', async () => {
  const { faults } = connectAsUser('3');
  const result = profile();
  await waitFor(() => expect(result.current.profile.data).toBeDefined());
  faults.add({ path: 'mv/user/api/v1/users', status: 500 });
  await act(() =>
    result.current.permit({
      permissionType: PermissionTypeEnum.SMS,
      permissionValue: PermissionValueEnum.PERMITTED,
    }),
  );
  await waitFor(() => expect(result.current.profile.isError).toBe(true));
  expect(result.current.profile.data).toMatchObject({ isSmsPermitted: true });
});

test('a refusal is shown as the back end words it', async () => {
  connectAsUser('3');
  renderWithApp(<Toast />);
  const result = profile();
  await act(async () => {
    await result.current.update({ ...names, email: 'deniz@example.com' }).catch(() => undefined);
  });
  expect(screen.getByText('Bu e-mail adresi kullanılmaktadır.')).toBeTruthy();
});
