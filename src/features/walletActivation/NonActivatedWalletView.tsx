import { StyleSheet, View } from 'react-native';

import { useProfile } from '#/features/auth/data/profile';
import { activateWalletViewEvent } from '#/features/checkout/paymentEvents';
import { useTranslate } from '#/i18n/translate';
import { AppSettingsContrats } from '#/services/appSettings/appSettings';
import { currentMerchant } from '#/services/channel/merchant';
import { Button } from '#/ui/Button/Button';
import { Body, CustomText, Heading } from '#/ui/Text/Text';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { ContractLink } from './ContractLink';
import { useWalletActivation } from './useWalletActivation';

interface NonActivatedWalletViewProps {
  /** Draws the names of the wallet and of its money like the rest of the sentence. */
  isTextStatus?: boolean;
}

/** Offers a wallet to people who have none: what they agree to, and the button that opens it. */
export function NonActivatedWalletView({ isTextStatus = false }: NonActivatedWalletViewProps) {
  const t = useTranslate();
  const profile = useProfile();
  const activate = useWalletActivation();
  const hadWallet = profile?.oldWallet === true && !profile.isWallet;
  const nameWeight = isTextStatus ? 'regular' : 'bold';

  useOnOpen(() => activateWalletViewEvent(currentMerchant.read()));

  const contracts = (
    <>
      <ContractLink code={AppSettingsContrats.walletProgramText} onActivate={activate}>
        {hadWallet ? t('profile.oldWallet.walletContract') : t('profile.wallet.description')}
      </ContractLink>
      {' & '}
      <ContractLink code={AppSettingsContrats.clarification} onActivate={activate}>
        {t('profile.oldWallet.clarificationText').trim()}
      </ContractLink>
      {` ${t('profile.accept')}`}
    </>
  );

  return (
    <View style={styles.block}>
      {hadWallet && <Heading textAlign="center">{t('profile.oldWallet.title')}</Heading>}
      <Body color="BW-jet" textAlign="center">
        {hadWallet ? (
          t('profile.oldWallet.description')
        ) : (
          <>
            <CustomText weight={nameWeight}>{t('veskopara')}</CustomText>
            {` ${t('profile.wallet.win')} ${t('and')} `}
            <CustomText weight={nameWeight}>{t('veskopay')}</CustomText>
            {t('profile.opportunity.text')}
          </>
        )}
        {contracts}
      </Body>
      <Button
        color="primary"
        text={hadWallet ? t('profile.oldWallet.button') : t('profile.activate.wallet')}
        onPress={activate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
});
