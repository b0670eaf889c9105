import { useEffect, useEffectEvent, useRef } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { translate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { CouponTypeEnums } from '#/services/enums/campaignEnums';
import { hasNoAnswer } from '#/services/http/answer';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useAuthContext } from '#/services/session/auth.context';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { useScreen } from '#/ui/Screen/useScreen';
import { backEndMessage } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import { couponAddedEvent, couponAddedEventFullStory } from '../couponEvents';
import { type AddedCoupon, useAddCouponMutation, type useGetAllCouponQuery } from '../data/coupon';

interface AddCoupon {
  /** The coupons that the user has. */
  query: ReturnType<typeof useGetAllCouponQuery>;
  setCouponState: (code?: string) => void;
}

/** Asks for the code of a coupon that the user has been given, and adds it. */
export function useAddCouponPopup({ query, setCouponState }: AddCoupon): () => void {
  const { navigation } = useScreen<'CampaignsAndCoupons'>();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const { mutateAsync: add } = useAddCouponMutation();

  const send = async (code: string): Promise<Partial<ApiResponse<AddedCoupon[]>>> => {
    const before = query.data;
    try {
      // Not the Turkish capitals: codes are written in plain ones.
      const couponCode = code.toUpperCase();
      return await add({ couponCode, salesChannel: salesChannelId, ...location });
    } catch (error) {
      // The coupon may be there although the answer got lost.
      const { data: now = [] } = hasNoAnswer(error) ? await query.refetch() : {};
      // Only a list from before tells which one is new.
      const brought = before
        ? now.filter(({ id }) => !before.some((coupon) => coupon.id === id))
        : [];
      return { isSuccess: brought.length > 0, errorMessage: backEndMessage(error), data: brought };
    }
  };

  /** Gives the reason of a refusal. */
  const addCode = async (code: string, close: () => void): Promise<string> => {
    const { isSuccess, errorMessage, data } = await send(code);
    if (!isSuccess) {
      // An earlier try, whose answer got lost, may have brought the coupon all the same.
      void query.refetch();
      return errorMessage || translate('BE.unExpectedError');
    }

    const coupon = data?.[0];
    setCouponState(coupon?.couponCode);
    couponAddedEvent(code, merchant, isLoggedIn, coupon?.title);
    Toast.show({
      icon: 'success',
      text: translate(
        coupon?.showTooltip ? 'addCoupon.restaurantNotNear' : 'addCoupon.successMessage',
      ),
    });
    close();
    void query.refetch();
    couponAddedEventFullStory(merchant, 'Coupons Page', coupon);
    if (coupon?.couponType === CouponTypeEnums.VP && navigation.isFocused()) {
      navigation.navigate('Split');
    }
    return '';
  };

  const closeOpen = useRef<() => void>(undefined);
  const leave = useEffectEvent(() => closeOpen.current?.());
  useEffect(() => () => leave(), []);

  return () => {
    closeOpen.current = askForCode(addCode);
  };
}

const SHORTEST_CODE = 4;
const LONGEST_CODE = 15;

/**
 * Shows the popup until it is closed. `add` gets the code and what closes the popup, and gives the reason when it was
 * refused. Returns what closes this popup, and no other that may have taken its place.
 */
function askForCode(add: (code: string, close: () => void) => Promise<string>): () => void {
  let code = '';
  let isBusy = false;
  let isOpen = true;
  let shown: PopupOptions;

  const show = (inputErrorText = '') => {
    if (!isOpen) return;
    shown = {
      title: translate('addCoupon.popupTitle'),
      description: translate('addCoupon.popupDescription'),
      placeholder: translate('coupon.placeholder'),
      inputMaxLength: LONGEST_CODE,
      showMaxLength: false,
      inputErrorText,
      onChangeText: (text) => {
        code = text;
        show();
      },
      primaryButtonText: translate('addCoupon.popupPrimaryButton'),
      primaryButtonDisabled: isBusy || code.length < SHORTEST_CODE,
      onPressPrimaryButton: () => void submit(),
      secondaryButtonText: translate('basket.deleteAllDialog.close'),
      onPressSecondaryButton: close,
    };
    Popup.show(shown);
  };
  const close = () => {
    isOpen = false;
    Popup.hideLoading();
    Popup.hide(shown);
  };
  const submit = async () => {
    if (isBusy) return;
    isBusy = true;
    show();
    Popup.showLoading();
    const refusal = await add(code, close);
    isBusy = false;
    if (!isOpen) return;
    Popup.hideLoading();
    show(refusal);
  };

  show();
  return close;
}
