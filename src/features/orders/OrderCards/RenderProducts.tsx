import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProductCard } from '#/features/basket/ProductCard/ProductCard';
import { groupProductOptions } from '#/features/basket/rules/groupProductOptions';
import { type TextKey, useTranslate } from '#/i18n/translate';
import { Body, Label } from '#/ui/Text/Text';

import type { Order } from '../data/order';
import { OrderModeEnum } from '../rules/orderMode';
import { cardStyles } from './cardStyles';
import { OrderDetailCardTitle } from './OrderDetailCardTitle';

interface RenderProductsProps {
  order: Order;
  hasDate?: boolean;
  hasNote: boolean;
  /** Says how a take-away order is served. */
  hasReceiveType: boolean;
}

/** What was ordered. The card can be folded. */
export function RenderProducts({ order, hasDate, hasNote, hasReceiveType }: RenderProductsProps) {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(true);
  const { createdAt, basketInfo, orderNote, orderMode } = order;
  const items = basketInfo?.items ?? [];
  const receiveType = orderMode === undefined ? undefined : receiveTypes[orderMode];

  return (
    <View style={cardStyles.card}>
      <OrderDetailCardTitle
        title={t('orderDetail.title')}
        orderDate={hasDate ? createdAt : undefined}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <>
          {items.length > 0 && (
            <View style={styles.lines}>
              {items.map((item, index) => (
                <ProductCard
                  // The same product may stand on several lines, with other options.
                  key={index}
                  type="horizontal"
                  hideImage
                  name={item.productName ?? ''}
                  quantity={item.quantity}
                  price={item.amount}
                  discountedPrice={item.discountedPrice}
                  description={groupProductOptions(item.itemOptions)}
                  isLast={index === items.length - 1}
                />
              ))}
            </View>
          )}
          {hasNote && orderNote ? (
            <Box title={t('orderDetail.orderInfoTitle')} text={orderNote} />
          ) : null}
          {hasReceiveType && (
            <Box title={t('orderDetail.orderReceiveType')} text={receiveType && t(receiveType)} />
          )}
        </>
      )}
    </View>
  );
}

const receiveTypes: Record<number, TextKey | undefined> = {
  [OrderModeEnum.IN_RESTAURANT]: 'checkout.pickup.delivery.inRestaurant.title',
  [OrderModeEnum.PACKAGE]: 'checkout.pickup.delivery.package',
};

const Box = ({ title, text }: { title: string; text?: string }) => (
  <View style={cardStyles.box}>
    <Label>{title}</Label>
    {text && <Body>{text}</Body>}
  </View>
);

// The lines bring their own distance from the edges.
const styles = StyleSheet.create({ lines: { marginHorizontal: -16, marginVertical: -12 } });
