import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { shadow } from '#/ui/theme/shadow';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** The pin that stays in the middle while the map moves beneath. Its tip shows the place. */
export function CustomMarker({ tooltipText }: { tooltipText?: string }) {
  const { themeColor } = useTheme();
  return (
    <View style={styles.overlay}>
      <View style={styles.pin}>
        {tooltipText ? (
          <View style={styles.tooltip}>
            <CustomText typography="Subtitle1" weight="medium" color="BW-jet" textAlign="center">
              {tooltipText}
            </CustomText>
          </View>
        ) : null}
        <Icon source="markerIcon" color={themeColor} />
      </View>
    </View>
  );
}

/** The pin's height: its middle lies half of it above the place. */
const PIN = 36;

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: -PIN,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pin: { width: '100%', height: PIN, alignItems: 'center' },
  tooltip: {
    position: 'absolute',
    bottom: PIN + 8,
    maxWidth: '80%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
    ...shadow,
  },
});
