import { Icon } from '../Icon/Icon';
import { CustomText } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import type { HeaderParams } from './headerParams';
import type { HeaderStyles } from './styles';

interface SearchBoxProps extends HeaderParams {
  styles: HeaderStyles;
}

/** Looks like a search field and opens the screen that has one. */
export const SearchBox = ({ bottomSearchText, onPressBottomSearch, styles }: SearchBoxProps) => (
  <Touchable onPress={onPressBottomSearch} style={styles.searchBox}>
    <Icon source="search" color="BW-smoke" />
    <CustomText
      typography="Subtitle1"
      weight="medium"
      color="BW-smoke"
      numberOfLines={1}
      style={styles.searchBoxText}
    >
      {bottomSearchText}
    </CustomText>
  </Touchable>
);
