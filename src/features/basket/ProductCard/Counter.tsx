import { type StyleProp, View, type ViewStyle } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { LiveText } from '#/ui/Text/LiveText';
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
  /** Whose number it is: there are many of them on a page. */
  name?: string;
  style?: StyleProp<ViewStyle>;
}

/** How many are in the basket, between a button for one less and one for one more. */
export function Counter({
  count,
  name,
  onPlus,
  onMinus,
  renderPlusButton = true,
  renderMinusButton = true,
  style,
}: Props) {
  const { themeColor } = useTheme();
  const takeOne = useMinusPress(count, onMinus);
  const translate = useTranslate();
  const isLastOne = count === 1;
  const labelOf = (purpose: TextKey) => [translate(purpose), name].filter(Boolean).join(', ');
  return (
    <View style={[styles.counter, style]}>
      {renderMinusButton && count >= 1 && (
        <Icon
          source={isLastOne ? 'bin' : 'minus_filled'}
          color={isLastOne ? 'BW-white' : themeColor}
          size={isLastOne ? 14 : 24}
          onPress={takeOne}
          accessibilityLabel={labelOf(isLastOne ? 'common.delete' : 'blindLook.decrease')}
          hitSlop={nearNeighbours}
          containerStyle={
            isLastOne && [styles.filledCircle, { backgroundColor: colors[themeColor] }]
          }
        />
      )}
      {count > 0 && (
        <LiveText typography="Subtitle1" weight="bold" color="BW-jet" style={styles.count}>
          {count}
        </LiveText>
      )}
      {renderPlusButton && (
        <Icon
          source="plus_filled"
          color={themeColor}
          size={24}
          onPress={() => onPlus?.()}
          accessibilityLabel={labelOf('blindLook.increase')}
          hitSlop={nearNeighbours}
        />
      )}
    </View>
  );
}

/** The two buttons stand close: their areas meet in the middle of the count. */
const nearNeighbours = { top: 10, bottom: 10, left: 12, right: 12 };
