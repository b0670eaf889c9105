import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { Body, Caption, CustomText, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { SettingsToggleSwitch, type SettingsTypeEnum } from './SettingsToggleSwitch';
import { useGetAppVersion } from './useGetAppVersion';

interface SettingsViewProps {
  userProfile?: UserProfile;
  /** Stands below the switch for e-mails. */
  emailNotice: ReactNode;
  showRewardCenter: boolean;
  showDeleteAccount: boolean;
  onToggle: (type: SettingsTypeEnum) => void;
  onPressPolicyCommercial: () => void;
  onPressDeleteAccount: () => void;
}

export function SettingsView({
  userProfile,
  emailNotice,
  showRewardCenter,
  showDeleteAccount,
  onToggle,
  onPressPolicyCommercial,
  onPressDeleteAccount,
}: SettingsViewProps) {
  const t = useTranslate();
  const version = useGetAppVersion();

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Section title={t('settings.opportunities.title')}>
        <SettingsToggleSwitch
          type="email"
          checked={userProfile?.isEmailPermitted}
          disabled={!userProfile?.isEmailVerified}
          onToggle={onToggle}
        />
        {emailNotice}
        <SettingsToggleSwitch
          type="sms"
          checked={userProfile?.isSmsPermitted}
          onToggle={onToggle}
        />
        <SettingsToggleSwitch
          type="notification"
          checked={userProfile?.isPushNotificationPermitted}
          onToggle={onToggle}
        />
        <Caption>{t('settings.opportunities.bottomDescription')}</Caption>
      </Section>
      {showRewardCenter && (
        <Section title={t('settings.interface.title')}>
          <SettingsToggleSwitch type="reward_center" onToggle={onToggle} />
        </Section>
      )}
      <Section title={t('settings.information.title')}>
        <Caption>
          {t('settings.information.secondDescription1')}
          <CustomText
            color="brand-red"
            weight="bold"
            accessibilityRole="link"
            onPress={onPressPolicyCommercial}
          >
            {t('settings.information.secondDescription2')}
          </CustomText>
        </Caption>
        <Caption>{`v${version}`}</Caption>
      </Section>
      {showDeleteAccount && (
        <Body
          decoration="underline"
          textAlign="center"
          accessibilityRole="link"
          onPress={onPressDeleteAccount}
        >
          {t('settings.deleteAccount')}
        </Body>
      )}
    </ScrollView>
  );
}

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Heading role="heading">{title}</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 24, padding: 16 },
  section: { gap: 12 },
});
