import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

import { switchRecording } from '#/analytics/fullstory';
import { locationPermission } from '#/features/address/data/locationPermission';
import {
  isPositionAvailable,
  requestLocationPermission,
} from '#/features/address/locationPermission';
import { hideLaunchScreen } from '#/platform/launchScreen';
import type { PermissionResult } from '#/platform/permissionResult';
import { isPushPermitted, requestPushPermission } from '#/platform/pushPermission';
import { requestTrackingPermission } from '#/platform/trackingPermission';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { logger } from '#/services/logger/logger';
import { setItemToStorage } from '#/services/storage/storage';
import { ONBOARDING_SHOWN_KEY, StorageKeyEnum } from '#/services/storage/storageKeys';

import { onboardingViewEvent } from './onboardingEvents';
import { OnboardingView } from './OnboardingView';

interface OnboardingScreenProps {
  /** The introduction is over, whatever became of the permissions. */
  onChangeRoute: () => void;
}

/** Welcomes people at the first launch, and asks for the permissions that the app needs. */
export function OnboardingScreen({ onChangeRoute }: OnboardingScreenProps) {
  const { data: settings } = useGetAppSettings();
  const isAsking = useRef(false);

  useEffect(hideLaunchScreen, []);

  useEffect(() => {
    if (settings && switchRecording(settings)) onboardingViewEvent();
  }, [settings]);

  const handlePermissions = () => {
    // Phones refuse a second question while the first one is open.
    if (isAsking.current) return;
    isAsking.current = true;
    askForPermissions()
      .catch((error) => logger.error('Onboarding error', String(error)))
      .finally(onChangeRoute);
  };

  return <OnboardingView onPress={handlePermissions} />;
}

async function askForPermissions() {
  locationPermission.write(await isPositionAvailable(requestLocationPermission));

  if (Platform.OS === 'ios' || Platform.OS === 'android') await answerOf(requestPushPermission);
  if (Platform.OS === 'ios') await answerOf(requestTrackingPermission);

  setItemToStorage(StorageKeyEnum.NotificationPermission, await isPushPermitted());
  setItemToStorage(ONBOARDING_SHOWN_KEY, true);
}

/** A question that cannot be asked must not keep the next one from being asked. */
const answerOf = (request: () => Promise<PermissionResult>): Promise<PermissionResult> =>
  request().catch((error) => {
    logger.error('Request Permission Error', String(error));
    return 'unavailable';
  });
