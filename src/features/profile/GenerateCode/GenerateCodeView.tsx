import { StyleSheet, View } from 'react-native';

import { WalletVeskopayBenefit } from '#/features/wallet/loyalty/VeskoparaEarning/WalletVeskopayBenefit';
import { NonActivatedWalletView } from '#/features/walletActivation/NonActivatedWalletView';
import { WalletFrame } from '#/features/walletActivation/WalletFrame';
import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { BoldText } from '#/ui/BoldText/BoldText';
import { FormPage } from '#/ui/Form/FormPage';
import { Icon } from '#/ui/Icon/Icon';
import { Illustration } from '#/ui/Icon/Illustration';
import { Body, Caption, CustomText, Heading, Label, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface GenerateCodeViewProps {
  referralCode?: string;
  /** Absent while nobody knows it. */
  transactionAmount?: number;
  /** Without a wallet there is no code yet. */
  isWallet?: boolean;
  /** With "**" around what is bold. */
  friendInvitationText?: string;
  onShare: () => void;
  copyToClipboard: () => void;
  condOfParticipationFunc: () => void;
  onPressBenefits: () => void;
}

export function GenerateCodeView({
  referralCode,
  transactionAmount,
  isWallet = false,
  friendInvitationText,
  onShare,
  copyToClipboard,
  condOfParticipationFunc,
  onPressBenefits,
}: GenerateCodeViewProps) {
  const t = useTranslate();
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('generateCode.inviteFriend'),
        disabled: !isWallet,
        onPress: onShare,
      }}
    >
      <Illustration source="generate_code" fit="cover" style={styles.banner} />
      <Title textAlign="center">
        {isWallet
          ? t('generateCode.wantVeskoMoney')
          : t('generateCode.wantVeskoMoney.activation.title')}
      </Title>
      {isWallet ? (
        <BoldText
          typography="Subtitle1"
          color="BW-stone"
          textAlign="center"
          text={friendInvitationText}
        />
      ) : (
        <>
          <Body textAlign="center">
            {`${t('generateCode.wantVeskoMoney.activation.description1')}\n${t('generateCode.wantVeskoMoney.activation.description2')}`}
          </Body>
          <WalletFrame>
            <NonActivatedWalletView isTextStatus />
          </WalletFrame>
          <WalletVeskopayBenefit onPress={onPressBenefits} />
          <View style={styles.divider} />
        </>
      )}
      <Touchable disabled={!isWallet} onPress={copyToClipboard} style={[styles.box, styles.code]}>
        <CustomText typography="Headline2" color="BW-jet" style={styles.grow}>
          {`${t('generateCode.code')} `}
          <CustomText weight="bold">{isWallet ? referralCode : '*********'}</CustomText>
        </CustomText>
        <Body color={isWallet ? 'BW-stone' : 'BW-disable'}>{t('common.copy')}</Body>
      </Touchable>
      <View style={[styles.box, styles.earned]}>
        <Icon source="star" color="brand-red" />
        {transactionAmount === 0 ? (
          <Label>{t('generateCode.haventEarnedMoneyYet')}</Label>
        ) : (
          <View>
            <Body color="BW-jet">{t('generateCode.earnedVeskoMoney')}</Body>
            <Heading>
              {transactionAmount === undefined
                ? '-'
                : formatAndAddCurrency(transactionAmount, 'VP')}
            </Heading>
          </View>
        )}
      </View>
      <Caption textAlign="center">{t('generateCode.last24hours')}</Caption>
      <Body
        color="BW-jet"
        decoration="underline"
        textAlign="center"
        accessibilityRole="link"
        onPress={condOfParticipationFunc}
      >
        {t('generateCode.conditionsOfParticipation')}
      </Body>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: 130, borderRadius: 12 },
  divider: { height: 8, marginHorizontal: -16, backgroundColor: colors['BW-lilia'] },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    padding: 16,
  },
  code: { borderStyle: 'dashed', borderColor: colors['brand-red'] },
  earned: {
    borderColor: colors['red-firetruck-dark'],
    backgroundColor: colors['red-firetruck'],
  },
  grow: { flex: 1 },
});
