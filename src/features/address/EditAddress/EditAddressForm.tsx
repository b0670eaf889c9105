import { useEffect } from 'react';

import { fullstoryErrorLog, fullstoryInfoLog } from '#/analytics/fullstory';
import { fetchBasket } from '#/features/basket/data/basket';
import { useCheckoutAddressControlMutation } from '#/features/checkout/data/addressControl';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { untilAnswered } from '#/services/http/answer';
import { describeError } from '#/services/secrets';
import { useAuthContext } from '#/services/session/auth.context';
import { changesOf } from '#/ui/Form/changesOf';
import { useForm } from '#/ui/Form/useForm';
import { useHeader } from '#/ui/Header/useHeader';
import { Popup } from '#/ui/Popup/Popup';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { AddressFormPage } from '../AddressForm/AddressFormPage';
import { closeAddressForm } from '../AddressForm/closeAddressForm';
import { useSaveAddress } from '../AddressForm/useSaveAddress';
import {
  fetchSavedAddresses,
  useAddressList,
  useUpdateUserMyAddressMutation,
} from '../data/myAddresses';
import { useGetBasarsoftLocationQuery } from '../data/place';
import type { UserAddress } from '../data/userAddress';
import {
  addressDeletedEvent,
  addressUpdatedEvent,
  deleteAddressIconClickEvent,
  insiderDeleteAddress,
} from '../events';
import {
  type AddressFormValues,
  valuesOfSavedAddress,
  withCallingCode,
} from '../rules/addressForm';
import { addressRules } from '../rules/addressRules';
import { positionOf } from '../rules/positionOf';
import { showBasketIsGone } from './showBasketIsGone';
import { useDeleteAddress } from './useDeleteAddress';

type Values = UserAddress & AddressFormValues;

export function EditAddressForm({ address }: { address: UserAddress }) {
  const { params, navigation } = useScreen<'EditAddress'>();
  const { latitude, longitude, fromPage } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const channelIds = useSalesChannelId();
  const { saved } = useAddressList();
  const { data: place } = useGetBasarsoftLocationQuery(latitude, longitude);
  const { mutateAsync: updateAddress } = useUpdateUserMyAddressMutation();
  const deleteAddress = useDeleteAddress(address.id);
  const { mutateAsync: control } = useCheckoutAddressControlMutation();
  const { run, saveNearPin } = useSaveAddress();

  useEffect(() => {
    fullstoryInfoLog(`EditAddressScreen açıldı ${JSON.stringify(address)}`);
  }, [address]);

  const isFromCheckout = fromPage === 'Checkout';
  const close = () => {
    if (navigation.isFocused()) closeAddressForm();
  };

  const save = (values: Values) =>
    run(async (isStillHere) => {
      // A spot outside may have been saved without them.
      const { street = '', buildingNumber = '' } = address;
      const isSamePlace = values.street === street && values.buildingNumber === buildingNumber;
      const send = (isHere: () => boolean) => update(values, isHere);
      await (isSamePlace ? send(isStillHere) : saveNearPin(values, send, isStillHere));
    });

  const update = async (values: Values, isStillHere: () => boolean) => {
    // As the form shows it: a field that was never filled has not changed.
    const before = valuesOfSavedAddress(address);
    const now = (await fetchSavedAddresses()).find(({ id }) => id === address.id) ?? address;
    if (!isStillHere()) return;
    const request = withCallingCode({ ...valuesOfSavedAddress(now), ...changesOf(before, values) });
    const { data } = await untilAnswered(() => updateAddress(request)).catch((error) => {
      fullstoryErrorLog(`updateAddressMutation error: ${describeError(error)}`);
      throw error;
    });
    // Nobody waits for it: where the basket doesn't come along, the next page says so.
    if (isFromCheckout) void checkBasket();
    fullstoryInfoLog(`updateAddressMutation ${JSON.stringify({ request, data })}`);
    Toast.show({ text: translate('updateAddressSuccess'), icon: 'check_circle' });
    addressUpdatedEvent(merchant, withCallingCode(values), withCallingCode(before), isLoggedIn);
    close();
  };

  const checkBasket = async () => {
    const salesChannelId = channelIds.salesChannelId ?? channelIds.deliverySalesChannelId;
    const answer = await control({
      addressId: address.id,
      channel: salesChannelId,
      isApproved: true,
    }).catch(() => undefined);
    const { infoCode, infoData } = answer?.data?.responseResult ?? {};
    if (infoCode === Code.Success && infoData?.includes('SuccessCartDelete')) showBasketIsGone();
    await fetchBasket(salesChannelId);
  };

  const remove = async () => {
    const wasActive = saved.some(({ id, selected }) => selected && id === address.id);
    await deleteAddress().catch((error) => {
      fullstoryErrorLog(`deleteAddressMutation error: ${describeError(error)}`);
      throw error;
    });
    // The back end may have kept the basket for the address that is active now.
    if (wasActive) void fetchBasket(channelIds.deliverySalesChannelId);
    fullstoryInfoLog(`deleteAddressMutation ${JSON.stringify({ addressId: address.id })}`);
    insiderDeleteAddress();
    Toast.show({ text: translate('deleteAddressSuccess'), icon: 'check_circle' });
    addressDeletedEvent();
    close();
  };

  const askToDelete = () => {
    deleteAddressIconClickEvent();
    Popup.ask({
      topIcon: 'danger_circle',
      title: translate('deleteAddressTitle'),
      description: translate('deleteAddressDescription'),
      buttonGrid: 'horizontal',
      primaryButtonText: translate('deleteAddress.button.delete'),
      onPressPrimaryButton: () => void run(remove),
      secondaryButtonText: translate('deleteAddress.button.cancel'),
    });
  };

  // The last address stays: orders need one.
  const mayDelete = saved.length > 1;
  useHeader({ actions: mayDelete ? [{ source: 'trash', onPress: askToDelete }] : undefined });

  const position = positionOf(params);
  const pin = position && place ? { position, place } : undefined;
  const form = useForm({
    initial: valuesOfSavedAddress(address, pin),
    rules: addressRules,
    onSubmit: save,
  });

  return (
    <AddressFormPage
      form={form}
      buttonText={translate('addressEditForm.button.update')}
      isEdit={!isFromCheckout}
    />
  );
}
