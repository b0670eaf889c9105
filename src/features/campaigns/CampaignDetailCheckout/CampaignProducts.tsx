/*
 * Shows the campaign's products as a carousel inside a card. Each item goes through a small
 * adapter that maps a campaign product to the shared product card and binds both handlers to that
 * product, so the caller learns which one was pressed. Nothing is added to the basket here; that
 * is left to the handler for the plus button.
 */
import { StyleSheet } from 'react-native';

import { ProductCard } from '#/features/basket/ProductCard/ProductCard';
import { useTranslate } from '#/i18n/translate';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';

import type { CampaignProduct } from '../data/campaign';

interface CampaignProductsProps {
  products: CampaignProduct[];
  onPress: (product: CampaignProduct) => void;
  onPlus: (product: CampaignProduct) => void;
}

/** What the campaign is about, to be put into the basket right here. */
export function CampaignProducts({ products, onPress, onPlus }: CampaignProductsProps) {
  const translate = useTranslate();
  return (
    <Card>
      <Carousel
        visibleHeader
        title={translate('campaignDetail.campaignScopeProducts')}
        data={products}
        keyExtractor={({ productId, storeId }) => `${productId} ${storeId}`}
        renderItem={({ item }) => <Product product={item} onPress={onPress} onPlus={onPlus} />}
        contentContainerStyle={styles.cards}
      />
    </Card>
  );
}

/**
 * Takes over both handlers from the list's props, so their signatures can't drift apart, and swaps
 * the list for a single product.
 */
interface ProductProps extends Omit<CampaignProductsProps, 'products'> {
  product: CampaignProduct;
}

/**
 * The count is fixed at 0 and the minus button is off, so the card doesn't reflect what the basket
 * already holds. A product without a currency is priced in ₺.
 */
const Product = ({ product, onPress, onPlus }: ProductProps) => (
  <ProductCard
    type="carousel"
    name={product.name}
    price={product.price}
    imageUrl={product.imageUri}
    currency={product.currency ?? '₺'}
    count={0}
    renderMinusButton={false}
    onPress={() => onPress(product)}
    onPlus={() => onPlus(product)}
  />
);

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 16 },
});
