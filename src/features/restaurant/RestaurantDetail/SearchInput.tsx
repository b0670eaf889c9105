/*
 * Wraps the app's general search field with a fixed look, placeholder and return key, and leaves
 * the text and focus to the caller.
 */
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { SearchInput as SearchField } from '#/ui/Header/SearchInput';
import type { InputProps } from '#/ui/Input/Input';

/**
 * Just these four props may be given. They are spread before the fixed ones, which would therefore
 * win over a prop of the same name.
 */
type SearchInputProps = Pick<InputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur'>;

/** The field for a search in the menu. */
export function SearchInput(properties: SearchInputProps) {
  const translate = useTranslate();
  return (
    <SearchField
      {...properties}
      keepsClearIcon
      closeIcon="clear"
      placeholder={translate('restaurantDetail.searchInMenu')}
      returnKeyType="search"
      viewStyle={styles.fill}
      containerStyle={styles.pill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, pill: { height: 34 } });
