import { act, waitFor } from '@testing-library/react';

import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { comeBackAfter, standAt } from '#test/phone';
import { KIZILAY } from '#test/places';
import { renderHookWithApp } from '#test/render';

import { locationPermission } from './data/locationPermission';
import { useLocationPermission } from './useLocationPermission';

it.each<[PermissionState, boolean]>([
  ['granted', true],
  ['prompt', true],
  ['denied', false],
])('knows after the start with "%s" whether there is a position: %p', async (permission, known) => {
  standAt(KIZILAY, permission);
  expect(locationPermission.read()).toBeUndefined();
  renderHookWithApp(useLocationPermission);
  await waitFor(() => expect(locationPermission.read()).toBe(known));
});

it('looks again when the user comes back from the settings, and closes the sheet that led there', async () => {
  const hide = jest.spyOn(CustomBottomSheet, 'hide');
  standAt(KIZILAY, 'denied');
  renderHookWithApp(useLocationPermission);
  await waitFor(() => expect(locationPermission.read()).toBe(false));

  await act(async () => comeBackAfter(() => undefined));
  expect(hide).not.toHaveBeenCalled();
  await act(async () => comeBackAfter(() => standAt(KIZILAY)));
  await waitFor(() => expect(locationPermission.read()).toBe(true));
  expect(hide).toHaveBeenCalledTimes(1);
});
