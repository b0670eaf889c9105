import { type StyleProp, View, type ViewStyle } from 'react-native';

import { linePrice } from '#/services/format/money';
import { OldPrice } from '#/ui/Text/OldPrice';
import { Label } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { ProductCardProps } from './productCardProps';
import { commonStyles } from './styles';

interface Props extends Pick<ProductCardProps, 'price' | 'discountedPrice' | 'currency'> {
  style?: StyleProp<ViewStyle>;
}

/** What is to be paid, and beside it what a discount has struck through. */
export function Prices({ price = 0, discountedPrice, currency = 'TL', style }: Props) {
  const { themeColor } = useTheme();
  const isDiscounted = Boolean(discountedPrice && discountedPrice > 0);
  const paid = isDiscounted ? (discountedPrice ?? 0) : price;
  if (paid <= 0) return null;
  return (
    <View style={[commonStyles.prices, style]}>
      <Label color={themeColor}>{linePrice(paid, currency)}</Label>
      {isDiscounted && price !== paid && <OldPrice>{linePrice(price, currency)}</OldPrice>}
    </View>
  );
}
