import { View } from 'react-native';

import { numberTypeParseChoice } from '#/features/address/rules/addressTypes';
import { useTranslate } from '#/i18n/translate';
import type { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Label } from '#/ui/Text/Text';

import { cardStyles } from './cardStyles';
import { OrderDetailCardTitle } from './OrderDetailCardTitle';

interface OrderDetailDeliveryProps {
  addressTitle?: string;
  addressDescription?: string;
  addressType?: number;
  orderStatus?: OrderStatusCodeEnum;
}

/** Where the order is brought. */
export function OrderDetailDelivery({
  addressTitle,
  addressDescription,
  addressType,
  orderStatus,
}: OrderDetailDeliveryProps) {
  const t = useTranslate();
  return (
    <View style={cardStyles.card}>
      <OrderDetailCardTitle title={t('orderDetail.delivery')} orderStatus={orderStatus} />
      <View style={cardStyles.box}>
        <Row gap={8}>
          <Icon source={numberTypeParseChoice(addressType)} />
          {addressTitle && (
            <Label numberOfLines={1} style={cardStyles.text}>
              {addressTitle}
            </Label>
          )}
        </Row>
        {addressDescription && <Body>{addressDescription}</Body>}
      </View>
    </View>
  );
}
