import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';
import { translate } from '#/i18n/translate';
import { currentMerchant, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { oneAtATime } from '#/services/oneAtATime';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';

import {
  type ChosenOffers,
  fetchBasket,
  forgetBasket,
  readBasket,
  setBasketAndBasketSummaryQuery,
  useSwitchBasketMutation,
} from './data/basket';
import { useDeleteBasketItemMutation } from './data/basketLine';
import { type Cart, StoreSwitchCartType } from './data/cart';
import { changeInTurn } from './data/changes';
import { switchedCartViewEvent } from './events';
import { errorMessageToast, showBasketInfo } from './showBasketInfo';

export interface HeaderToggleInfo {
  /** The offer to move the basket, in the back end's words. */
  tooltipMessage: string;
  shouldShowHeaderToggle: boolean;
}

/** With these the rest of a basket has moved, once the user had agreed to lose what the other channel lacks. */
const HAS_MOVED: number[] = [
  Code.Success,
  Code.SomeProductsNotFound,
  Code.ProductChangedPrice,
  Code.SomeProductsNotFoundAndChangedPrice,
];

const switchOnce = oneAtATime();

/** Moves the current channel's basket between home delivery and take-away, as far as its restaurant allows it. */
export function useSwitchCart(cart: Cart | undefined, offers: ChosenOffers) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location, addressTitle: address, locationInfo } = useAddress();
  const channels = useSalesChannelId();
  const { mutateAsync: moveBasket } = useSwitchBasketMutation();
  const { mutateAsync: removeMissing } = useDeleteBasketItemMutation();

  const channel = channels.salesChannelId;
  const target =
    merchant === MerchantEnum.Pickup
      ? { merchant: MerchantEnum.Delivery, channel: channels.deliverySalesChannelId }
      : { merchant: MerchantEnum.Pickup, channel: channels.pickupSalesChannelId };
  const merchantName = translate(
    target.merchant === MerchantEnum.Pickup ? 'basket.toggle.pickup' : 'basket.toggle.delivery',
  );

  const switchCart = () =>
    void switchOnce(async () => {
      const answer = await behindVeil(() =>
        changeInTurn(() => moveBasket({ channel, isApproved: false, ...location })).catch(
          lookForBasket,
        ),
      );
      if (answer) settle(answer.data);
    });

  /** The answer got lost, but the basket may have moved all the same. */
  const lookForBasket = async () => {
    const isStillHere = readBasket(channel)?.cart?.items?.length;
    const moved = isStillHere ? undefined : await fetchBasket(target.channel);
    if (moved?.cart?.items?.length) move(moved);
    else errorMessageToast();
  };

  const settle = (answer: Cart) => {
    const { responseResult: basketResponseResult } = answer;
    if (!basketResponseResult) return errorMessageToast();
    switch (basketResponseResult.infoCode) {
      case Code.Success:
        return move(answer);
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
            forgetBasket(channel);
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
      const answer = await changeInTurn(() =>
        removeMissing({ channel, address, ...location, isElServiceRequest: true, ...offers }),
      ).catch(lookForBasket);
      Popup.hideLoading();
      Popup.hide();
      if (!answer) return;
      const data = answer.data ?? {};
      const { responseResult: basketResponseResult } = data;
      if (!basketResponseResult || !HAS_MOVED.includes(basketResponseResult.infoCode)) {
        return settle(data);
      }
      move(data);
      showBasketInfo({ basketResponseResult });
    });

  const move = (answer: Cart) => {
    setBasketAndBasketSummaryQuery(target.channel, answer);
    currentMerchant.write(target.merchant);
    if (target.merchant === MerchantEnum.Pickup) writePickupAddress({ location, ...locationInfo });
    switchedCartViewEvent(target.merchant, answer, cart?.totalAmount, isLoggedIn);
    // What is known of recommendations and repeated orders goes along, so this basket is empty, not gone.
    setBasketAndBasketSummaryQuery(channel, {});
  };

  const headerToggleInfo: HeaderToggleInfo = {
    tooltipMessage:
      (merchant === MerchantEnum.Pickup
        ? cart?.dvCartConversionFeatureText
        : cart?.pkCartConversionFeatureText) ?? '',
    shouldShowHeaderToggle: Boolean(
      cart?.cart?.items?.length && MOVES[cart.storeSwitchCartType ?? 0].includes(merchant),
    ),
  };

  return { switchCart, headerToggleInfo };
}

const EVERYWHERE = Object.values(MerchantEnum);

/** In which channels a basket of each kind offers the move. */
const MOVES: Record<StoreSwitchCartType, string[]> = {
  [StoreSwitchCartType.Off]: [],
  [StoreSwitchCartType.Delivery]: [MerchantEnum.Delivery],
  [StoreSwitchCartType.Pickup]: [MerchantEnum.Pickup],
  [StoreSwitchCartType.DeliveryPickup]: EVERYWHERE,
};
