import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

export const SettingsTypeEnum = {
  email: 'email',
  sms: 'sms',
  notification: 'notification',
  reward_center: 'reward_center',
} as const;
export type SettingsTypeEnum = (typeof SettingsTypeEnum)[keyof typeof SettingsTypeEnum];

const looks: Record<SettingsTypeEnum, { icon: IconName; title: TextKey }> = {
  email: { icon: 'letter', title: 'settings.opportunities.email' },
  sms: { icon: 'chat_line', title: 'settings.opportunities.sms' },
  notification: { icon: 'notification', title: 'settings.opportunities.notification' },
  reward_center: { icon: 'game_pad', title: 'settings.interface.rewardCenter' },
};

interface SettingsToggleSwitchProps {
  type: SettingsTypeEnum;
  checked?: boolean;
  disabled?: boolean;
  onToggle: (type: SettingsTypeEnum) => void;
}

/** The switch moves when the back end has taken the change, not with the press. */
export function SettingsToggleSwitch({
  type,
  checked = false,
  disabled = false,
  onToggle,
}: SettingsToggleSwitchProps) {
  const t = useTranslate();
  const { icon, title } = looks[type];
  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      <Icon source={icon} color={disabled ? 'BW-smoke' : 'brand-red'} />
      <CustomText
        typography="Subtitle1"
        weight="medium"
        color={disabled ? 'BW-smoke' : 'BW-jet'}
        style={styles.title}
      >
        {t(title)}
      </CustomText>
      <ToggleSwitch
        checked={checked}
        disable={disabled}
        activeSwitchColor="brand-red"
        accessibilityLabel={t(title)}
        onToggle={() => onToggle(type)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    ...frame,
    paddingHorizontal: 16,
    backgroundColor: colors['BW-white'],
  },
  disabled: { backgroundColor: colors['BW-lilia'] },
  title: { flex: 1 },
});
