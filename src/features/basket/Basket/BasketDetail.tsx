import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { CartItem } from '../data/cart';
import { ProductCard } from '../ProductCard/ProductCard';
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
  /** Opens the menu. Without a known restaurant there is none. */
  onAddMore?: () => void;
}

export function BasketDetail({ lines, onAddMore, ...handlers }: Props) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <View style={styles.block}>
      <CustomText typography="Headline2" weight="bold" color="BW-jet" style={styles.title}>
        {translate('basket.detail.title')}
      </CustomText>
      {lines.map((line) => (
        <Line key={line.itemId} line={line} {...handlers} />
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
  onPressLine,
  onPlus,
  onMinus,
  onDelete,
}: LineHandlers & { line: CartItem }) => (
  <ProductCard
    type="horizontal"
    isSwipeable
    name={line.productName}
    count={line.quantity}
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
