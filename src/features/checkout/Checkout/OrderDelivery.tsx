import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { OrderModeEnum } from '#/services/enums/orderEnums';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import { takeAwayTypeClicekEvent } from '../checkoutEvents';
import { paymentChoice, usePaymentConfig } from '../data/paymentChoice';
import { Section } from './Section';

const MODES: { mode: string; icon: IconName; title: TextKey }[] = [
  {
    mode: OrderModeEnum.EatIn,
    icon: 'meal',
    title: 'checkout.pickup.delivery.inRestaurant.title',
  },
  { mode: OrderModeEnum.TakeAway, icon: 'shopping', title: 'checkout.pickup.delivery.package' },
];

/** Whether a take-away order is eaten at the restaurant. */
export function OrderDelivery() {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { orderMode } = usePaymentConfig();

  const choose = (mode: string) => {
    takeAwayTypeClicekEvent(merchant, mode);
    paymentChoice.change((now) => ({ ...now, config: { ...now.config, orderMode: mode } }));
  };

  return (
    <Section title={t('checkout.pickup.deliveryQuestion')}>
      <View style={styles.cards} role="radiogroup">
        {MODES.map(({ mode, icon, title }) => (
          <OrderDeliveryCard
            key={mode}
            checked={orderMode === mode}
            icon={icon}
            title={t(title)}
            onPress={() => choose(mode)}
          />
        ))}
      </View>
    </Section>
  );
}

interface OrderDeliveryCardProps {
  checked: boolean;
  icon: IconName;
  title: string;
  onPress: () => void;
}

const OrderDeliveryCard = ({ checked, icon, title, onPress }: OrderDeliveryCardProps) => (
  <Touchable
    onPress={onPress}
    accessibilityRole="radio"
    aria-checked={checked}
    style={[styles.card, checked && styles.checkedCard]}
  >
    <View style={[styles.icon, checked && styles.checkedIcon]}>
      <Icon source={icon} color={checked ? 'brand-blue' : 'BW-stone'} />
    </View>
    <CustomText
      typography="Caption1"
      weight="bold"
      color={checked ? 'blue-sonic-type' : 'BW-stone'}
      style={styles.title}
    >
      {title}
    </CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 12,
    ...frame,
    backgroundColor: colors['BW-white'],
  },
  checkedCard: { borderColor: colors['brand-blue'], backgroundColor: colors['blue-sonic'] },
  icon: { padding: 8, borderRadius: 8, backgroundColor: colors['BW-pearl'] },
  checkedIcon: { backgroundColor: colors['BW-white'] },
  title: { flexShrink: 1, maxWidth: 95 },
});
