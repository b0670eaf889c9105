import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Cart } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { StoreStatus } from '#/services/enums/orderEnums';
import { parseScheduleTime, wallClockDate } from '#/services/format/date';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { Icon } from '#/ui/Icon/Icon';
import { RadioBox } from '#/ui/RadioBox/RadioBox';
import { Row } from '#/ui/Row/Row';
import { Caption } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Tooltip } from '#/ui/Tooltip/Tooltip';

import { orderTypeClickEvent } from '../checkoutEvents';
import { dayText, isForTomorrow } from '../rules/deliveryTimes';
import { chooseDeliveryTime, useDeliveryTime } from '../useDeliveryTime';
import { DeliveryTimePicker, type PickedTime, TODAY, TOMORROW } from './DeliveryTimePicker';
import { Section } from './Section';

interface DeliveryTimeProps {
  cart: Cart;
}

/** Whether the order is for now or for a later time of today or tomorrow. */
export function DeliveryTime({ cart }: DeliveryTimeProps) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const merchant = useGetMerchant();
  const isPickup = merchant === MerchantEnum.Pickup;
  const store = cart.cart?.items?.[0]?.storeInfo;
  const { offered, isNow, plannedFor } = useDeliveryTime(cart);
  const [picked, setPicked] = useState<PickedTime>({ day: 0, time: 0 });
  const [statusAtFirst] = useState(store?.status);
  const isLaterOnly = store?.status === StoreStatus.PassiveSales_ActiveScheduledOrder;

  // A time that was chosen on an earlier visit may have passed.
  useLayoutEffect(() => {
    const isSelling =
      statusAtFirst === StoreStatus.ActiveSalesPassiveScheduledOrder ||
      statusAtFirst === StoreStatus.ActiveSales_ActiveScheduledOrder;
    chooseDeliveryTime(isSelling);
  }, [statusAtFirst]);

  const chooseNow = () => {
    chooseDeliveryTime(true);
    orderTypeClickEvent(merchant, 'now');
  };
  const chooseLater = () => {
    if (!plannedFor) openPicker();
    orderTypeClickEvent(merchant, 'future');
  };
  // What was planned for tomorrow may be for today by now.
  const day = !plannedFor
    ? picked.day
    : isForTomorrow(wallClockDate(plannedFor))
      ? TOMORROW
      : TODAY;
  const openPicker = () =>
    CustomBottomSheet.show({
      snapPoints: [445],
      children: (
        <DeliveryTimePicker
          title={t('later-date')}
          shifts={store?.storeShifts?.plan?.slots}
          initial={{ ...picked, day }}
          onPick={(next, date) => {
            setPicked(next);
            chooseDeliveryTime(false, date.toISOString());
            CustomBottomSheet.hide();
          }}
        />
      ),
    });

  const laterTitle = t(isPickup ? 'checkout.pikup.next' : 'checkout.delivery.next');
  const clock = plannedFor && parseScheduleTime(plannedFor);

  return (
    <Section title={t('checkout.delivery.time')}>
      {statusAtFirst === StoreStatus.PassiveSales_ActiveScheduledOrder && (
        <Hint text={t('checkout.tooltip.orderNow.notAvailable')} arrow="bottom" />
      )}
      <View style={styles.choice}>
        <RadioBox
          title={t(isPickup ? 'checkout.pikup.now' : 'checkout.delivery.now')}
          checked={isNow}
          disabled={!offered.now}
          onChange={chooseNow}
        />
        {store?.status === StoreStatus.PassiveSales_PassiveScheduledOrder && (
          <Caption color="brand-red">{t('checkout.error.store.available')}</Caption>
        )}
      </View>
      <View style={styles.choice}>
        <Row gap={12}>
          <RadioBox
            title={plannedFor ? `${dayText(wallClockDate(plannedFor))} ${clock}` : laterTitle}
            checked={Boolean(plannedFor)}
            disabled={!offered.later}
            onChange={chooseLater}
          />
          {plannedFor && (
            <Icon source="pen" color={themeColor} onPress={openPicker} testID="edit-icon" />
          )}
        </Row>
        {isLaterOnly && !plannedFor && (
          <Caption color="brand-red">{t('checkout.tooltip.futureOrder.available')}</Caption>
        )}
      </View>
      {statusAtFirst === StoreStatus.ActiveSalesPassiveScheduledOrder && (
        <Hint text={t('checkout.tooltip.futureOrder.notAvailable')} arrow="top" />
      )}
      {plannedFor && (
        <CampaignCard
          icon="info_circle"
          color="info"
          backgroundColor="info"
          text={[
            t('chekout.future.date.order.tooltip.text.part1', {
              date: t(
                isForTomorrow(wallClockDate(plannedFor)) ? 'tomorrow' : 'today',
              ).toLocaleLowerCase('tr-TR'),
            }),
            `**${clock}**`,
            t('chekout.future.date.order.tooltip.text.part2'),
            `**${t('chekout.future.date.order.tooltip.text.boid')}**`,
          ].join('')}
        />
      )}
    </Section>
  );
}

/** Points at the time that can't be chosen. */
const Hint = ({ text, arrow }: { text: string; arrow: 'top' | 'bottom' }) => (
  <Tooltip
    visible
    description={text}
    position={{ position: 'relative' }}
    arrowPosition={{ [arrow]: -6, left: 16 }}
  />
);

const styles = StyleSheet.create({ choice: { gap: 4 } });
