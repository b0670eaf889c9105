import { useAddress } from '#/features/address/useAddress';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import {
  countInBasket,
  fetchAfterFailure,
  fetchBasket,
  getToKnowBasket,
} from '#/features/basket/data/basket';
import { isDone } from '#/features/basket/data/basketResult';
import { changeOnce } from '#/features/basket/data/changes';
import { useEmptyBasket } from '#/features/basket/data/emptyBasket';
import { translate } from '#/i18n/translate';
import { currentMerchant, MerchantType, takesOrders } from '#/services/channel/merchant';
import { readSalesChannelId } from '#/services/channel/salesChannelQuery';
import { ActionTypeEnum } from '#/services/enums/orderEnums';
import {
  responseResultInfoCode,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { settle } from '#/services/http/answer';
import { currentPageKey, navigationRef } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import type { Order } from './data/order';
import { useRepeatOrderMutation } from './data/repeatOrder';
import { isRepeatOrder } from './data/isRepeatOrder';
import type { RepeatOrderRequest, RepeatOrderResult } from './data/repeatOrder';
import { type RepeatCondition, repeatOrderConditions } from './rules/repeatOrderConditions';

/** These are told in words of their own. */
const IN_TOAST: (number | undefined)[] = [
  Code.SomeProductsNotFound,
  Code.AllProductsNotFound,
  Code.StoreCurrentlyUnavailable,
  Code.UserAddressNotFound,
  Code.StoreNotFound,
  Code.NoProductsFoundInThisChannel,
];

const agreeOnce = onePressAtATime();

/** The order that people want again, and the page where they have pressed: the last press counts. */
let wish: { order: Order; page?: string } | undefined;

const wishFor = (order: Order) => void (wish = { order, page: currentPageKey() });
const isWanted = ({ orderId }: Order) => wish?.order.orderId === orderId;
const isStillHere = (order: Order) => isWanted(order) && currentPageKey() === wish?.page;

/**
 * Puts what was ordered before into the basket again and opens it, or says why not. Whoever has gone elsewhere
 * meanwhile finds it in the basket.
 */
export function useRepeatOrder() {
  const { currentPosition } = useCurrentPosition();
  const { location } = useAddress();
  const { mutateAsync } = useRepeatOrderMutation();
  const emptyBasket = useEmptyBasket();

  /** Gives the back end's answer; nothing when there was none, or another order is wanted by now. */
  const repeatOrder = async (placed: Order): Promise<RepeatOrderResult | undefined> => {
    const order = asOrderedAgain(placed);
    wishFor(order);
    const place = order.salesChannelCode === MerchantType.Pickup && (currentPosition ?? location);
    const request: RepeatOrderRequest = {
      orderId: order.orderId,
      channel: order.salesChannelId,
      isDeleteCartApprove: false,
      isLocationDistanceConfirmed: false,
      isScheduledOrderApprove: false,
      ...(place && { latitude: place.latitude, longitude: place.longitude }),
    };
    const result = await behindVeil(() => repeatOnce(order, request));
    if (result) goOn(order, request, result);
    return result;
  };

  const repeatOnce = (order: Order, request: RepeatOrderRequest) =>
    changeOnce({ repeated: order.orderId }, async () => {
      if (!isWanted(order)) return undefined;
      const result = await send(order, request);
      if (isWanted(order)) return result;
      // What people want instead must not come on top of it.
      const isFilled = isDone(result?.responseResult);
      if (isFilled && unitsOf(result?.cart?.items) === unitsOf(order.basketInfo?.items)) {
        await emptyBasket({ channel: request.channel }).catch(() => undefined);
      }
      return undefined;
    });

  const send = async (order: Order, request: RepeatOrderRequest) => {
    await getToKnowBasket(request.channel);
    const before = unitsInBasket(order);
    const repeat = async () => {
      const { data } = await mutateAsync(request);
      return data.responseResult && data;
    };
    // Repeated once more, all would be in the basket twice.
    const findInBasket = async () => {
      const basket = await fetchAfterFailure(request.channel);
      const now = unitsInBasket(order);
      // An order may come without its lines: then nothing tells.
      const isFilled = now.length > 0 && now.every((units, line) => units > (before[line] ?? NaN));
      return isFilled ? { ...basket, responseResult: { infoCode: Code.Success } } : undefined;
    };
    return settle<RepeatOrderResult>(repeat, findInBasket).catch(() => {
      if (isWanted(order)) Toast.show({ text: translate('recentOrders.Error') });
      return undefined;
    });
  };

  const goOn = (order: Order, request: RepeatOrderRequest, result: RepeatOrderResult) => {
    const code = result.responseResult?.infoCode;
    if (isDone(result.responseResult)) return openBasket(order, code);
    if (!isStillHere(order)) return;

    const condition = repeatOrderConditions(order, result);
    if (condition) return ask(order, request, condition);
    const name = responseResultInfoCode[Number(code)] ?? 'Error';
    if (name === 'Error' || IN_TOAST.includes(code)) {
      Toast.show({ text: translate(`recentOrders.${name}`) });
    }
  };

  const ask = (
    order: Order,
    request: RepeatOrderRequest,
    { primaryButtonActionType: action, ...popup }: RepeatCondition,
  ) => {
    const openAddresses = () => {
      Popup.hide();
      navigationRef.navigate('MyAddresses');
    };
    /** What the user has agreed to before stays agreed to. */
    const agree = async () => {
      const agreed = { ...request, [action]: true };
      Popup.showLoading();
      const result = await repeatOnce(order, agreed);
      Popup.hideLoading();
      Popup.hide(question);
      if (result) goOn(order, agreed, result);
    };
    const question: PopupOptions = {
      ...popup,
      onPressSecondaryButton: () => Popup.hide(),
      onPressPrimaryButton:
        action === ActionTypeEnum.MyAddress ? openAddresses : () => void agreeOnce(agree),
    };
    Popup.show(question);
  };

  const openBasket = (order: Order, code: number | undefined) => {
    isRepeatOrder.write(true);
    void fetchBasket(order.salesChannelId);
    if (!isStillHere(order)) return;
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

/** What was eaten at the restaurant is brought home the next time: the app takes no orders there. */
const asOrderedAgain = (order: Order): Order =>
  !order.salesChannelCode || takesOrders(order.salesChannelCode)
    ? order
    : {
        ...order,
        salesChannelCode: MerchantType.Delivery,
        salesChannelId: readSalesChannelId().deliverySalesChannelId,
      };

/** How many of each product that was ordered lie in the basket; nothing for each while the app doesn't know it. */
const unitsInBasket = ({ basketInfo, salesChannelId }: Order): number[] =>
  (basketInfo?.items ?? []).map(
    ({ productId = '' }) => countInBasket(salesChannelId, productId) ?? NaN,
  );

const unitsOf = (lines: { quantity?: number }[] = []): number =>
  lines.reduce((sum, { quantity = 0 }) => sum + quantity, 0);
