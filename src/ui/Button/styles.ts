import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 24 },
});
