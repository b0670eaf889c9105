import { View } from 'react-native';

import { Row } from '../Row/Row';
import type { ColorName } from '../theme/colors';
import { Actions } from './Actions';
import type { HeaderParams } from './headerParams';
import { SearchBox } from './SearchBox';
import type { HeaderStyles } from './styles';

interface BottomProps extends HeaderParams {
  iconColor: ColorName;
  styles: HeaderStyles;
}

/** The header's second row, for screens that have something for it. */
export function Bottom({ iconColor, styles, ...header }: BottomProps) {
  const { bottomLeftActions, bottomMiddle, bottomRightActions, isBottomSearch } = header;
  if (!bottomLeftActions && !bottomRightActions && !isBottomSearch && !bottomMiddle) return null;
  return (
    <Row gap={12} style={styles.bottom}>
      <Actions actions={bottomLeftActions} defaultColor={iconColor} />
      <View style={styles.bottomMiddle}>
        {isBottomSearch && <SearchBox {...header} styles={styles} />}
        {bottomMiddle}
      </View>
      <Actions actions={bottomRightActions} defaultColor={iconColor} />
    </Row>
  );
}
