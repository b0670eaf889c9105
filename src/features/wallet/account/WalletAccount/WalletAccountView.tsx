import { ScrollView, StyleSheet, View } from 'react-native';

import { MenuItem } from '#/ui/MenuItem/MenuItem';
import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Illustration } from '#/ui/Icon/Illustration';
import { Body, Caption, CustomText, Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { KYCStatus } from '../../data/walletEnums';
import { UnverifiedAccount } from './UnverifiedAccount';

interface WalletAccountViewProps {
  firstName?: string;
  lastName?: string;
  /** Unknown where the wallet list could not be had. */
  kycLevel?: KYCStatus;
  isWalletsInfoPending: boolean;
  menuItemList: { title: string; iconName: string; onPress: () => void }[];
  onPressUser: () => void;
  onPressVerify: () => void;
}

export function WalletAccountView({
  firstName,
  lastName,
  kycLevel,
  isWalletsInfoPending,
  menuItemList,
  onPressUser,
  onPressVerify,
}: WalletAccountViewProps) {
  const t = useTranslate();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {!isWalletsInfoPending && (
        <>
          <UserInfo firstName={firstName} lastName={lastName} onPress={onPressUser} />
          <Verification kycLevel={kycLevel} onPress={onPressVerify} />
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
function Verification({ kycLevel, onPress }: { kycLevel?: KYCStatus; onPress: () => void }) {
  const t = useTranslate();
  if (kycLevel === undefined || !(kycLevel in KYCStatus)) return null;
  if (kycLevel < KYCStatus.FundedAccount) {
    return <UnverifiedAccount level={kycLevel / 10} onPress={onPress} />;
  }
  return (
    <View style={styles.verified}>
      <Icon source="round_check_fill" color="green-seafoam-type" />
      <CustomText typography="Subtitle1" weight="medium" color="green-seafoam-type">
        {t('wallet.user.verification')}
      </CustomText>
    </View>
  );
}

interface UserInfoProps {
  firstName?: string;
  lastName?: string;
  onPress: () => void;
}

function UserInfo({ firstName, lastName, onPress }: UserInfoProps) {
  const t = useTranslate();
  return (
    <Touchable onPress={onPress} style={styles.user}>
      {!!firstName && !!lastName && (
        <View style={styles.initials}>
          <CustomText typography="Headline2" weight="bold" color="brand-red">
            {writingInitials(firstName, lastName)}
          </CustomText>
        </View>
      )}
      <View style={styles.grow}>
        <Body>{`${t('wallet.hello')},`}</Body>
        <Heading>{[firstName, lastName].filter(Boolean).join(' ')}</Heading>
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
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['BW-lilia'],
    padding: 16,
  },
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
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['green-seafoam-dark'],
    padding: 12,
    backgroundColor: colors['green-seafoam-light'],
  },
  note: { gap: 8, paddingVertical: 12 },
  logo: { width: 120, height: 32 },
});
