import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { CustomText } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';

interface BadgeLook {
  textKey: TextKey;
  icon: IconName;
  iconBackground: ColorName;
  background: ColorName;
  color: ColorName;
}

const looks: Partial<Record<string, BadgeLook>> = {
  [OrderStatusCodeEnum.Delivered]: {
    textKey: 'orderDetail.statusOrderDeliveredShort',
    icon: 'check',
    iconBackground: 'green-5star',
    background: 'green-seafoam-light',
    color: 'green-seafoam-type',
  },
  [OrderStatusCodeEnum.OrderCancelled]: {
    textKey: 'orderDetail.statusOrderCanceledShort',
    icon: 'close_chips',
    iconBackground: 'brand-red',
    background: 'red-firetruck',
    color: 'brand-red',
  },
};

/** How an order has ended, delivered or cancelled. All other states have no badge. */
export function OrderBadge({ status = '' }: { status?: OrderStatusCodeEnum | '' }) {
  const t = useTranslate();
  const look = looks[status];
  if (!look) return null;
  return (
    <View style={[styles.pill, { backgroundColor: colors[look.background] }]}>
      <View style={[styles.holder, { backgroundColor: colors[look.iconBackground] }]}>
        <Icon source={look.icon} color="BW-white" size={10} />
      </View>
      <CustomText typography="Caption1" weight="medium" color={look.color}>
        {t(look.textKey)}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingLeft: 4,
    paddingRight: 8,
    borderRadius: 16,
  },
  holder: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
});
