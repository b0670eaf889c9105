import { View } from 'react-native';

import type { ColorName } from '../theme/colors';
import { Actions } from './Actions';
import type { HeaderParams } from './headerParams';
import { SearchBox } from './SearchBox';
import type { HeaderStyles } from './styles';

interface BottomProps extends Pick<
  HeaderParams,
  | 'bottomLeftActions'
  | 'bottomMiddle'
  | 'bottomRightActions'
  | 'bottomSearchText'
  | 'isBottomSearch'
  | 'onPressBottomSearch'
> {
  iconColor: ColorName;
  styles: HeaderStyles;
}

/** The header's second row, for screens that have something for it. */
export function Bottom({
  bottomLeftActions,
  bottomMiddle,
  bottomRightActions,
  bottomSearchText,
  isBottomSearch,
  onPressBottomSearch,
  iconColor,
  styles,
}: BottomProps) {
  if (!bottomLeftActions && !bottomRightActions && !isBottomSearch && !bottomMiddle) return null;
  return (
    <View style={styles.bottom}>
      <Actions actions={bottomLeftActions} defaultColor={iconColor} styles={styles} />
      <View style={styles.bottomMiddle}>
        {isBottomSearch && (
          <SearchBox
            bottomSearchText={bottomSearchText}
            onPressBottomSearch={onPressBottomSearch}
            styles={styles}
          />
        )}
        {bottomMiddle}
      </View>
      <Actions actions={bottomRightActions} defaultColor={iconColor} styles={styles} />
    </View>
  );
}
