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

/** What can be done with a line. */
export interface LineHandlers {
  onPressLine: (line: CartItem) => void;
  onPlus: (line: CartItem) => void;
  onMinus: (line: CartItem) => void;
  onDelete: (line: CartItem) => void;
}

interface Props extends LineHandlers {
  lines: CartItem[];
  channel: string;
  /** Opens the menu. Without a known restaurant there is none. */
  onAddMore?: () => void;
}

export function BasketDetail({ lines, channel, onAddMore, ...handlers }: Props) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const onPressLine = useSameFunction(handlers.onPressLine);
  const onPlus = useSameFunction(handlers.onPlus);
  const onMinus = useSameFunction(handlers.onMinus);
  const onDelete = useSameFunction(handlers.onDelete);
  return (
    <View style={styles.block}>
      <Heading style={styles.title}>{translate('basket.detail.title')}</Heading>
      {lines.map((line) => (
        <Line
          key={line.itemId}
          line={line}
          channel={channel}
          onPressLine={onPressLine}
          onPlus={onPlus}
          onMinus={onMinus}
          onDelete={onDelete}
        />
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
const Line = memo(function Line({
  line,
  channel,
  onPressLine,
  onPlus,
  onMinus,
  onDelete,
}: LineHandlers & { line: CartItem; channel: string }) {
  return (
    <ProductCard
      type="horizontal"
      isSwipeable
      name={line.productName}
      count={line.quantity}
      counter={<LineCounter line={line} channel={channel} onPlus={onPlus} onMinus={onMinus} />}
      price={line.amount}
      discountedPrice={line.discountedAmount}
      imageUrl={line.productImage}
      description={groupProductOptions(line.itemOptions)}
      onPress={() => onPressLine(line)}
      onDelete={() => onDelete(line)}
    />
  );
});

type CounterProps = Pick<LineHandlers, 'onPlus' | 'onMinus'> & { line: CartItem; channel: string };

/** All that a press on its buttons draws again at once. */
const LineCounter = ({ line, channel, onPlus, onMinus }: CounterProps) => (
  <Counter
    name={line.productName}
    count={useShownQuantity(channel, line)}
    onPlus={() => onPlus(line)}
    onMinus={() => onMinus(line)}
    style={horizontalStyles.counter}
  />
);
