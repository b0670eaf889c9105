/*
 * Draws one basket line with its name, its options and what it costs. A discounted price takes the
 * main place, and the former price is added when the two differ.
 */
import { StyleSheet, View } from 'react-native';

import { formatAndAddCurrency } from '#/services/format/money';
import { OldPrice } from '#/ui/Text/OldPrice';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

interface BasketProductProps {
  title: string;
  description: string;
  price?: number;
  /**
   * Zero or nothing means no discount. With a price of 100, a discount price of 80 shows both,
   * while 100 or 0 shows just 100.
   */
  discountPrice?: number;
  /**
   * Without it the line can't be pressed and doesn't dim when touched.
   */
  onPress?: () => void;
}

/** A line of the basket, in short. */
export function BasketProduct({
  title,
  description,
  price,
  discountPrice = 0,
  onPress,
}: BasketProductProps) {
  const { themeColor } = useTheme();
  return (
    <Touchable
      activeOpacity={onPress ? 0.5 : 1}
      disabled={!onPress}
      hitSlop={0}
      onPress={onPress}
      style={styles.line}
    >
      <View style={styles.texts}>
        <Label numberOfLines={1}>{title}</Label>
        <Caption numberOfLines={2} style={styles.description}>
          {description}
        </Caption>
      </View>
      <View style={styles.prices}>
        <Label color={themeColor}>
          {formatAndAddCurrency(discountPrice > 0 ? discountPrice : price, '₺')}
        </Label>
        {discountPrice > 0 && discountPrice !== price && (
          <OldPrice>{formatAndAddCurrency(price, '₺')}</OldPrice>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The basket sheet computes its snap points from this, so the line has a fixed height and its
 * texts are cut to one and two rows to fit.
 */
export const LINE_HEIGHT = 80;

const styles = StyleSheet.create({
  line: {
    height: LINE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  texts: { flex: 1, gap: 4 },
  description: { minHeight: 32 },
  prices: { alignItems: 'flex-end', gap: 4 },
});
