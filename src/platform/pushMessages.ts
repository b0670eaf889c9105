import { getApps, utils } from '@react-native-firebase/app';
import {
  getInitialNotification,
  getMessaging,
  getToken,
  type Messaging,
  onMessage,
  onNotificationOpenedApp,
} from '@react-native-firebase/messaging';

import { attempt } from './attempt';
import { inTime } from './inTime';
import type { MessageListener, PushMessage } from './pushMessages.types';

const isSetUp = () => (attempt(getApps) ?? []).length > 0;

const noSubscription = () => undefined;

const subscribe = (start: (messaging: Messaging) => () => void): (() => void) =>
  isSetUp() ? start(getMessaging()) : noSubscription;

/** The start of the app waits for the token, and the library may go on asking for one for good. */
const TOKEN_TIMEOUT = 5000;

/** Where messages for this phone go. Rejects when the service is not set up or does not answer in time. */
export const readPushToken = async (): Promise<string> =>
  inTime(getToken(getMessaging()), TOKEN_TIMEOUT);

/** The notification whose tap started the app. A phone without the messaging services has none. */
export async function readLaunchMessage(): Promise<PushMessage | null> {
  if (!isSetUp() || !utils().playServicesAvailability.isAvailable) return null;
  return getInitialNotification(getMessaging());
}

/** A notification was tapped while the app was in the background. */
export const onMessageTapped = (listener: MessageListener): (() => void) =>
  subscribe((messaging) => onNotificationOpenedApp(messaging, listener));

/** A message came while the app is in front. */
export const onMessageInForeground = (listener: MessageListener): (() => void) =>
  subscribe((messaging) => onMessage(messaging, listener));
