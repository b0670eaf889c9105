import type { Messaging } from '@react-native-firebase/messaging';

import { firebase } from './firebaseLibrary';
import { inTime } from './inTime';
import type { MessageListener, PushMessage } from './pushMessages.types';

const library = firebase?.messaging;

const noSubscription = () => undefined;

const subscribe = (
  start: (sdk: NonNullable<typeof library>, messaging: Messaging) => () => void,
): (() => void) => (library ? start(library, library.getMessaging()) : noSubscription);

/** The start of the app waits for the token, and the library may go on asking for one for good. */
const TOKEN_TIMEOUT = 5000;

/** Where messages for this phone go. Rejects when the service is not set up or does not answer in time. */
export async function readPushToken(): Promise<string> {
  if (!library) throw new Error('Push messages are not set up');
  return inTime(library.getToken(library.getMessaging()), TOKEN_TIMEOUT);
}

/** The notification whose tap started the app. A phone without the messaging services has none. */
export async function readLaunchMessage(): Promise<PushMessage | null> {
  if (!library || !firebase?.app.utils().playServicesAvailability.isAvailable) return null;
  return library.getInitialNotification(library.getMessaging());
}

/** A notification was tapped while the app was in the background. */
export const onMessageTapped = (listener: MessageListener): (() => void) =>
  subscribe((sdk, messaging) => sdk.onNotificationOpenedApp(messaging, listener));

/** A message came while the app is in front. */
export const onMessageInForeground = (listener: MessageListener): (() => void) =>
  subscribe((sdk, messaging) => sdk.onMessage(messaging, listener));
