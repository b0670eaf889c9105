import { shareText } from '#/platform/shareSheet';

/** Whoever closes the share sheet, or has none, needs no message. */
export const shareQuietly = (text: string): void => void shareText(text).catch(() => undefined);
