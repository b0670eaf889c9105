import { readMyAddresses, useAddressList } from '#/features/address/data/myAddresses';
import type { UserAddress } from '#/features/address/data/userAddress';
import { useChangeAddress } from '#/features/address/useChangeAddress';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';

/**
 * The user's saved addresses and the one that the order goes to. The place where the phone is can be selected, too,
 * but nobody can deliver there. Nor does an order go to an address that only stands in for one that is gone.
 */
export function useDeliveryAddress() {
  const { saved, isLoading, hasFailed, failures } = useAddressList();
  const active = saved.find(({ selected }) => selected);
  const isToChooseAnew = active?.isStandIn === true;
  return {
    // While nobody knows, the list of addresses says so: nobody should save their home again.
    hasSaved: saved.length > 0 || isLoading || hasFailed,
    selected: isToChooseAnew ? undefined : active,
    isToChooseAnew,
    hasFailed,
    failures,
  };
}

/**
 * Returns to the checkout with a new address. It was saved unselected, since the basket belongs to another one: the
 * back end says whether the basket can come along.
 */
export function useDeliverToNewAddress(): (addressId: UserAddress['id']) => void {
  const { salesChannelId } = useSalesChannelId();
  const changeAddress = useChangeAddress({ salesChannelId });

  return (addressId) => {
    navigationRef.navigate('Checkout');
    const added = readMyAddresses().find(({ id }) => id === addressId);
    if (added?.id && !added.selected) changeAddress(added);
  };
}
