import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { OrderStatusCodeEnum as Status } from '#/services/enums/orderEnums';
import { Button } from '#/ui/Button/Button';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, CustomText, Title } from '#/ui/Text/Text';

import type { Order } from '../data/order';
import { cardStyles } from '../OrderCards/cardStyles';
import { QueueNumber } from '../OrderCards/QueueNumber';
import { StatusPicture } from '../OrderCards/StatusPicture';
import { orderTimeOf } from '../rules/orderTime';
import {
  getStatusIndex,
  stepDeliveryTextKeys,
  stepPickupSmartBoxTextKeys,
  stepPickupTextKeys,
} from '../rules/statusSteps';
import { StepBar } from '../StepBar/StepBar';
import { useCourierOffer } from '../useCourierOffer';
import { useOrderWays } from '../useOrderWays';

interface OrderDetailStatusProps {
  order: Order;
  merchant: Merchant;
}

/** Where an order under way stands, and how to follow or collect it. */
export function OrderDetailStatus({ order, merchant }: OrderDetailStatusProps) {
  const t = useTranslate();
  const courier = useCourierOffer(order);
  const { openCourier, openQrCode } = useOrderWays(order, merchant);
  const { statusInfo, orderNumber, smartBox, isQrOrder } = order;
  const { status, description } = statusInfo ?? {};
  const { label, date, time } = orderTimeOf(order);

  const isDelivery = merchant === MerchantEnum.Delivery;
  const isPickup = merchant === MerchantEnum.Pickup;
  const isWaiting = status === Status.OrderReceived || status === Status.OrderPreparing;
  const pickupSteps = smartBox ? stepPickupSmartBoxTextKeys : stepPickupTextKeys;
  // What the restaurant prepares for a box is ready for the customer.
  const isInBox = smartBox && status === Status.OrderPreparing;

  return (
    <View style={[cardStyles.card, styles.block]}>
      <StatusPicture statusInfo={statusInfo} background="icon_background" />
      {description && <Title textAlign="center">{`🚀 ${description}`}</Title>}
      <Body textAlign="center">
        {`${t(label)}: ${date ? `${date} ` : ''}`}
        <CustomText weight="bold" color="BW-jet">
          {time}
        </CustomText>
      </Body>
      {isDelivery && courier === 'map' && (
        <Button
          text={t('orderDetail.courierTracking')}
          onPress={() => openCourier('Order Detail Page', 'Sipariş Detay')}
        />
      )}
      {isPickup && isWaiting && !!orderNumber && <QueueNumber number={orderNumber} />}
      {!isQrOrder && (
        <StepBar
          labels={(isPickup ? pickupSteps : stepDeliveryTextKeys).map(({ textKey }) => t(textKey))}
          current={getStatusIndex(isInBox ? Status.RestaurantPreparedOrderSmartBox : status)}
        />
      )}
      {isDelivery && courier === 'limited' && (
        <CampaignCard
          icon="exclamation"
          color="info"
          backgroundColor="info"
          text={t('orderDetail.courierTracking.info')}
        />
      )}
      {smartBox && (
        <Row gap={8}>
          <Icon source="orders_qr" size={32} />
          <View style={styles.qrText}>
            <CustomText typography="Caption1" color="BW-jet">
              {t('orderDetail.qrDescription_1')}
            </CustomText>
            <CustomText typography="Caption1" color="BW-jet">
              {t('orderDetail.qrDescription_2')}
            </CustomText>
          </View>
          <Button
            variant="outlined"
            size="small"
            color="secondary"
            text={t('orderDetail.qrCode')}
            onPress={openQrCode}
          />
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  qrText: { flex: 1 },
});
