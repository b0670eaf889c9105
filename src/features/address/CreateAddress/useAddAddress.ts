import { isAxiosError } from 'axios';

import { useAddUserMyAddressMutation } from '../data/myAddresses';
import {
  type AddressFields,
  fetchSavedAddresses,
  readSavedAddresses,
  type UserAddress,
} from '../data/userAddress';

/** Saves a new address. Where the answer got lost, it looks whether the address is there: once is enough. */
export function useAddAddress(): (address: AddressFields) => Promise<UserAddress> {
  const { mutateAsync: add } = useAddUserMyAddressMutation();

  return async (address) => {
    const known = readSavedAddresses().map(({ id }) => id);
    try {
      return (await add(address)).data;
    } catch (error) {
      if (!isAxiosError(error) || error.response) throw error;
      const saved = await fetchSavedAddresses().catch(() => []);
      const isNew = ({ id, name }: UserAddress) => !known.includes(id) && name === address.name;
      const found = saved.find(isNew);
      if (!found) throw error;
      return found;
    }
  };
}
