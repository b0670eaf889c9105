import { StyleSheet } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { colors } from '#/ui/theme/colors';
import { shadow } from '#/ui/theme/shadow';
import { useTheme } from '#/ui/theme/ThemeProvider';

interface LocateButtonProps {
  /** The app may know where the phone is. */
  isPermitted?: boolean;
  onPress: () => void;
}

/** Leads a map to where the phone is. */
export function LocateButton({ isPermitted = false, onPress }: LocateButtonProps) {
  const { themeColor } = useTheme();
  return (
    <Icon
      source={isPermitted ? 'map_fill' : 'map_empty'}
      color={themeColor}
      onPress={onPress}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors['BW-white'],
    ...shadow,
  },
});
