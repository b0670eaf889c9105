import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Carousel } from '#/ui/Carousel/Carousel';

import type { RecommendedProduct } from '../data/recommendation';
import { ProductCard } from '../ProductCard/ProductCard';
import { useAddRecommended } from './useAddRecommended';

interface Props {
  /** The basket's restaurant. */
  storeId: string;
  recommendationProducts: RecommendedProduct[];
  onNavigateProduct: (product: RecommendedProduct) => void;
  /** Has the basket asked for again, which says what the back end thinks of it now. */
  basketRefetchWithEL: () => void;
}

/** What the back end suggests for the basket. A product without options comes into it with one press. */
export function Recommendation({
  storeId,
  recommendationProducts,
  onNavigateProduct,
  basketRefetchWithEL,
}: Props) {
  const translate = useTranslate();
  const addRecommended = useAddRecommended({ storeId, onNavigateProduct, basketRefetchWithEL });
  return (
    <Carousel
      visibleHeader
      title={translate('basket.detail.recommendation')}
      data={recommendationProducts}
      keyExtractor={({ productId }) => productId}
      renderItem={({ item }) => (
        <RecommendedCard product={item} onPress={onNavigateProduct} onPlus={addRecommended} />
      )}
      contentContainerStyle={styles.cards}
    />
  );
}

interface CardProps {
  product: RecommendedProduct;
  onPress: (product: RecommendedProduct) => void;
  onPlus: (product: RecommendedProduct) => void;
}

const RecommendedCard = ({ product, onPress, onPlus }: CardProps) => (
  <ProductCard
    type="carousel"
    name={product.name}
    price={product.price}
    discountedPrice={product.discountedAmount}
    imageUrl={product.imageUri}
    currency={product.currency}
    count={0}
    renderMinusButton={false}
    onPress={() => onPress(product)}
    onPlus={() => onPlus(product)}
  />
);

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 16, paddingBottom: 50 },
});
