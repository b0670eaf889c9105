import { useState } from 'react';

import { useScreen } from '#/ui/Screen/useScreen';

import { useSavedAddress } from '../data/myAddresses';
import { EditAddressForm } from './EditAddressForm';

/** Changes a saved address, deletes it, or sets its pin right. */
export function EditAddressScreen() {
  const { params } = useScreen<'EditAddress'>();
  const saved = useSavedAddress(params.addressId);
  // The page goes on showing the address as it was opened, also when it has just been deleted.
  const [address, setAddress] = useState(saved);
  if (!address && saved) setAddress(saved);
  return address ? <EditAddressForm address={address} /> : null;
}
