import { useRef } from 'react';

import { settle } from '#/services/http/answer';
import { readAnswer } from '#/services/http/answerQuery';

import { fetchSavedAddresses, useAddUserMyAddressMutation } from '../data/myAddresses';
import { type AddressFields, savedAddresses, type UserAddress } from '../data/userAddress';

/**
 * Saves a new address once, however often people have to try. Where the answer got lost, it looks whether the address is
 * there; where nobody could tell, the next try looks first.
 */
export function useAddAddress(): (address: AddressFields) => Promise<UserAddress> {
  const { mutateAsync: add } = useAddUserMyAddressMutation();
  /** The addresses before the first try. */
  const known = useRef<UserAddress[]>(undefined);

  return async (address) => {
    const isFirstTry = known.current === undefined;
    const before = known.current ?? readAnswer(savedAddresses) ?? [];
    known.current = before;
    const find = async () =>
      (await fetchSavedAddresses()).find(
        ({ id, name }) => name === address.name && !before.some((one) => one.id === id),
      );
    const save = async () => (await add(address)).data;
    return (isFirstTry ? undefined : await find()) ?? settle(save, find);
  };
}
