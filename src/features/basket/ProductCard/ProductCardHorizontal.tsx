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
  hideImage,
  count = 0,
  counter,
  onPress,
  isLast,
  ...product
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
          <ProductImage {...product} style={styles.image} />
        </View>
      )}
      <View style={styles.content}>
        <Name {...product} />
        <Description {...product} />
        <Prices {...product} style={count > 0 && styles.besideCounter} />
      </View>
    </Touchable>
    {/* Beside what opens the product, not in it: screen readers reach no button inside another. */}
    {counter ?? (count !== 0 && <Counter {...product} count={count} style={styles.counter} />)}
  </View>
);
