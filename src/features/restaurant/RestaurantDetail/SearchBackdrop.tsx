/*
 * Lays a coloured, half-transparent touchable over its whole parent and calls back when it is
 * pressed. Having no text of its own, it carries a translated label for screen readers.
 */
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { type ColorName, colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface SearchBackdropProps {
  color?: ColorName;
  /**
   * Serves as both the resting and the pressed opacity, so a touch doesn't change the layer's
   * shade.
   */
  opacity?: number;
  onPress: () => void;
}

/** Dims what lies beneath a search that has not begun yet. */
export function SearchBackdrop({
  color = 'BW-black',
  opacity = 0.5,
  onPress,
}: SearchBackdropProps) {
  const translate = useTranslate();
  return (
    <Touchable
      activeOpacity={opacity}
      accessibilityLabel={translate('common.close')}
      onPress={onPress}
      style={[styles.backdrop, { backgroundColor: colors[color], opacity }]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill } });
