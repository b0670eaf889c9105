import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useProfile } from '#/features/auth/data/profile';
import { ContractLink } from '#/features/walletActivation/ContractLink';
import { useWalletActivation } from '#/features/walletActivation/useWalletActivation';
import { translate, useTranslate } from '#/i18n/translate';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { useAuthContext } from '#/services/session/auth.context';
import { getBooleanItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Popup } from '#/ui/Popup/Popup';
import { popupIsOpen } from '#/ui/Popup/popupIsOpen';
import { useWhen } from '#/ui/Screen/useOnChange';
import { Body, Heading } from '#/ui/Text/Text';

/** Once answered, in whatever way, the question never comes again on this phone. */
const neverAskAgain = () => void setItemToStorage(StorageKeyEnum.isNotFirstDownload, true);
const isAskedNoMore = () => getBooleanItemFromStorage(StorageKeyEnum.isNotFirstDownload) === true;

/** Asks users of the earlier wallet whether they go on under its new terms. */
export function ELWalletComponent() {
  const { isLoggedIn } = useAuthContext();
  const profile = useProfile();
  const activateWallet = useWalletActivation();
  const isInFront = useIsFocused();
  const isOtherOpen = popupIsOpen.useValue();
  const wasAsked = useRef(false);

  const hasWallet = profile?.isWallet === true;
  useEffect(() => {
    if (hasWallet) neverAskAgain();
  }, [hasWallet]);

  const close = () => {
    neverAskAgain();
    Popup.hide();
    CustomBottomSheet.hide();
  };
  const activate = () => {
    close();
    activateWallet();
  };

  // There is one popup: this one would take the place of another question, which never came back.
  const hadWallet = isLoggedIn && profile?.isWallet === false && profile.oldWallet === true;
  useWhen(hadWallet && isInFront && !isOtherOpen, () => {
    if (wasAsked.current || isAskedNoMore()) return;
    wasAsked.current = true;
    Popup.show({
      children: <RenewedTerms onOpenContract={close} onActivate={activate} />,
      primaryButtonText: translate('checkout.address.confirm'),
      onPressPrimaryButton: activate,
      secondaryButtonText: translate('checkout.address.cancel'),
      onPressSecondaryButton: close,
      buttonGrid: 'vertical',
    });
  });

  return null;
}

interface RenewedTermsProps {
  onOpenContract: () => void;
  onActivate: () => void;
}

function RenewedTerms({ onOpenContract, onActivate }: RenewedTermsProps) {
  const t = useTranslate();
  const actions = { onOpen: onOpenContract, onActivate };
  return (
    <View style={styles.terms}>
      <Heading textAlign="center">{t('profile.oldWallet.title')}</Heading>
      <Body color="BW-jet" textAlign="center">
        {t('profile.oldWallet.description')}
        <ContractLink code={AppSettingsContrats.walletProgramText} {...actions}>
          {t('profile.oldWallet.walletContract')}
        </ContractLink>
        {' & '}
        <ContractLink code={AppSettingsContrats.clarification} {...actions}>
          {t('profile.oldWallet.clarificationText').trim()}
        </ContractLink>
        {` ${t('profile.accept')}`}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({ terms: { gap: 12 } });
