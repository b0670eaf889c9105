import {
  type AccessibilityRole,
  type Insets,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { type ColorName, colors } from '../theme/colors';
import { Touchable } from '../Touchable/Touchable';
import { type IconName, icons } from './icons';
import { Pictogram } from './Pictogram';
import type { IconSize } from './Pictogram.types';
import { usualPurpose } from './usualPurpose';

export interface IconProps {
  source: IconName;
  /** Tints the whole picture. Without it the picture keeps its own colours. */
  color?: ColorName;
  /** A number is the side of a square. Without it the picture has its file's own size. */
  size?: number | StyleProp<IconSize>;
  onPress?: () => void;
  hitSlop?: Insets;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  testID?: string;
}

/** One of the app's pictograms. It takes presses only when it has something to do with them. */
export function Icon({
  source,
  color,
  size,
  onPress,
  hitSlop,
  containerStyle,
  accessibilityLabel,
  accessibilityRole,
  testID,
}: IconProps) {
  const picture = (
    <Pictogram
      picture={icons[source]}
      color={color && colors[color]}
      size={typeof size === 'number' ? { width: size, height: size } : size}
      testID={testID}
    />
  );

  if (!onPress) {
    // Long lists hold many of these.
    if (!containerStyle && accessibilityLabel === undefined) return picture;
    return (
      <View
        accessible={accessibilityLabel !== undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={accessibilityRole}
        style={containerStyle}
      >
        {picture}
      </View>
    );
  }
  return (
    <Touchable
      onPress={() => onPress()}
      meaning={source === 'alt_arrow_left' ? 'back' : undefined}
      // Its neighbours in headers and sheets stand close.
      hitSlop={source === 'alt_arrow_left' ? backArrowArea : hitSlop}
      accessibilityLabel={accessibilityLabel ?? usualPurpose(source)}
      accessibilityRole={accessibilityRole}
      style={containerStyle}
    >
      {picture}
    </Touchable>
  );
}

const backArrowArea = { top: 6, right: 6, bottom: 6, left: 6 };
