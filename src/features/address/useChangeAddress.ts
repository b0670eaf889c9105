import { fetchBasket } from '#/features/basket/data/basket';
import { useCheckoutAddressControlMutation } from '#/features/checkout/data/addressControl';
import { type TextKey, translate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { logger } from '#/services/logger/logger';
import { clearScreenParams } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { Toast } from '#/ui/Toast/Toast';

import { useUserSelectAddressMutation } from './data/myAddresses';
import type { UserAddress } from './data/userAddress';
import { addressChangedViewEvent, selectAddressEventForFirebase } from './events';
import { questionAboutBasket } from './questionAboutBasket';

type Address = Pick<UserAddress, 'id' | 'isComeOut' | 'forceAddressUpdate'>;

interface ChangeOptions {
  /** Whose basket has to come along. */
  channel?: string;
  isFromSheet?: boolean;
  /** Runs when somebody has given their basket up for it. */
  onApproved?: () => void;
}

const MAY_SELECT: (number | undefined)[] = [
  Code.Success,
  Code.CartNotFound,
  Code.CartAddressNotFound,
];

const TROUBLES: Partial<Record<number, TextKey>> = {
  [Code.Error]: 'checkout.address.Error',
  [Code.CartNotFound]: 'checkout.address.CartNotFound',
  [Code.AddressChangeError]: 'checkout.address.AddressChangeError',
};

/** One change at a time in the whole app: the answer to one must not bring about another. */
const changeOnce = oneAtATime();

/**
 * Has orders go to another address of the user's. The back end says first whether the basket can come along;
 * where it cannot, the user decides. All of it goes on when the list that it was chosen from has closed.
 */
export function useChangeAddress({
  channel,
  isFromSheet = false,
  onApproved,
}: ChangeOptions): (address: Address) => void {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { mutateAsync: control } = useCheckoutAddressControlMutation();
  const { mutateAsync: select } = useUserSelectAddressMutation();

  const change = (address: Address, isApproved = false) =>
    changeOnce(() =>
      behindVeil(async () => {
        const { data } = await control({ addressId: address.id, channel, isApproved });
        await settle(address, data?.responseResult?.infoCode);
      })
        .catch((error) => logger.error('Address change error', String(error)))
        .finally(() => {
          clearScreenParams('RestaurantDetail', 'campaignProducts');
          // The back end has emptied it, also when its answer got lost.
          if (isApproved) void fetchBasket(channel);
        }),
    );

  async function settle(address: Address, infoCode?: number) {
    if (infoCode === Code.AddressChangeInfo) return ask(address);

    const trouble = TROUBLES[infoCode ?? NaN];
    if (trouble) {
      CustomBottomSheet.hide();
      Toast.show({ text: translate(trouble) });
    }
    if (!MAY_SELECT.includes(infoCode)) return;

    const isSuccess = infoCode === Code.Success;
    // The chooser stays open for an address that has to be verified next.
    if (!isSuccess || !address.forceAddressUpdate) CustomBottomSheet.hide();
    if (isSuccess) addressChangedViewEvent(merchant, address.id, isFromSheet, address.isComeOut);
    await select({ addressId: address.id });
    if (isSuccess || isFromSheet) selectAddressEventForFirebase(merchant, isLoggedIn);
  }

  function ask(address: Address) {
    const approve = () => {
      Popup.hide();
      void change(address, true).then(onApproved);
    };
    Popup.show(questionAboutBasket(approve));
    CustomBottomSheet.hide();
  }

  return (address) => void change(address);
}
