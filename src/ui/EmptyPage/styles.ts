import { StyleSheet } from 'react-native';

import { colors } from '../theme/colors';

export const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors['BW-white'] },
  // Keeps the texts clear of the button where the page is no higher than they are.
  aboveButton: { paddingBottom: 90 },
  backdrop: {
    width: 118,
    height: 118,
    marginVertical: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { gap: 8, paddingHorizontal: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  title: { flexShrink: 1 },
  // Where pages with content have theirs.
  button: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
