import { ScrollView, StyleSheet, View } from 'react-native';

import type { UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Icon } from '#/ui/Icon/Icon';
import { Illustration } from '#/ui/Icon/Illustration';
import { MenuItem } from '#/ui/MenuItem/MenuItem';
import { Row } from '#/ui/Row/Row';
import { Body, Caption, Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import { KYCStatus } from '../../data/walletEnums';
import { UnverifiedAccount } from './UnverifiedAccount';

interface WalletAccountViewProps {
  profile?: UserProfile;
  /** Unknown where the wallet list could not be had. */
  kycLevel?: KYCStatus;
  isWalletsInfoPending: boolean;
  menuItemList: { title: string; iconName: string; onPress: () => void }[];
}

export function WalletAccountView({
  profile,
  kycLevel,
  isWalletsInfoPending,
  menuItemList,
}: WalletAccountViewProps) {
  const t = useTranslate();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {!isWalletsInfoPending && (
        <>
          <UserInfo {...profile} />
          <Verification kycLevel={kycLevel} />
        </>
      )}
      {menuItemList.map((item) => (
        <MenuItem key={item.title} {...item} />
      ))}
      <View style={styles.note}>
        <Label>{t('wallet.home.information.title')}</Label>
        <Caption>{t('wallet.home.information')}</Caption>
        <Illustration source="emoney_logo" style={styles.logo} />
      </View>
    </ScrollView>
  );
}

/** Nothing stands for a level that nobody knows, be it the service or this version of the app. */
function Verification({ kycLevel }: { kycLevel?: KYCStatus }) {
  const t = useTranslate();
  if (kycLevel === undefined || !(kycLevel in KYCStatus)) return null;
  if (kycLevel < KYCStatus.FundedAccount) {
    const openSteps = () =>
      navigationRef.navigate('WalletVerificationSteps', { kycStatus: kycLevel });
    return <UnverifiedAccount level={kycLevel / 10} onPress={openSteps} />;
  }
  return (
    <Row gap={8} style={styles.verified}>
      <Icon source="round_check_fill" color="green-seafoam-type" />
      <Label weight="medium" color="green-seafoam-type">
        {t('wallet.user.verification')}
      </Label>
    </Row>
  );
}

function UserInfo({ firstname, lastname }: UserProfile) {
  const t = useTranslate();
  return (
    <Touchable onPress={() => navigationRef.navigate('WalletKycForm')} style={styles.user}>
      {!!firstname && !!lastname && (
        <View style={styles.initials}>
          <Heading color="brand-red">{writingInitials(firstname, lastname)}</Heading>
        </View>
      )}
      <View style={styles.grow}>
        <Body>{`${t('wallet.hello')},`}</Body>
        <Heading>{[firstname, lastname].filter(Boolean).join(' ')}</Heading>
      </View>
      <Icon source="alt_arrow_right_20" />
    </Touchable>
  );
}

const writingInitials = (firstName: string, lastName: string) =>
  [firstName, lastName].map((name) => [...name][0]?.toUpperCase()).join('');

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, ...frame, padding: 16 },
  initials: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors['red-firetruck'],
  },
  grow: { flex: 1 },
  verified: {
    ...frame,
    borderColor: colors['green-seafoam-dark'],
    padding: 12,
    backgroundColor: colors['green-seafoam-light'],
  },
  note: { gap: 8, paddingVertical: 12 },
  logo: { width: 120, height: 32 },
});
