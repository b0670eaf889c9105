import { Platform } from 'react-native';

import { translate } from '#/i18n/translate';
import { openLink } from '#/platform/appLinks';
import { fetchRemoteFlags, remoteFlag } from '#/platform/remoteFlags';
import { env } from '#/services/env';
import { logger } from '#/services/logger/logger';
import { Popup } from '#/ui/Popup/Popup';

const STORE_PAGES: Record<string, string> = {
  ios: env.APP_STORE_URL,
  android: env.PLAY_STORE_URL,
};

/** Fetches the operator's flags afresh. The caller doesn't wait: old flags serve until the new ones are here. */
export function remoteConfigInit(): void {
  fetchRemoteFlags().catch((error) => logger.error('Remote config error', String(error)));
}

/**
 * Asks for an update where the operator wants one. Resolves when the app may go on; a required update holds
 * it for good.
 */
export function checkForceUpdate(): Promise<true> {
  if (!remoteFlag('update_modal')) return Promise.resolve(true);
  const isRequired = remoteFlag('is_update_required');

  return new Promise((resolve) => {
    const later = {
      secondaryButtonText: translate('forceUpdate.notNowButton'),
      onPressSecondaryButton: () => {
        Popup.hide();
        resolve(true);
      },
      onUnanswered: () => resolve(true),
    };
    Popup.show({
      title: translate('forceUpdate.title'),
      description: translate('forceUpdate.description'),
      primaryButtonText: translate('forceUpdate.updateButton'),
      onPressPrimaryButton: openStorePage,
      ...(!isRequired && later),
    });
  });
}

function openStorePage() {
  const page = STORE_PAGES[Platform.OS];
  if (page) openLink(page);
}
