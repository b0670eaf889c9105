import { StyleSheet } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { usualPurpose } from '#/ui/Icon/usualPurpose';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable, type TouchableProps } from '#/ui/Touchable/Touchable';

interface RoundButtonProps extends Pick<
  TouchableProps,
  'accessibilityLabel' | 'hitSlop' | 'onPress'
> {
  source: IconName;
  /** For what is on or off. */
  isChecked?: boolean;
}

/** Floats over a picture. */
export function RoundButton({ source, isChecked, ...touchable }: RoundButtonProps) {
  const { themeColor } = useTheme();
  return (
    <Touchable
      accessibilityLabel={usualPurpose(source)}
      accessibilityRole={isChecked === undefined ? 'button' : 'checkbox'}
      aria-checked={isChecked}
      {...touchable}
      style={styles.button}
    >
      <Icon source={source} color={themeColor} size={20} />
    </Touchable>
  );
}

/** For a button whose neighbourhood is pressed for other reasons. */
export const closeBy = { top: 2, right: 2, bottom: 2, left: 2 };

const styles = StyleSheet.create({
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors['BW-white'],
  },
});
