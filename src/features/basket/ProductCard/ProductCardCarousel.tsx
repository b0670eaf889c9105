import { View } from 'react-native';

import { Touchable } from '#/ui/Touchable/Touchable';

import { Counter } from './Counter';
import { Name } from './Name';
import { Prices } from './Prices';
import { ProductImage } from './ProductImage';
import type { ProductCardProps } from './productCardProps';
import { carouselStyles as styles } from './styles';

export const ProductCardCarousel = ({
  hideImage,
  count,
  onPress,
  ...product
}: ProductCardProps) => (
  <View style={styles.card}>
    <Touchable
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'none'}
      onPress={onPress}
    >
      {!hideImage && <ProductImage {...product} style={styles.image} />}
      <View style={[styles.name, count !== undefined && styles[count > 0 ? 'wide' : 'narrow']]}>
        <Name name={product.name} />
      </View>
      <Prices {...product} style={styles.prices} />
    </Touchable>
    {count !== undefined && (
      <Counter
        {...product}
        count={count}
        style={[styles.counter, hideImage && styles.withoutImage]}
      />
    )}
  </View>
);
