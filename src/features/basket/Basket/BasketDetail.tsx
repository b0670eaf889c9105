import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { CartItem } from '../data/cart';
import { ProductCard } from '../ProductCard/ProductCard';
import type { ExpectedQuantity } from '../useBasket';
import { groupProductOptions } from '../rules/groupProductOptions';
import { basketDetailStyles as styles } from './styles';

/** What can be done with a line. */
export interface LineHandlers {
  onPressLine: (line: CartItem) => void;
  onPlus: (line: CartItem) => void;
  onMinus: (line: CartItem) => void;
  onDelete: (line: CartItem) => void;
}

interface Props extends LineHandlers {
  lines: CartItem[];
  expected?: ExpectedQuantity;
  /** Opens the menu. Without a known restaurant there is none. */
  onAddMore?: () => void;
}

export function BasketDetail({ lines, expected, onAddMore, ...handlers }: Props) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <View style={styles.block}>
      <CustomText typography="Headline2" weight="bold" color="BW-jet" style={styles.title}>
        {translate('basket.detail.title')}
      </CustomText>
      {lines.map((line) => (
        <Line
          key={line.itemId}
          line={line}
          count={expected?.itemId === line.itemId ? expected.quantity : line.quantity}
          {...handlers}
        />
      ))}
      {onAddMore && (
        <CustomText
          typography="Subtitle1"
          weight="bold"
          color={themeColor}
          onPress={onAddMore}
          style={styles.addMore}
        >
          {translate('basket.detail.addProduct')}
        </CustomText>
      )}
    </View>
  );
}

const Line = ({
  line,
  count,
  onPressLine,
  onPlus,
  onMinus,
  onDelete,
}: LineHandlers & { line: CartItem; count: number }) => (
  <ProductCard
    type="horizontal"
    isSwipeable
    name={line.productName}
    count={count}
    price={line.amount}
    discountedPrice={line.discountedAmount}
    imageUrl={line.productImage}
    description={groupProductOptions(line.itemOptions)}
    onPress={() => onPressLine(line)}
    onPlus={() => onPlus(line)}
    onMinus={() => onMinus(line)}
    onDelete={() => onDelete(line)}
  />
);
