import { shareText } from '#/platform/shareSheet';
import { logger } from '#/services/logger/logger';

/** Offers a text to other apps. `onShared` runs only when it is known which one took it. */
export async function onShareText(text: string, onShared?: () => void): Promise<void> {
  try {
    const { isShared, target } = await shareText(text);
    if (isShared && target) onShared?.();
  } catch (error) {
    logger.log('A text could not be shared', String(error));
  }
}
