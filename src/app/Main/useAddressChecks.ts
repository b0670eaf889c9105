import type { LocationInfo } from '#/features/address/data/place';
import type { Position } from '#/features/address/data/position';
import type { UserAddress } from '#/features/address/data/userAddress';
import {
  preparedAddress,
  useSetActiveNearAddressMutation,
} from '#/features/address/data/myAddresses';
import { useSetDeviceAddressMutation } from '#/features/address/data/deviceAddress';
import { useDeviceAddressControlMutation } from '#/features/checkout/data/addressControl';
import { translate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { responseResultInfoCodeMessage as codes } from '#/services/enums/responseResult';
import { logger } from '#/services/logger/logger';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';

interface UserCheck {
  location: Position;
  locationInfo?: LocationInfo;
  addressData: UserAddress[];
  /** The place has changed while the app was open: what is on the screens has to be asked for again. */
  isUpdateQuery?: boolean;
}

/** The new address may be stored, also where there is no basket that it could affect. */
const MAY_UPDATE: number[] = [
  codes.Success,
  codes.CartNotFound,
  codes.CartItemNotFound,
  codes.DeviceAddressdNotFound,
];

/** Settles with the back end which address a position stands for, at the start and on return to the app. */
export function useAddressChecks() {
  const { mutateAsync: setActiveNearAddress } = useSetActiveNearAddressMutation();
  const { mutateAsync: controlDeviceAddress } = useDeviceAddressControlMutation();
  const { mutateAsync: setDeviceAddress } = useSetDeviceAddressMutation();
  const { deliverySalesChannelId: channel } = useSalesChannelId();

  /** Puts the address where the user is first. Resolves to whether the list has changed. */
  async function checkUser({ location, locationInfo, ...prepared }: UserCheck): Promise<boolean> {
    const { data } = await setActiveNearAddress(location);
    const infoCode = data?.responseResult?.infoCode;
    switch (infoCode) {
      case codes.UserAddressNotFound:
      case codes.UserAwayFromAddress:
        preparedAddress({ ...prepared, locationInfo, location });
        return true;
      case codes.StoreAwayFromAddress:
      case codes.Success:
        preparedAddress({
          ...prepared,
          selectedAddressId: data.address?.id,
          isStoreAwayFromAddress: infoCode === codes.StoreAwayFromAddress,
        });
        return true;
      default:
        return false;
    }
  }

  /** Makes the position the guest's address; asks first when that would empty the basket. */
  async function checkGuest({ latitude, longitude }: Position, onUpdated?: () => void) {
    const control = async (isApproved: boolean) => {
      const { data } = await controlDeviceAddress({ channel, latitude, longitude, isApproved });
      return data?.responseResult?.infoCode;
    };
    const update = async () => {
      await setDeviceAddress({ lat: latitude, lon: longitude });
      onUpdated?.();
    };

    if ((await control(false)) !== codes.AddressChangeInfo) return update();

    askToEmptyBasket(async () => {
      // The answer belongs to the position that was asked about, not to where the phone is by now.
      if (MAY_UPDATE.includes((await control(true)) ?? NaN)) await update();
    });
  }

  return { checkUser, checkGuest };
}

function askToEmptyBasket(onConfirm: () => Promise<void>) {
  const question: PopupOptions = {
    topIcon: 'danger_circle',
    title: translate('checkout.address.addressChangeInfo.title'),
    description: translate('checkout.address.addressChangeInfo.description'),
    primaryButtonText: translate('checkout.address.confirm'),
    onPressPrimaryButton: () => {
      // A failed call leaves the question open.
      onConfirm()
        .then(() => Popup.hide(question))
        .catch((error) => logger.error('Address change error', String(error)));
    },
    secondaryButtonText: translate('checkout.address.cancel'),
    onPressSecondaryButton: () => Popup.hide(),
    buttonGrid: 'horizontal',
  };
  Popup.show(question);
}
