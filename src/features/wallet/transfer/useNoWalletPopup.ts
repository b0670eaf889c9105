import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { translate } from '#/i18n/translate';
import { Popup } from '#/ui/Popup/Popup';

/** Says that the receiver has no wallet, and leads back to where he was chosen. */
export function useNoWalletPopup(isMissing: boolean): void {
  const navigation = useNavigation();
  const tell = useEffectEvent(() =>
    Popup.ask({
      title: translate('wallet.intra.error'),
      description: translate('wallet.intra.noVeskoPayAccount'),
      primaryButtonText: translate('common.ok'),
      onPressPrimaryButton: () => navigation.goBack(),
    }),
  );
  useEffect(() => {
    if (isMissing) tell();
  }, [isMissing]);
}
