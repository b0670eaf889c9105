import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Input, type InputProps } from '#/ui/Input/Input';
import { colors } from '#/ui/theme/colors';
import { FontNamesEnum } from '#/ui/theme/typography';

type SearchInputProps = Pick<InputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur'>;

/** The field for a search in the menu, ready for typing as soon as it shows. */
export function SearchInput(properties: SearchInputProps) {
  const translate = useTranslate();
  return (
    <Input
      {...properties}
      autoFocus
      keepsClearIcon
      placeholder={translate('restaurantDetail.searchInMenu')}
      accessibilityLabel={translate('restaurantDetail.searchInMenu')}
      returnKeyType="search"
      viewStyle={styles.fill}
      containerStyle={styles.pill}
      style={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  pill: {
    height: 34,
    borderWidth: 0,
    borderRadius: 32,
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
