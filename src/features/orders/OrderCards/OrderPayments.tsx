import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Row } from '#/ui/Row/Row';
import { CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { Order, OrderPayment } from '../data/order';
import { cardStyles } from './cardStyles';
import { OrderDetailCardTitle } from './OrderDetailCardTitle';

interface OrderPaymentsProps {
  order: Order;
  iconOf: (payment: OrderPayment) => IconName;
}

/** What the order was paid with, one row for each share. */
export function OrderPayments({ order, iconOf }: OrderPaymentsProps) {
  const t = useTranslate();
  return (
    <View style={cardStyles.card}>
      <OrderDetailCardTitle title={t('orderDetail.paymentMethod')} isQrOrder={order.isQrOrder} />
      {order.paymentInfo?.payments?.map((payment, index) => (
        <OrderDetailPaymentMethod key={index} payment={payment} icon={iconOf(payment)} />
      ))}
    </View>
  );
}

function OrderDetailPaymentMethod({ payment, icon }: { payment: OrderPayment; icon: IconName }) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const { paymentTypeName: method = '', b2BInfo } = payment;
  const isAtDoor = b2BInfo?.paymentTypeGroupNameCode === 'Offline';
  return (
    <Row gap={8} style={cardStyles.box}>
      <Icon source={icon} color={themeColor} />
      <CustomText typography="Subtitle1" color="BW-jet" style={cardStyles.text}>
        {isAtDoor ? t('orderDetail.atDoor', { method }) : method}
      </CustomText>
    </Row>
  );
}
