import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import { walletVerificationStepClickEvent } from '../identityEvents';

interface StepProps {
  title?: string;
  info?: string;
  onPress?: () => void;
  /** Another step has to be done before it. */
  disabled?: boolean;
  isVerified?: boolean;
}

/** One of the things to do, done or still open. */
export const Step = ({ title, info, onPress, disabled = false, isVerified = false }: StepProps) => (
  <Touchable
    disabled={disabled || isVerified}
    onPress={() => {
      walletVerificationStepClickEvent(title ?? '');
      onPress?.();
    }}
    style={[styles.row, disabled && styles.disabled]}
  >
    {isVerified ? (
      <Icon source="round_check_fill" color="green-5star" />
    ) : (
      <View style={styles.circle} />
    )}
    <View style={styles.texts}>
      <Label>{title}</Label>
      <Caption>{info}</Caption>
    </View>
    {!isVerified && <Icon source="alt_arrow_right" />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    ...frame,
    padding: 16,
    backgroundColor: colors['BW-white'],
  },
  disabled: { opacity: 0.5 },
  circle: {
    width: 24,
    height: 24,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors['BW-smoke'],
  },
  texts: { flex: 1, gap: 2 },
});
