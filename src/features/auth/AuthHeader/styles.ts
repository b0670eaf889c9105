import { StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

export const styles = StyleSheet.create({
  header: { backgroundColor: colors['brand-red'] },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
  side: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 6, alignItems: 'center' },
});
