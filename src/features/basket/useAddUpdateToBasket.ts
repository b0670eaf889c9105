import { useNavigation } from '@react-navigation/native';

import { fullstoryErrorLog } from '#/analytics/fullstory';
import { insiderAddedToCart } from '#/analytics/insider';
import { fetchSavedAddresses } from '#/features/address/data/myAddresses';
import { areAddressesKnown } from '#/features/address/data/userAddress';
import { openLocationSettings } from '#/features/address/locationPermission';
import { useAddress } from '#/features/address/useAddress';
import { useProfile } from '#/features/auth/data/profile';
import type { ItemOption, Product } from '#/features/restaurant/data/product';
import { addToCartEvent } from '#/features/restaurant/productEvents';
import { asSoldIn } from '#/features/restaurant/rules/choicePrices';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { describeError } from '#/services/secrets';
import { useAuthContext } from '#/services/session/auth.context';
import { useGoBack } from '#/ui/Header/useGoBack';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';

import { forgetBasket } from './data/basket';
import { useAddLine, useChangeLine } from './data/basketLine';
import { isDone, meaningOf } from './data/basketResult';
import { type ChangeAnswer, changeOnce, keepBasket, lineGoneCheck } from './data/changes';
import { useEmptyBasket } from './data/emptyBasket';
import { handleRecommendation, readRecommendations } from './data/recommendation';
import { showCreateAddressPopup } from './showCreateAddressPopup';
import { errorMessageToast, showBasketInfo } from './showBasketInfo';

const BASKET_PAGES = ['Basket', 'BasketTab'];

export interface AddRequest {
  /** The line to change; a new one without it. */
  itemId?: string;
  salesChannelId: string;
  storeId: string;
  productId: string;
  productName?: string;
  quantity: number;
  productData: Product;
  /** Nothing while a group lacks its choices: then nothing is sent. */
  itemOptions: ItemOption[] | null | undefined;
}

/**
 * Puts a product into the basket, or changes its line, and closes the page on which that was asked for. Gives what
 * the back end answered; nothing when nothing was sent, or no answer came.
 */
export function useAddUpdateToBasket() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location, addressTitle, deliveryAddressData } = useAddress();
  const profile = useProfile();
  const addLine = useAddLine();
  const changeLine = useChangeLine();
  const emptyBasket = useEmptyBasket();

  const addUpdateToBasket = async (request: AddRequest): Promise<ChangeAnswer | undefined> => {
    if (!request.itemOptions) return undefined;
    // What went wrong the last time must not stand above the basket that is as wanted. So with all its changes.
    Toast.hide();
    if (isLoggedIn && merchant === MerchantEnum.Delivery && !deliveryAddressData?.id) {
      askForAddress();
      return undefined;
    }
    const isGone = lineGoneCheck(request.salesChannelId, request.itemId ?? '');
    const answer = await behindVeil(() =>
      changeOnce(wishOf(request), async () => {
        if (!isGone()) return sendLine(request);
        leavePage();
        return undefined;
      }),
    ).catch(failed('addUpdateToBasket createOrUpdate error'));
    return answer && keepOrExplain(answer, request);
  };

  /** Whose addresses could not be read may have one, and needs no other: the next press knows. */
  const askForAddress = () => {
    if (areAddressesKnown()) return showCreateAddressPopup();
    void fetchSavedAddresses().catch(() => undefined);
    errorMessageToast();
  };

  const sendLine = (request: AddRequest): Promise<ChangeAnswer> => {
    const { itemId, salesChannelId, productId, productData, storeId, quantity } = request;
    const place = {
      channel: salesChannelId,
      VersionNumber: 1,
      address: addressTitle,
      ...location,
    } as const;
    const cartItem = {
      productId,
      productName: request.productName ?? productData.name,
      storeId,
      quantity,
      itemOptions: request.itemOptions ?? [],
    };
    return itemId
      ? changeLine({ ...place, cartItem: { ...cartItem, itemId } })
      : addLine({ ...place, cartItem });
  };

  const failed = (label: string) => (error: unknown) => {
    fullstoryErrorLog(`${label}: ${describeError(error)}`);
    Popup.hideLoading();
    Popup.hide();
    errorMessageToast();
    return undefined;
  };

  const keepOrExplain = async (
    answer: ChangeAnswer,
    request: AddRequest,
  ): Promise<ChangeAnswer> => {
    const { responseResult: basketResponseResult } = answer;
    const { salesChannelId, productData } = request;
    const { isDone, mayBeGone } = meaningOf(basketResponseResult);
    if (mayBeGone) forgetBasket(salesChannelId);
    if (isDone) {
      handleRecommendation(readRecommendations(salesChannelId), productData);
      insiderAddedToCart(answer);
      keep(answer, request);
      return answer;
    }

    switch (basketResponseResult.infoCode) {
      case Code.AllStoreMustSame:
        return askToReplace(answer, request);
      case Code.UserAddressNotFound:
        showCreateAddressPopup();
        break;
      case Code.DeviceAddressdNotFound:
        if (merchant === MerchantEnum.Delivery && !location) askForLocation(basketResponseResult);
        else errorMessageToast();
        break;
      case Code.StoreDontWorkToAddress:
        // Whoever collects the food has no address that could be too far away.
        if (merchant === MerchantEnum.Pickup) errorMessageToast();
        else showBasketInfo({ basketResponseResult });
        break;
      default:
        showBasketInfo({ basketResponseResult });
    }
    return answer;
  };

  const keep = (answer: ChangeAnswer, { salesChannelId, productData, quantity }: AddRequest) => {
    keepBasket(salesChannelId, answer);
    const product = asSoldIn(salesChannelId, productData);
    addToCartEvent(merchant, answer, isLoggedIn, product, quantity, profile?.uid);
    leavePage();
    tellRemark(answer.remark);
  };

  /**
   * What else is to be said of a basket that has got its product. The basket's own page says itself what still holds, as that
   * the restaurant has closed, but not which products have just gone.
   */
  const tellRemark = (remark: ResponseResult | undefined) => {
    const { isRemark, toldIn } = meaningOf(remark);
    if (!remark || !isRemark) return;
    if (toldIn === 'popup' && BASKET_PAGES.includes(currentRouteName())) return;
    // Whoever collects the food has no address that could be too far away.
    const isOfAddress = remark.infoCode === Code.StoreDontWorkToAddress;
    if (merchant !== MerchantEnum.Pickup || !isOfAddress) {
      showBasketInfo({ basketResponseResult: remark });
    }
  };

  /** The user may have left while the answer was on its way. */
  const leavePage = () => {
    if (navigation.isFocused()) goBack();
  };

  const askForLocation = (basketResponseResult: ResponseResult) =>
    showBasketInfo({
      basketResponseResult,
      buttonGrid: 'vertical',
      primaryButtonText: 'basket.result.location',
      onPressConfirm: () => {
        void openLocationSettings();
        Popup.hide();
      },
      showSecondaryButton: true,
      onPressClose: leavePage,
    });

  /** A basket holds the products of one restaurant: the user decides which one. */
  const askToReplace = (refused: ChangeAnswer, request: AddRequest) =>
    new Promise<ChangeAnswer>((resolve) => {
      showBasketInfo({
        basketResponseResult: refused.responseResult,
        topIcon: 'danger_warning',
        primaryButtonText: 'basket.result.confirm',
        onPressConfirm: () =>
          void changeOnce(wishOf(request), async () =>
            resolve((await replaceBasket(request)) ?? refused),
          ),
        showSecondaryButton: true,
        onPressClose: () => {
          resolve(refused);
          leavePage();
        },
        onUnanswered: () => resolve(refused),
      });
    });

  const replaceBasket = async (request: AddRequest): Promise<ChangeAnswer | undefined> => {
    Popup.showLoading();
    const isEmptied = await emptyBasket({ channel: request.salesChannelId, ...location }).then(
      () => true,
      failed('onAllStoreMustSameConfirm deleteAllBasket error'),
    );
    if (!isEmptied) return undefined;
    const answer = await sendLine(request).catch(
      failed('onAllStoreMustSameConfirm Basket createOrUpdate error'),
    );
    Popup.hideLoading();
    if (!answer) return undefined;
    if (isDone(answer.responseResult)) {
      Popup.hide();
      keep(answer, request);
    } else {
      showBasketInfo({ basketResponseResult: answer.responseResult });
    }
    return answer;
  };

  return { addUpdateToBasket };
}

/** Two presses with the same wish are one. */
const wishOf = ({ productData: _, ...wish }: AddRequest) => wish;
