import { View } from 'react-native';

import { Touchable } from '#/ui/Touchable/Touchable';

import { Counter } from './Counter';
import { Name } from './Name';
import { Prices } from './Prices';
import { ProductImage } from './ProductImage';
import type { ProductCardProps } from './productCardProps';
import { carouselStyles as styles } from './styles';

export const ProductCardCarousel = ({
  name,
  imageUrl,
  hideImage,
  disabled,
  badges,
  price,
  discountedPrice,
  currency,
  count,
  onPress,
  onPlus,
  onMinus,
  renderPlusButton,
  renderMinusButton,
}: ProductCardProps) => (
  <View style={styles.card}>
    <Touchable
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'none'}
      onPress={onPress}
    >
      {!hideImage && (
        <ProductImage
          imageUrl={imageUrl}
          disabled={disabled}
          badges={badges}
          style={styles.image}
        />
      )}
      <View style={[styles.name, count !== undefined && styles[count > 0 ? 'wide' : 'narrow']]}>
        <Name name={name} />
      </View>
      <Prices
        price={price}
        discountedPrice={discountedPrice}
        currency={currency}
        style={styles.prices}
      />
    </Touchable>
    {count !== undefined && (
      <Counter
        name={name}
        count={count}
        onPlus={onPlus}
        onMinus={onMinus}
        renderPlusButton={renderPlusButton}
        renderMinusButton={renderMinusButton}
        style={[styles.counter, hideImage && styles.withoutImage]}
      />
    )}
  </View>
);
