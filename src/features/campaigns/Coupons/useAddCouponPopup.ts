import { useAddress } from '#/features/address/useAddress';
import { translate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { CouponTypeEnums } from '#/services/enums/campaignEnums';
import { settle } from '#/services/http/answer';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useAuthContext } from '#/services/session/auth.context';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { useScreen } from '#/ui/Screen/useScreen';
import { backEndMessage } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import { couponAddedEvent, couponAddedEventFullStory } from '../couponEvents';
import { type AddedCoupon, findCoupon, useAddCouponMutation } from '../data/coupon';

interface AddCoupon {
  /** Asks for the list again. */
  refetch: () => unknown;
  /** Has the list show the coupon with a code. */
  setCouponState: (code?: string) => void;
}

/** Asks for the code of a coupon that the user has been given, and adds it. */
export function useAddCouponPopup({ refetch, setCouponState }: AddCoupon): () => void {
  const { navigation } = useScreen<'CampaignsAndCoupons'>();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const { mutateAsync: add } = useAddCouponMutation();

  const send = (couponCode: string): Promise<Partial<ApiResponse<AddedCoupon[]>>> =>
    settle(
      async () => {
        const answer = await add({ couponCode, salesChannel: salesChannelId, ...location });
        return answer.isSuccess === undefined ? undefined : answer;
      },
      async () => {
        const coupon = await findCoupon(couponCode);
        return coupon && { isSuccess: true, data: [coupon] };
      },
    ).catch((error) => ({ errorMessage: backEndMessage(error) }));

  /** Gives the reason of a refusal. */
  const addCode = async (code: string, close: () => void): Promise<string> => {
    // Not the Turkish capitals: codes are written in plain ones.
    const couponCode = code.toUpperCase();
    const { isSuccess, errorMessage, data } = await send(couponCode);
    if (!isSuccess) {
      // Who holds it already may not see it: a list shows what counts in its channel, and what was added on it.
      void findCoupon(couponCode).then((held) => setCouponState(held?.couponCode));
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
    refetch();
    couponAddedEventFullStory(merchant, 'Coupons Page', coupon);
    if (coupon?.couponType === CouponTypeEnums.VP && navigation.isFocused()) {
      navigation.navigate('Split');
    }
    return '';
  };

  return () => askForCode(addCode);
}

const SHORTEST_CODE = 4;
const LONGEST_CODE = 15;

/**
 * Shows the popup until it is closed. `add` gets the code and what closes the popup, and gives the reason when it was
 * refused.
 */
function askForCode(add: (code: string, close: () => void) => Promise<string>): void {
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
      onUnanswered,
    };
    Popup.show(shown);
  };
  /** Gone with its page: no reason of a refusal brings it back above another. */
  const onUnanswered = () => {
    isOpen = false;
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
    if (isOpen) {
      Popup.hideLoading();
      show(refusal);
    } else if (refusal) Toast.show({ text: refusal });
  };

  show();
}
