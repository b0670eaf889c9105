import type { Order } from '#/features/orders/data/order';
import type { RepeatOrderResult } from '#/features/orders/data/repeatOrder';
import { translate } from '#/i18n/translate';
import { MerchantType } from '#/services/channel/merchant';
import { ActionTypeEnum } from '#/services/enums/orderEnums';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import type { PopupOptions } from '#/ui/Popup/popupOptions';

export interface RepeatCondition extends PopupOptions {
  /** What the first button agrees to, as the next request says it, or where it leads. */
  primaryButtonActionType: (typeof ActionTypeEnum)[keyof typeof ActionTypeEnum];
}

/** What the user has to agree to before an order can be repeated, if it is for them to decide. */
export function repeatOrderConditions(
  order: Order,
  { responseResult, cart }: RepeatOrderResult,
): RepeatCondition | undefined {
  const agreement = {
    buttonGrid: 'horizontal',
    primaryButtonText: translate('basket.result.ok'),
    secondaryButtonText: translate('basket.result.cancel'),
  } as const;

  switch (responseResult?.infoCode) {
    case Code.StoreDontWorkToAddress:
      if (order.salesChannelCode !== MerchantType.Delivery) return undefined;
      return {
        topIcon: 'location_icon',
        title: translate('recentOrders.repeatOrderStoreDontWorkToAddress.title'),
        description: translate('recentOrders.repeatOrderStoreDontWorkToAddress.description'),
        primaryButtonText: translate(
          'recentOrders.repeatOrderStoreDontWorkToAddress.primaryButton',
        ),
        secondaryButtonText: translate(
          'recentOrders.repeatOrderStoreDontWorkToAddress.secondaryButton',
        ),
        primaryButtonActionType: ActionTypeEnum.MyAddress,
      };
    case Code.CartStoreIdOrderStoreIdInfo:
      return {
        ...agreement,
        topIcon: 'danger_warning',
        title: translate('recentOrders.repeatOrderPermission.title'),
        description: translate('recentOrders.repeatOrderPermission.description'),
        primaryButtonActionType: ActionTypeEnum.DeleteCart,
      };
    case Code.PickupDistanceInfo: {
      const address = cart?.items?.[0]?.storeInfo?.contactInfo?.address ?? '';
      return {
        ...agreement,
        topIcon: 'danger_warning',
        title: translate('repeatOrder.pickupDistanceInfo.title'),
        description: translate('repeatOrder.pickupDistanceInfo.description', {
          address: `${address}\n`,
        }),
        primaryButtonActionType: ActionTypeEnum.LocationDistance,
      };
    }
    case Code.ScheduledOrderInfo:
      return {
        ...agreement,
        topIcon: 'clock_circle2',
        title: translate('repeatOrder.schduleOrder.title'),
        description: translate('repeatOrder.schduleOrder.description'),
        primaryButtonActionType: ActionTypeEnum.ScheduledOrder,
      };
    default:
      return undefined;
  }
}
