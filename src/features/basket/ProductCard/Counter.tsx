import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { useMinusPress } from '#/ui/Touchable/useMinusPress';

import type { ProductCardProps } from './productCardProps';
import { commonStyles as styles } from './styles';

interface Props extends Pick<
  ProductCardProps,
  'onPlus' | 'onMinus' | 'renderPlusButton' | 'renderMinusButton'
> {
  count: number;
  style?: StyleProp<ViewStyle>;
}

/** How many are in the basket, between a button for one less and one for one more. */
export function Counter({
  count,
  onPlus,
  onMinus,
  renderPlusButton = true,
  renderMinusButton = true,
  style,
}: Props) {
  const { themeColor } = useTheme();
  const takeOne = useMinusPress(count, onMinus);
  const isLastOne = count === 1;
  return (
    <View style={[styles.counter, style]}>
      {renderMinusButton && count >= 1 && (
        <Icon
          source={isLastOne ? 'bin' : 'minus_filled'}
          color={isLastOne ? 'BW-white' : themeColor}
          size={isLastOne ? styles.smallIcon : styles.counterIcon}
          onPress={takeOne}
          hitSlop={nearNeighbours}
          containerStyle={
            isLastOne && [styles.filledCircle, { backgroundColor: colors[themeColor] }]
          }
        />
      )}
      {count > 0 && (
        <CustomText typography="Subtitle1" weight="bold" color="BW-jet" style={styles.count}>
          {count}
        </CustomText>
      )}
      {renderPlusButton && (
        <Icon
          source="plus_filled"
          color={themeColor}
          size={styles.counterIcon}
          onPress={() => onPlus?.()}
          hitSlop={nearNeighbours}
        />
      )}
    </View>
  );
}

/** The two buttons stand close: their areas meet in the middle of the count. */
const nearNeighbours = { top: 10, bottom: 10, left: 12, right: 12 };
