import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency, formatWeight } from '#/services/format/money';
import { Picture } from '#/ui/Picture/Picture';
import { OldPrice } from '#/ui/Text/OldPrice';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { Product } from '../data/product';
import { channelPriceOf } from '../rules/choicePrices';
import { PRODUCT_IMAGE_HEIGHT } from './productLayout';
import { useProductSelected } from './RestaurantDetailProvider';

/** What the product is, above its options. */
export function RestaurantProductTopContent({ salesChannelId }: { salesChannelId: string }) {
  const { product, currency, topRef } = useProductSelected();
  const { price, discountedPrice } = (product && channelPriceOf(product, salesChannelId)) ?? {};
  return (
    <View ref={topRef} collapsable={false} style={styles.block}>
      <View testID="product-header">
        <Picture uri={product?.imageUri} fit="contain" style={styles.picture} />
      </View>
      <RestaurantProductTopContentText
        title={product?.name}
        description={product?.description}
        price={price}
        discountedPrice={discountedPrice}
        storageConditions={product?.storageConditions}
        isPackagedProduct={product?.isPackagedProduct}
        currency={currency}
      />
    </View>
  );
}

interface TopContentTextProps extends Pick<
  Product,
  'description' | 'storageConditions' | 'isPackagedProduct'
> {
  title?: string;
  price?: number;
  /** 0 means none. One that is no lower still shows both prices. */
  discountedPrice?: number;
  currency: string;
}

export function RestaurantProductTopContentText({
  title,
  description,
  price,
  discountedPrice,
  storageConditions,
  isPackagedProduct = false,
  currency,
}: TopContentTextProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { text, weight } = (isPackagedProduct && storageConditions) || {};
  const current = discountedPrice || price;
  return (
    <View style={styles.texts}>
      <Heading accessibilityRole="header">{title}</Heading>
      {[
        description,
        text,
        weight && `${translate('basket.product.weight')} ${formatWeight(weight)}`,
      ]
        .filter(Boolean)
        .map((line) => (
          <Body key={line}>{line}</Body>
        ))}
      <View style={styles.prices}>
        {discountedPrice && price ? (
          <OldPrice typography="Headline2">{formatAndAddCurrency(price, currency)}</OldPrice>
        ) : null}
        {current ? (
          <Heading color={themeColor}>{formatAndAddCurrency(current, currency)}</Heading>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors['BW-white'] },
  picture: { height: PRODUCT_IMAGE_HEIGHT },
  texts: { gap: 4, padding: 16 },
  prices: { flexDirection: 'row', gap: 8 },
});
