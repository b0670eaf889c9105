import { useDeviceAddressControlMutation } from '#/features/checkout/data/addressControl';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { responseResultInfoCodeMessage as codes } from '#/services/enums/responseResult';
import { untilAnswered } from '#/services/http/answer';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import { isDeviceAddressNewerThan, useSetDeviceAddressMutation } from '../data/deviceAddress';
import {
  preparedAddress,
  readDeliveryPlace,
  useSetActiveNearAddressMutation,
} from '../data/myAddresses';
import type { LocationInfo } from '../data/place';
import type { Position } from '#/platform/position.types';
import { questionAboutBasket } from '../questionAboutBasket';

/** The new address may be stored, also where there is no basket that it could affect. */
const MAY_UPDATE: number[] = [
  codes.Success,
  codes.CartNotFound,
  codes.CartItemNotFound,
  codes.DeviceAddressdNotFound,
];

/**
 * Settles with the back end which address a position stands for, at the start and on return to the app. People
 * go on meanwhile: what they choose themselves stays.
 */
export function useAddressChecks() {
  const { mutateAsync: setActiveNearAddress } = useSetActiveNearAddressMutation();
  const { mutateAsync: controlDeviceAddress } = useDeviceAddressControlMutation();
  const { mutateAsync: setDeviceAddress } = useSetDeviceAddressMutation();
  const { deliverySalesChannelId: salesChannelId } = useSalesChannelId();

  /** Has a user order for the address where the phone is. Resolves to whether that is settled. */
  async function checkUser(location: Position, locationInfo?: LocationInfo): Promise<boolean> {
    const placeBefore = readDeliveryPlace();
    const { data } = await setActiveNearAddress(location);
    if (readDeliveryPlace() !== placeBefore) return false;

    const infoCode = data?.responseResult?.infoCode;
    switch (infoCode) {
      case codes.UserAddressNotFound:
      case codes.UserAwayFromAddress:
        preparedAddress({ locationInfo, location });
        return true;
      case codes.StoreAwayFromAddress:
      case codes.Success:
        preparedAddress({
          selectedAddressId: data.address?.id,
          isStoreAwayFromAddress: infoCode === codes.StoreAwayFromAddress,
        });
        return true;
      default:
        return false;
    }
  }

  /**
   * Makes the position a guest's address. Where that would empty the basket, it resolves to the question that
   * the guest has to answer first.
   */
  async function checkGuest(
    { latitude, longitude }: Position,
    onUpdated?: () => void,
  ): Promise<PopupOptions | undefined> {
    const startedAt = Date.now();
    const control = async (isApproved: boolean) => {
      const { data } = await controlDeviceAddress({
        channel: salesChannelId,
        latitude,
        longitude,
        isApproved,
      });
      return data?.responseResult?.infoCode;
    };
    const update = async () => {
      await setDeviceAddress({ lat: latitude, lon: longitude });
      onUpdated?.();
    };

    const infoCode = await control(false);
    if (isDeviceAddressNewerThan(startedAt)) return undefined;
    if (infoCode !== codes.AddressChangeInfo) return void (await update());

    // The answer belongs to the position that was asked about, not to where the phone is by now.
    const move = async () => {
      const result = await untilAnswered(() => control(true));
      if (!MAY_UPDATE.includes(result ?? NaN)) throw new Error(`Address control: ${result}`);
      await update();
      Popup.hide(question);
    };
    // A failure leaves the question open.
    const moveOnce = onePressAtATime();
    const confirm = () => void moveOnce(() => behindVeil(move)).catch(showBackEndToast);
    const question = { ...questionAboutBasket(confirm), isAboveAllPages: true };
    return question;
  }

  return { checkUser, checkGuest };
}
