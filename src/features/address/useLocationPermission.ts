import { useEffect } from 'react';

import { onReturnToApp } from '#/platform/appActivity';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { locationPermission } from './data/locationPermission';
import {
  checkLocationPermission,
  isPositionAvailable,
  requestLocationPermission,
} from './locationPermission';

/**
 * Keeps the app's flag in line with the phone: whether it may use the position and has one. It asks the user
 * once where the system still lets it, and looks again when the app comes back from the settings.
 */
export function useLocationPermission(): { checkLocationPermissionStatus: () => Promise<void> } {
  useEffect(() => {
    void askAtFirst();
    return onReturnToApp(() => void lookAgain());
  }, []);

  return { checkLocationPermissionStatus };
}

async function askAtFirst() {
  const isAvailable = await isPositionAvailable(async () => {
    const known = await checkLocationPermission();
    return known === 'denied' ? requestLocationPermission() : known;
  });
  locationPermission.write(isAvailable);
}

/** A sheet that sent the user to the settings has done its work once the position is there. */
async function lookAgain() {
  const isAvailable = await isPositionAvailable();
  if (isAvailable) CustomBottomSheet.hide();
  locationPermission.write(isAvailable);
}

async function checkLocationPermissionStatus() {
  locationPermission.write(await isPositionAvailable());
}
