/*
 * Draws a switch whose whole surface asks onToggle for the opposite of `checked`, and which moves
 * only when the owner passes the new value back. That value drives two animations side by side:
 * useThumb springs the thumb to its rest, and for the base kind OnOffGround fades the background.
 * The other kind has two icons over the thumb instead, and the one that the thumb lies under turns
 * white.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Icon } from '../Icon/Icon';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { Touchable } from '../Touchable/Touchable';
import { useStyles } from './styles';
import { thumbRest, type ToggleSwitchProps } from './toggleSwitchKinds';
import { useThumb } from './useThumb';

/** The two kinds that a press anywhere turns over. */
export function SmallSwitch({
  type = 'baseToggleSwitch',
  checked = false,
  disable = false,
  onToggle,
  activeSwitchColor,
  accessibilityLabel,
}: ToggleSwitchProps) {
  const styles = useStyles(type);
  // Width 0 will do, since both small kinds rest at fixed places: 1 or 15 for the base switch, 6
  // or 29 with icons.
  const { thumbStyle } = useThumb(thumbRest(type, checked, 0));
  const isBase = type === 'baseToggleSwitch';
  return (
    <Touchable
      disabled={disable}
      onPress={() => onToggle?.(!checked)}
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      style={[styles.container, isBase && disable && styles.disabled]}
    >
      {isBase && <OnOffGround checked={checked} color={activeSwitchColor} />}
      <Animated.View style={[styles.thumb, thumbStyle]} />
      {!isBase && (
        <View style={styles.iconStrip}>
          <Icon source="card_view" color={checked ? 'BW-smoke' : 'BW-white'} size={16} />
          <Icon source="list_view" color={checked ? 'BW-white' : 'BW-smoke'} size={16} />
        </View>
      )}
    </Touchable>
  );
}

/** The base switch's background, which changes colour with the thumb's move. */
function OnOffGround({ checked, color }: { checked: boolean; color?: ColorName }) {
  const { themeColor } = useTheme();
  const onColor = colors[color ?? themeColor];
  // Starts at 0 whatever `checked` is, so a switch mounted as on fades in from the off colour.
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(checked ? 1 : 0, { duration: 300, easing: Easing.inOut(Easing.ease) }));
  }, [progress, checked]);

  const style = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [colors['BW-disable'], onColor]),
  }));
  return <Animated.View style={[groundStyle, style]} />;
}

/**
 * Filling absolutely keeps it out of the layout, so it doesn't push the thumb aside.
 */
const groundStyle = { ...StyleSheet.absoluteFill, borderRadius: 20 };
