import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { parseScheduleDate, parseScheduleTime } from '#/services/format/date';
import { Body, CustomText, Title } from '#/ui/Text/Text';

import type { Order } from '../data/order';
import { cardStyles } from '../OrderCards/cardStyles';
import { QueueNumber } from '../OrderCards/QueueNumber';
import { StatusPicture } from '../OrderCards/StatusPicture';
import { EarningNote } from './EarningNote';

/** Says that the order has arrived, and what comes next. */
export function OrderStatus({ order, isWallet }: { order: Order; isWallet: boolean }) {
  const t = useTranslate();
  const isPickup = useGetMerchant() === MerchantEnum.Pickup;
  const { statusInfo, isScheduled, scheduledOrderDate, orderNumber, paymentInfo } = order;

  return (
    <View style={[cardStyles.card, styles.block]}>
      <StatusPicture statusInfo={statusInfo} background="search_icon_bg" />
      <Title textAlign="center">
        {statusInfo?.description ? `🚀  ${statusInfo.description}` : ''}
      </Title>
      {isScheduled ? (
        <Body textAlign="center">
          {`${t('orderDetail.orderStatusTime')}: `}
          {scheduledOrderDate && parseScheduleDate(scheduledOrderDate)}
          <CustomText weight="bold" color="BW-jet">
            {scheduledOrderDate && ` ${parseScheduleTime(scheduledOrderDate)}`}
          </CustomText>
        </Body>
      ) : (
        <Body textAlign="center">
          {isPickup
            ? t('orderDetail.secondDescription.pickup')
            : t('orderDetail.secondDescription.delivery')}
        </Body>
      )}
      {isPickup && !!orderNumber && <QueueNumber number={orderNumber} />}
      <View style={styles.note}>
        <EarningNote amount={paymentInfo?.earnedBonus} isWallet={isWallet} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  note: { alignSelf: 'stretch' },
});
