import { useState } from 'react';

import { useScreen } from '#/ui/Screen/useScreen';

import { useGetMyAddresses } from '../data/myAddresses';
import type { UserAddress } from '../data/userAddress';
import { EditAddressForm } from './EditAddressForm';

/** Changes a saved address, deletes it, or sets its pin right. */
export function EditAddressScreen() {
  const { params } = useScreen<'EditAddress'>();
  const saved = useGetMyAddresses().find(({ id }) => id === params.addressId);
  // The page goes on showing the address as it was opened, also when it has just been deleted.
  const [address, setAddress] = useState(saved);
  if (!address && saved) setAddress(saved);
  return address?.id ? <EditAddressForm address={address satisfies UserAddress} /> : null;
}
