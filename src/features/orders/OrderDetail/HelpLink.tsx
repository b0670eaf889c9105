import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { OrderStatusCodeEnum as Status } from '#/services/enums/orderEnums';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

const HELPED: (Status | undefined)[] = [
  Status.OrderReceived,
  Status.OrderAwaitingConfirmation,
  Status.OrderPreparing,
  Status.OrderOnTheWay,
  Status.OrderForwardedToRestaurant,
  Status.RestaurantPreparedOrder,
  Status.CourierReceivedOrder,
];

export const isHelped = (status?: Status): boolean => HELPED.includes(status);

/** The way to live support in the header of an order that is under way. */
export function HelpLink({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <Icon source="dialog_fill" color={themeColor} />
      <CustomText typography="Caption1" weight="bold" color={themeColor}>
        {t('orderDetail.liveSupport')}
      </CustomText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
