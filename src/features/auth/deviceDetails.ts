import { Platform } from 'react-native';

import { deviceBrand, deviceModel, deviceOsVersion, deviceUniqueId } from '#/platform/device';
import { readPushToken } from '#/platform/pushMessages';

/** What the back end keeps of the phone on which somebody signs in. */
export const readDeviceDetails = async () => ({
  deviceUniqueId: deviceUniqueId(),
  // Empty when push messages can't reach the phone.
  firebaseToken: await readPushToken().catch(() => ''),
  deviceModel: deviceModel(),
  deviceOS: Platform.OS,
  deviceOSVersion: deviceOsVersion(),
  deviceBrand: deviceBrand(),
});
