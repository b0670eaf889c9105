import { StyleSheet, View } from 'react-native';

import { colors } from '#/ui/theme/colors';

export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: 16, backgroundColor: colors['BW-lilia'] },
});
