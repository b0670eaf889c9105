import { useEffect } from 'react';

import { fullstoryErrorLog, fullstoryInfoLog } from '#/analytics/fullstory';
import type { UserProfile } from '#/features/auth/data/profile';
import { useBasketSummaryQuery } from '#/features/basket/data/basketSummary';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { describeError } from '#/services/secrets';
import { useAuthContext } from '#/services/session/auth.context';
import { useForm } from '#/ui/Form/useForm';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { AddressFormPage } from '../AddressForm/AddressFormPage';
import { showPinMismatch } from '../AddressForm/addressPopups';
import { useSaveAddress } from '../AddressForm/useSaveAddress';
import { createAddres, dropLocationEntry } from '../data/myAddresses';
import { useGetBasarsoftLocationQuery } from '../data/place';
import type { Position } from '#/platform/position.types';
import { useGetUserNearByAddressMutation } from '../data/userAddress';
import {
  addAddressClickEvent,
  addAddressPageViewEvent,
  addressAddedEvent,
  addressSuccessfulEventForFirebase,
  addressTypeClickEvent,
} from '../formEvents';
import {
  type AddressFormValues,
  isAtPin,
  valuesForNewAddress,
  withCallingCode,
} from '../rules/addressForm';
import { addressRules } from '../rules/addressRules';
import { useCurrentPosition } from '../useCurrentPosition';
import { leaveNewAddress } from './leaveNewAddress';
import { useAddAddress } from './useAddAddress';

interface NewAddressFormProps {
  pin: Position;
  profile?: UserProfile;
}

export function NewAddressForm({ pin, profile }: NewAddressFormProps) {
  const { params, navigation } = useScreen<'CreateAddress'>();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { deliverySalesChannelId } = useSalesChannelId();
  const { data: summary } = useBasketSummaryQuery(
    { channel: deliverySalesChannelId },
    deliverySalesChannelId !== '',
  );
  const { currentPosition } = useCurrentPosition();
  const { data: place, refetch: askAgain } = useGetBasarsoftLocationQuery(
    pin.latitude,
    pin.longitude,
  );
  const { mutateAsync: askIfNear } = useGetUserNearByAddressMutation(
    currentPosition?.latitude,
    currentPosition?.longitude,
  );
  const addAddress = useAddAddress();
  const { run, saveNearPin } = useSaveAddress();

  useOnChange(isLoggedIn, () => addAddressPageViewEvent(merchant, isLoggedIn));
  useEffect(() => {
    if (place) fullstoryInfoLog(`CreateAddressScreen açıldı ${JSON.stringify(place)}`);
  }, [place]);

  const save = (values: AddressFormValues) =>
    run(async (isStillHere) => {
      const { data } = place ? { data: place } : await askAgain({ throwOnError: true });
      if (!isStillHere()) return;
      if (!data || !isAtPin(values, data)) return showPinMismatch();
      await saveNearPin(values, () => add(values), isStillHere);
    });

  const add = async (values: AddressFormValues) => {
    // Another delivery address would be another basket's.
    const selected = !summary?.totalAmount;
    const request = { ...withCallingCode(values), selected };
    const address = await addAddress(request).catch((error) => {
      fullstoryErrorLog(`addUserMyAddress error: ${describeError(error)}`);
      throw error;
    });

    // It is saved: whatever fails from here on must not look as if it weren't.
    fullstoryInfoLog(`addUserMyAddress ${JSON.stringify({ request, address })}`);
    addAddressClickEvent(merchant, isLoggedIn, values.isComeOut, address.id);
    createAddres(address, selected);
    addressSuccessfulEventForFirebase(merchant, isLoggedIn, values.isComeOut);
    Toast.show({ text: translate('addressAddForm.success'), icon: 'check_circle' });
    addressAddedEvent({ ...values, id: address.id }, profile?.uid);
    if (navigation.isFocused()) leaveNewAddress(params, address.id);
    // Nobody waits for it: without an answer the list only keeps the phone's place.
    if (currentPosition) void askIfNear().then(({ data }) => data && dropLocationEntry(), nothing);
  };

  const form = useForm({
    initial: valuesForNewAddress(pin, params.isComeOut === true, place ?? undefined, profile),
    rules: addressRules,
    onSubmit: save,
  });

  return (
    <AddressFormPage
      form={form}
      buttonText={translate('addressAddForm.button.save')}
      onToggle={(isComeOut) => addressTypeClickEvent(merchant, isLoggedIn, isComeOut)}
    />
  );
}

const nothing = () => undefined;
