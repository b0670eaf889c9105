import { StyleSheet } from 'react-native';

import { Icon } from '../Icon/Icon';
import { Row } from '../Row/Row';
import { CustomText } from '../Text/Text';
import { lazyPart } from '../Screen/lazyPart';
import type { ColorName } from '../theme/colors';
import type { HeaderParams } from './headerParams';

const SearchInput = lazyPart(() => import('./SearchInput'), 'SearchInput');

interface MiddleProps extends HeaderParams {
  textColor: ColorName;
  onBlur?: () => void;
  onFocus?: () => void;
}

/** What the header is about: a search field, else the logo, else the title. */
export function Middle({
  isLogo,
  title,
  middleIcon,
  isSearchInput,
  searchInputText,
  searchInputPlaceholder,
  textColor,
  onSearch,
  onBlur,
  onFocus,
}: MiddleProps) {
  if (isSearchInput) {
    return (
      <SearchInput
        value={searchInputText}
        placeholder={searchInputPlaceholder}
        onChangeText={onSearch}
        onBlur={onBlur}
        onFocus={onFocus}
      />
    );
  }
  if (isLogo) return <Icon source="logo" />;
  if (!title) return null;
  return (
    <Row gap={10}>
      {middleIcon && <Icon {...middleIcon} />}
      <CustomText
        typography="Subtitle1"
        weight="bold"
        color={textColor}
        textAlign="center"
        numberOfLines={3}
        accessibilityRole="header"
        style={styles.text}
      >
        {title}
      </CustomText>
    </Row>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
});
