import { StyleSheet } from 'react-native';

import { colors } from '../theme/colors';
import type { ButtonGrid } from './popupOptions';

export const answerStyles = (buttonGrid: ButtonGrid) => ({
  buttons: buttonGrid === 'horizontal' ? styles.row : styles.column,
  button: buttonGrid === 'horizontal' && styles.share,
  // Half a card is too narrow for the usual space beside a label.
  label: buttonGrid === 'horizontal' && styles.narrowLabel,
});

export const styles = StyleSheet.create({
  window: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors['BW-coalgray80'],
  },
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 408,
    alignSelf: 'center',
    marginVertical: 48,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
  },
  cardContent: { paddingBottom: 24 },
  content: { gap: 24, padding: 24 },
  icon: { alignItems: 'center' },
  texts: { gap: 8 },
  answers: { paddingHorizontal: 24 },
  column: { gap: 12 },
  // From the right: the first button lies under the thumb.
  row: { flexDirection: 'row-reverse', gap: 12 },
  share: { flex: 1 },
  narrowLabel: { marginHorizontal: 8 },
});
