import { StyleSheet, View } from 'react-native';

import { CustomText } from '../Text/Text';
import type { ColorName } from '../theme/colors';

interface HelperTextProps {
  helpText?: string;
  value?: string;
  /** Enables the counter. */
  maxLength?: number;
  showMaxLength?: boolean;
  helpTextColor: ColorName;
}

/** The line under a field: a hint or what is wrong at the left, how much was typed at the right. */
export function HelperText({
  helpText,
  value = '',
  maxLength,
  showMaxLength = true,
  helpTextColor,
}: HelperTextProps) {
  if (!helpText && !maxLength) return null;
  return (
    <View style={[styles.line, !helpText && styles.counterAlone]}>
      {!!helpText && (
        <CustomText
          typography="Caption1"
          color={helpTextColor}
          style={styles.helpText}
          aria-live="polite"
        >
          {helpText}
        </CustomText>
      )}
      {!!maxLength && showMaxLength && (
        <CustomText typography="Caption1" color={helpTextColor}>
          {`${value.length}/${maxLength}`}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 3,
    paddingHorizontal: 16,
  },
  counterAlone: { justifyContent: 'flex-end' },
  helpText: { flexShrink: 1 },
});
