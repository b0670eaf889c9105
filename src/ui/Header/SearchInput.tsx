import { StyleSheet } from 'react-native';

import { Input } from '../Input/Input';
import { colors } from '../theme/colors';
import { FontNamesEnum } from '../theme/typography';

interface SearchInputProps {
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
  onFocus?: () => void;
}

/** A search field in the bar, ready for typing as soon as it shows. */
export const SearchInput = (props: SearchInputProps) => (
  <Input
    {...props}
    autoFocus
    accessibilityLabel={props.placeholder}
    closeIcon="close_chips"
    viewStyle={styles.fill}
    containerStyle={styles.pill}
    style={styles.text}
  />
);

const styles = StyleSheet.create({
  fill: { alignSelf: 'stretch' },
  pill: {
    height: 32,
    borderWidth: 0,
    borderRadius: 16,
    paddingVertical: 0,
    backgroundColor: colors['BW-pearl'],
  },
  text: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: 14,
    fontFamily: FontNamesEnum.regular,
    color: colors['BW-jet'],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
