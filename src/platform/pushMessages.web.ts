import { fed, onHappening } from './feed';
import type { MessageListener, PushMessage } from './pushMessages.types';

export const readPushToken = async (): Promise<string> => 'browser-push-token';

const withLink = (link: unknown): PushMessage => ({ data: { dynamicLink: link } });

export async function readLaunchMessage(): Promise<PushMessage | null> {
  const link = fed('launchMessageLink');
  return link ? withLink(link) : null;
}

export const onMessageTapped = (listener: MessageListener): (() => void) =>
  onHappening('messageTapped', (link) => listener(withLink(link)));

export const onMessageInForeground = (listener: MessageListener): (() => void) =>
  onHappening('messageInForeground', (link) => listener(withLink(link)));
