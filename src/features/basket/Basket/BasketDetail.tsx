import { memo } from 'react';
import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Heading, Label } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import type { CartItem } from '../data/cart';
import { useShownQuantity } from '../data/wantedQuantity';
import { Counter } from '../ProductCard/Counter';
import { ProductCard } from '../ProductCard/ProductCard';
import { horizontalStyles } from '../ProductCard/styles';
import { groupProductOptions } from '../rules/groupProductOptions';
import { basketDetailStyles as styles } from './styles';

/** What people do with a line: "minus" at the counter, "delete" with a swipe. */
export type LineAction = 'open' | 'plus' | 'minus' | 'delete';

interface LineProps {
  salesChannelId: string;
  onLine: (action: LineAction, line: CartItem) => void;
}

interface Props extends LineProps {
  lines: CartItem[];
  /** Opens the menu. Without a known restaurant there is none. */
  onAddMore?: () => void;
}

export function BasketDetail({ lines, salesChannelId, onLine, onAddMore }: Props) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const doWithLine = useSameFunction(onLine);
  return (
    <View style={styles.block}>
      <Heading style={styles.title}>{translate('basket.detail.title')}</Heading>
      {lines.map((line) => (
        <Line key={line.itemId} line={line} salesChannelId={salesChannelId} onLine={doWithLine} />
      ))}
      {onAddMore && (
        <Label color={themeColor} onPress={onAddMore} style={styles.addMore}>
          {translate('basket.detail.addProduct')}
        </Label>
      )}
    </View>
  );
}

/** It draws again only when it has changed itself: what swipes takes long to draw. */
const Line = memo(function Line({ line, salesChannelId, onLine }: LineProps & { line: CartItem }) {
  return (
    <ProductCard
      type="horizontal"
      isSwipeable
      name={line.productName}
      count={line.quantity}
      counter={<LineCounter line={line} salesChannelId={salesChannelId} onLine={onLine} />}
      price={line.amount}
      discountedPrice={line.discountedAmount}
      imageUrl={line.productImage}
      description={groupProductOptions(line.itemOptions)}
      onPress={() => onLine('open', line)}
      onDelete={() => onLine('delete', line)}
    />
  );
});

/** All that a press on its buttons draws again at once. */
const LineCounter = ({ line, salesChannelId, onLine }: LineProps & { line: CartItem }) => (
  <Counter
    name={line.productName}
    count={useShownQuantity(salesChannelId, line)}
    onPlus={() => onLine('plus', line)}
    onMinus={() => onLine('minus', line)}
    style={horizontalStyles.counter}
  />
);
