/*
 * Checks that the hook starts without permission, takes up a grant when the app comes back, and
 * sees a refusal once it is asked to look again.
 */
import { act, waitFor } from '@testing-library/react';

import { comeBackAfter } from '#test/phone';
import { renderHookWithApp } from '#test/render';

import { useNotificationPermission } from './useNotificationPermission';

/**
 * Without configurable, the second call could not define the property anew.
 */
const permit = (permission: NotificationPermission) =>
  Object.defineProperty(globalThis, 'Notification', { configurable: true, value: { permission } });

it('follows what the user sets on the phone', async () => {
  permit('default');
  const { result } = renderHookWithApp(useNotificationPermission);
  const isPermitted = () => result.current.notificationPermission;
  expect(isPermitted()).toBe(false);

  act(() => comeBackAfter(() => permit('granted')));
  await waitFor(() => expect(isPermitted()).toBe(true));

  permit('denied');
  await act(() => result.current.requestNotificationPermission());
  expect(isPermitted()).toBe(false);
});
