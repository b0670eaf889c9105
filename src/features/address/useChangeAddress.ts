import { fetchBasket } from '#/features/basket/data/basket';
import { useCheckoutAddressControlMutation } from '#/features/checkout/data/addressControl';
import { type TextKey, translate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { untilAnswered } from '#/services/http/answer';
import { inTurn } from '#/services/inTurn';
import { logger } from '#/services/logger/logger';
import { clearScreenParams } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { perSession } from '#/services/session/currentSession';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import { useUserSelectAddressMutation } from './data/myAddresses';
import type { UserAddress } from './data/userAddress';
import { addressChangedViewEvent, selectAddressEventForFirebase } from './events';
import { questionAboutBasket } from './questionAboutBasket';

type Address = Pick<UserAddress, 'id' | 'isComeOut' | 'forceAddressUpdate'>;

interface ChangeOptions {
  /** Whose basket has to come along. */
  salesChannelId?: string;
  isFromSheet?: boolean;
  /** Runs once somebody has given their basket up for the new address. */
  onApproved?: () => void;
}

const MAY_SELECT: (number | undefined)[] = [
  Code.Success,
  Code.CartNotFound,
  Code.CartAddressNotFound,
];

const TROUBLES: Partial<Record<number, TextKey>> = {
  [Code.CartNotFound]: 'checkout.address.CartNotFound',
  [Code.AddressChangeError]: 'checkout.address.AddressChangeError',
};

const oneByOne = inTurn();

const wishes = perSession<{ last?: { addressId: string } }>(() => ({}));

/**
 * Who chooses another address meanwhile has changed their mind: the change before it is left where it stands. The same
 * one again changes nothing.
 */
function wishFor(addressId: string) {
  if (wishes().last?.addressId === addressId) return undefined;
  const wish = { addressId };
  wishes().last = wish;
  const isWanted = () => wishes().last === wish;
  const end = () => {
    if (isWanted()) wishes().last = undefined;
  };
  return { isWanted, end };
}

/**
 * Has orders go to another address of the user's. The back end says first whether the basket can come along;
 * where it cannot, the user decides. All of it goes on when the list that it was chosen from has closed.
 */
export function useChangeAddress({
  salesChannelId,
  isFromSheet = false,
  onApproved,
}: ChangeOptions): (address: Address) => void {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { mutateAsync: control } = useCheckoutAddressControlMutation();
  const { mutateAsync: select } = useUserSelectAddressMutation();

  /** Resolves to whether orders go there now. */
  async function change(address: Address, isApproved = false): Promise<boolean> {
    const wish = wishFor(address.id);
    if (!wish) return false;
    const { isWanted, end } = wish;

    return oneByOne(async () => {
      if (!isWanted()) return false;
      return behindVeil(() => checkAndSelect(address, isApproved, isWanted));
    })
      .catch((error) => {
        logger.error('Address change error', String(error));
        if (isWanted()) showBackEndToast(error);
        return false;
      })
      .finally(() => {
        end();
        clearScreenParams('RestaurantDetail', 'campaignProducts');
        // The back end has emptied it, also when its answer got lost.
        if (isApproved) void fetchBasket(salesChannelId);
      });
  }

  async function checkAndSelect(address: Address, isApproved: boolean, isWanted: () => boolean) {
    const addressId = address.id;
    const { data } = await untilAnswered(() =>
      control({ addressId, channel: salesChannelId, isApproved }),
    );
    if (!isWanted()) return false;

    const result = data?.responseResult?.infoCode;
    // The basket that was given up is gone already when the first answer got lost.
    const infoCode = isApproved && result === Code.CartNotFound ? Code.Success : result;
    if (infoCode === Code.AddressChangeInfo) {
      ask(address);
      return false;
    }
    const maySelect = MAY_SELECT.includes(infoCode);
    // A newer back end may give other reasons.
    const trouble = TROUBLES[infoCode ?? NaN] ?? (maySelect ? undefined : 'checkout.address.Error');
    if (trouble) {
      CustomBottomSheet.hide();
      Toast.show({ text: translate(trouble) });
    }
    if (!maySelect) return false;

    const isSuccess = infoCode === Code.Success;
    // The chooser stays open for an address that has to be verified next.
    if (!isSuccess || !address.forceAddressUpdate) CustomBottomSheet.hide();
    if (isSuccess) addressChangedViewEvent(merchant, addressId, isFromSheet, address.isComeOut);
    await untilAnswered(() => select({ addressId }));
    if (isSuccess || isFromSheet) selectAddressEventForFirebase(merchant, isLoggedIn);
    return true;
  }

  function ask(address: Address) {
    const approve = async () => {
      Popup.hide();
      if (await change(address, true)) onApproved?.();
    };
    Popup.show(questionAboutBasket(() => void approve()));
    CustomBottomSheet.hide();
  }

  return (address) => void change(address);
}
