import { StyleSheet } from 'react-native';

export const cartProgressBarStyles = StyleSheet.create({
  box: { width: '100%', borderWidth: 1, borderRadius: 8 },
  fill: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    padding: 8,
    paddingRight: 11,
  },
  label: { flexShrink: 1 },
});
