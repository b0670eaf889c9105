import { useNavigation } from '@react-navigation/native';

import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';
import { translate } from '#/i18n/translate';
import { currentMerchant, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import {
  fetchBasket,
  forgetBasket,
  readBasket,
  setBasketAndBasketSummaryQuery,
  useSwitchBasketMutation,
} from './data/basket';
import { isDone, meaningOf } from './data/basketResult';
import { type ChangeTerms, useDeleteBasketItemMutation } from './data/basketLine';
import { type Cart, StoreSwitchCartType } from './data/cart';
import { type ChangeAnswer, changeBasket, changeInTurn } from './data/changes';
import { switchedCartViewEvent } from './events';
import { errorMessageToast, isWorthTelling, showBasketInfo } from './showBasketInfo';

export interface HeaderToggleInfo {
  /** The offer to move the basket, in the back end's words. */
  tooltipMessage: string;
  shouldShowHeaderToggle: boolean;
}

const switchOnce = onePressAtATime();

/** Moves the current channel's basket between home delivery and take-away, as far as its restaurant allows it. */
export function useSwitchCart(cart: Cart | undefined, terms: ChangeTerms) {
  const navigation = useNavigation();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location, locationInfo } = useAddress();
  const channelIds = useSalesChannelId();
  const { mutateAsync: moveBasket } = useSwitchBasketMutation();
  const { mutateAsync: removeMissing } = useDeleteBasketItemMutation();

  const { channel: salesChannelId } = terms;
  const target =
    merchant === MerchantEnum.Pickup
      ? { merchant: MerchantEnum.Delivery, salesChannelId: channelIds.deliverySalesChannelId }
      : { merchant: MerchantEnum.Pickup, salesChannelId: channelIds.pickupSalesChannelId };
  const merchantName = translate(
    target.merchant === MerchantEnum.Pickup ? 'basket.toggle.pickup' : 'basket.toggle.delivery',
  );

  const switchCart = () =>
    void switchOnce(async () => {
      const request = { channel: salesChannelId, isApproved: false, ...location };
      const answer = await behindVeil(() =>
        change(async () => {
          const moved = await moveBasket(request);
          return isClear(moved.data?.responseResult) ? moved : {};
        }),
      );
      if (answer) moveOrExplain(answer);
    });

  /** Where only the answer got lost, the basket lies in the other channel by now. */
  const change = (call: () => Promise<{ data?: Cart | null }>) =>
    changeInTurn(() => changeBasket(salesChannelId, call, hasMoved, target.salesChannelId)).catch(
      errorMessageToast,
    );

  const hasMoved = async () =>
    !holdsLines(readBasket(salesChannelId)) && holdsLines(await fetchBasket(target.salesChannelId));

  const moveOrExplain = (answer: ChangeAnswer) => {
    const { responseResult: basketResponseResult } = answer;
    if (basketResponseResult.infoCode === Code.Success) return move(answer);
    // Whoever has left the basket meanwhile is asked nothing about it.
    if (!navigation.isFocused()) return;
    switch (basketResponseResult.infoCode) {
      case Code.SomeProductsNotFound:
        return showBasketInfo({
          basketResponseResult,
          switchCartSomeProductsNotFound: true,
          merchantName,
          onPressConfirm: moveWithoutMissing,
          showSecondaryButton: true,
        });
      case Code.AllProductsNotFound:
        return Toast.show({
          text: translate('basket.AllProductsNotFound.switchCart', { merchantName }),
        });
      case Code.StoreNotFound:
        return showBasketInfo({
          basketResponseResult,
          onPressConfirm: () => {
            forgetBasket(salesChannelId);
            Popup.hide();
          },
        });
      default:
        return showBasketInfo({ basketResponseResult });
    }
  };

  /** The user has agreed to lose what the other channel lacks. */
  const moveWithoutMissing = () =>
    void switchOnce(async () => {
      Popup.showLoading();
      const answer = await change(() => removeMissing({ ...terms, ...location }));
      Popup.hideLoading();
      Popup.hide();
      if (!answer) return;
      const { responseResult: basketResponseResult } = answer;
      if (!meaningOf(basketResponseResult).hasMoved) return moveOrExplain(answer);
      move(answer);
      if (isWorthTelling(basketResponseResult)) showBasketInfo({ basketResponseResult });
    });

  const move = (answer: Cart) => {
    setBasketAndBasketSummaryQuery(target.salesChannelId, answer);
    // The page to which people have gone meanwhile stays in its channel.
    if (navigation.isFocused()) currentMerchant.write(target.merchant);
    if (target.merchant === MerchantEnum.Pickup) writePickupAddress({ location, ...locationInfo });
    switchedCartViewEvent(target.merchant, answer, cart?.totalAmount, isLoggedIn);
    // What is known of recommendations and repeated orders goes along, so this basket is empty, not gone.
    setBasketAndBasketSummaryQuery(salesChannelId, {});
  };

  const headerToggleInfo: HeaderToggleInfo = {
    tooltipMessage:
      (merchant === MerchantEnum.Pickup
        ? cart?.dvCartConversionFeatureText
        : cart?.pkCartConversionFeatureText) ?? '',
    shouldShowHeaderToggle:
      holdsLines(cart) && (MOVES[cart?.storeSwitchCartType ?? 0]?.includes(merchant) ?? false),
  };

  return { switchCart, headerToggleInfo };
}

/** That prices have changed doesn't say where the basket lies now: it is looked for, as after a lost answer. */
const isClear = (result: ResponseResult | undefined) =>
  result?.infoCode === Code.Success || !isDone(result);

const holdsLines = (basket: Cart | undefined) => Boolean(basket?.cart?.items?.length);

const EVERYWHERE = Object.values(MerchantEnum);

/** In which channels a basket of each kind offers the move. One of a kind that the app doesn't know stays. */
const MOVES: Partial<Record<number, string[]>> = {
  [StoreSwitchCartType.Off]: [],
  [StoreSwitchCartType.Delivery]: [MerchantEnum.Delivery],
  [StoreSwitchCartType.Pickup]: [MerchantEnum.Pickup],
  [StoreSwitchCartType.DeliveryPickup]: EVERYWHERE,
};
