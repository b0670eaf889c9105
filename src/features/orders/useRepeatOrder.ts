import { useAddress } from '#/features/address/useAddress';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { countInBasket, fetchBasket } from '#/features/basket/data/basket';
import { translate } from '#/i18n/translate';
import { currentMerchant, MerchantType } from '#/services/channel/merchant';
import { ActionTypeEnum } from '#/services/enums/orderEnums';
import {
  responseResultInfoCode,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { currentPageKey, navigationRef } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';

import type { Order } from './data/order';
import { useRepeatOrderMutation } from './data/repeatOrder';
import { isRepeatOrder } from './data/isRepeatOrder';
import type { RepeatOrderRequest, RepeatOrderResult } from './data/repeatOrder';
import { type RepeatCondition, repeatOrderConditions } from './rules/repeatOrderConditions';

const FILLS_BASKET: (number | undefined)[] = [
  Code.Success,
  Code.ProductChangedPrice,
  Code.StoreDistanceInfo,
];

const IN_TOAST: (number | undefined)[] = [
  Code.Error,
  Code.SomeProductsNotFound,
  Code.AllProductsNotFound,
  Code.StoreCurrentlyUnavailable,
  Code.UserAddressNotFound,
  Code.StoreNotFound,
  Code.NoProductsFoundInThisChannel,
];

/** One at a time, from the press to the answer: a second one would put everything into the basket twice. */
const repeatOnce = oneAtATime();

/** What people have pressed, and whether they are still on the page where they did. */
interface Wish {
  order: Order;
  isStillHere: () => boolean;
}

/**
 * Puts what was ordered before into the basket again and opens it, or says why not. Whoever has gone elsewhere
 * meanwhile finds it in the basket.
 */
export function useRepeatOrder() {
  const { currentPosition } = useCurrentPosition();
  const { location } = useAddress();
  const { mutateAsync } = useRepeatOrderMutation();

  /** Nothing comes back when nobody knows of anything that was put into the basket. */
  const send = async (order: Order, request: RepeatOrderRequest) => {
    const before = unitsInBasket(order);
    try {
      const { data } = await mutateAsync(request);
      if (data.responseResult) return data;
    } catch {
      // Only the answer may have got lost: repeated once more, all would be in the basket twice.
      const now = unitsInBasket(order);
      const isFilled = now.length > 0 && now.every((units, line) => units > (before[line] ?? 0));
      if (isFilled) return { responseResult: { infoCode: Code.Success } };
    }
    Toast.show({ text: translate('recentOrders.Error') });
    return undefined;
  };

  /** Gives the back end's answer; nothing when there was none, or another repeat is under way. */
  const repeatOrder = (order: Order): Promise<RepeatOrderResult | undefined> =>
    repeatOnce(async () => {
      const page = currentPageKey();
      const wish = { order, isStillHere: () => currentPageKey() === page };
      const place = order.salesChannelCode === MerchantType.Pickup && (currentPosition ?? location);
      const request: RepeatOrderRequest = {
        orderId: order.orderId,
        channel: order.salesChannelId,
        isDeleteCartApprove: false,
        isLocationDistanceConfirmed: false,
        isScheduledOrderApprove: false,
        ...(place && { latitude: place.latitude, longitude: place.longitude }),
      };
      const result = await behindVeil(() => send(order, request));
      if (result) settle(wish, request, result);
      return result;
    });

  const settle = (wish: Wish, request: RepeatOrderRequest, result: RepeatOrderResult) => {
    const code = result.responseResult?.infoCode;
    if (FILLS_BASKET.includes(code)) return openBasket(wish, code);
    if (!wish.isStillHere()) return;

    const condition = repeatOrderConditions(wish.order, result);
    if (condition) return ask(wish, request, condition);
    if (code !== undefined && IN_TOAST.includes(code)) {
      Toast.show({ text: translate(`recentOrders.${responseResultInfoCode[code]}`) });
    }
  };

  const ask = (
    wish: Wish,
    request: RepeatOrderRequest,
    { primaryButtonActionType: action, ...popup }: RepeatCondition,
  ) =>
    Popup.show({
      ...popup,
      onPressSecondaryButton: () => Popup.hide(),
      onPressPrimaryButton: () => {
        if (action !== ActionTypeEnum.MyAddress) {
          return void repeatOnce(() => agree(wish, { ...request, [action]: true }));
        }
        Popup.hide();
        navigationRef.navigate('MyAddresses');
      },
    });

  /** What the user has agreed to before stays agreed to. */
  const agree = async (wish: Wish, request: RepeatOrderRequest) => {
    Popup.showLoading();
    const result = await send(wish.order, request);
    Popup.hideLoading();
    Popup.hide();
    if (result) settle(wish, request, result);
  };

  const openBasket = ({ order, isStillHere }: Wish, code: number | undefined) => {
    isRepeatOrder.write(true);
    void fetchBasket(order.salesChannelId);
    if (!isStillHere()) return;
    if (code === Code.StoreDistanceInfo) {
      const storeName = order.storeInfo?.name ?? '';
      Toast.show({ text: translate('recentOrders.StoreDistanceInfo', { storeName }) });
    }
    // Lists show orders of other channels, too: the basket that opens has to be the filled one.
    if (order.salesChannelCode) currentMerchant.write(order.salesChannelCode);
    navigationRef.navigate('Basket');
  };

  return { repeatOrder };
}

/** How many of each product that was ordered lie in the basket, as the app knows it. */
const unitsInBasket = ({ basketInfo, salesChannelId }: Order): number[] =>
  (basketInfo?.items ?? []).map(
    ({ productId = '' }) => countInBasket(salesChannelId, productId) ?? 0,
  );
