import { View } from 'react-native';

import { Touchable } from '#/ui/Touchable/Touchable';

import { Counter } from './Counter';
import { Description } from './Description';
import { Name } from './Name';
import { Prices } from './Prices';
import { ProductImage } from './ProductImage';
import type { ProductCardProps } from './productCardProps';
import { horizontalStyles as styles } from './styles';

export const ProductCardHorizontal = ({
  name,
  quantity,
  description,
  imageUrl,
  hideImage,
  disabled,
  badges,
  price,
  discountedPrice,
  currency,
  count = 0,
  counter,
  onPress,
  isLast,
  ...buttons
}: ProductCardProps) => (
  <View style={[styles.card, !isLast && styles.separator]}>
    <Touchable
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'none'}
      onPress={onPress}
      style={styles.row}
    >
      {!hideImage && (
        <View style={styles.imageColumn}>
          <ProductImage
            imageUrl={imageUrl}
            disabled={disabled}
            badges={badges}
            style={styles.image}
          />
        </View>
      )}
      <View style={styles.content}>
        <Name name={name} quantity={quantity} />
        <Description description={description} />
        <Prices
          price={price}
          discountedPrice={discountedPrice}
          currency={currency}
          style={count > 0 && styles.besideCounter}
        />
      </View>
    </Touchable>
    {/* Beside what opens the product, not in it: screen readers reach no button inside another. */}
    {counter ??
      (count !== 0 && <Counter {...buttons} name={name} count={count} style={styles.counter} />)}
  </View>
);
