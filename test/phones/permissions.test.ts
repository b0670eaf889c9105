import { AppState, type AppStateStatus } from 'react-native';

import { readPositionPermission } from '#/platform/position';
import { requestTrackingPermission } from '#/platform/trackingPermission';

const mockAskTracking = jest.fn(async () => ({ granted: true }));
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: () => mockAskTracking(),
}));

const mockReadPermission = jest.fn();
jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: () => mockReadPermission() }));

it('asks about tracking only when the last question is gone', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  AppState.currentState = 'inactive';
  jest.mocked(AppState.addEventListener).mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => undefined };
  });

  const answer = requestTrackingPermission();
  expect(mockAskTracking).not.toHaveBeenCalled();
  listeners.forEach((tell) => tell('active'));
  expect(await answer).toBe('granted');
});

it.each([
  ['full', 'granted'],
  ['reduced', 'blocked'],
])('takes a position of %s accuracy as %s', async (accuracy, expected) => {
  mockReadPermission.mockResolvedValue({ granted: true, canAskAgain: true, ios: { accuracy } });
  expect(await readPositionPermission()).toBe(expected);
});
