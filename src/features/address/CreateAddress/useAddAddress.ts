import { settle } from '#/services/http/answer';
import { readAnswer } from '#/services/http/answerQuery';

import { fetchSavedAddresses, useAddUserMyAddressMutation } from '../data/myAddresses';
import { type AddressFields, savedAddresses, type UserAddress } from '../data/userAddress';

/** Saves a new address. Where the answer got lost, it looks whether the address is there: once is enough. */
export function useAddAddress(): (address: AddressFields) => Promise<UserAddress> {
  const { mutateAsync: add } = useAddUserMyAddressMutation();

  return (address) => {
    const known = readAnswer(savedAddresses)?.map(({ id }) => id);
    const isNew = ({ id, name }: UserAddress) => !known?.includes(id) && name === address.name;
    return settle(
      async () => (await add(address)).data,
      async () => (await fetchSavedAddresses()).find(isNew),
    );
  };
}
