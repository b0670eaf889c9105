import { StyleSheet } from 'react-native';

import { Input, type InputProps } from '../Input/Input';
import { colors } from '../theme/colors';

/** A search field in a bar, ready for typing as soon as it shows. */
export const SearchInput = ({ containerStyle, ...field }: InputProps) => (
  <Input
    autoFocus
    accessibilityLabel={field.placeholder}
    closeIcon="close_chips"
    viewStyle={styles.fill}
    {...field}
    containerStyle={[styles.pill, containerStyle]}
    textStyle={{ fontSize: 14, color: colors['BW-jet'] }}
  />
);

const styles = StyleSheet.create({
  fill: { alignSelf: 'stretch' },
  pill: {
    height: 32,
    borderWidth: 0,
    borderRadius: 32,
    paddingVertical: 0,
    backgroundColor: colors['BW-pearl'],
  },
});
