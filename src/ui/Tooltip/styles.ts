import { StyleSheet, type ViewStyle } from 'react-native';

import { colors } from '../theme/colors';

/** For what holds a tooltip: later elements would cover the bubble and take the presses on its close icon. */
export const aboveNeighbours: ViewStyle = { zIndex: 1 };

const color = colors['blue-ocean'];

export const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    gap: 8,
    width: 224,
    padding: 12,
    borderRadius: 12,
    backgroundColor: color,
  },
  arrow: {
    position: 'absolute',
    width: 20,
    height: 20,
    borderRadius: 3,
    backgroundColor: color,
    transform: [{ rotate: '45deg' }],
  },
  texts: { flex: 1, gap: 8 },
});
