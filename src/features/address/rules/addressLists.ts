import type { MyAddress } from '../data/myAddresses';

/** The addresses to whose door orders are brought. */
export const getDeliveryToMyAddressData = (list: MyAddress[]): MyAddress[] =>
  list.filter(({ id, isComeOut }) => id && !isComeOut);

/** The places outside that orders are brought to. */
export const getDeliveryToOutsideData = (list: MyAddress[]): MyAddress[] =>
  list.filter(({ isComeOut }) => isComeOut);

/** The selected address, if the user has to look at its pin again. */
export const isSelectedUnverifiedAddressFunc = (list: MyAddress[] = []): MyAddress[] =>
  list.filter(({ selected, forceAddressUpdate }) => selected && forceAddressUpdate);

export const isUnverifiedAddressCheck = (list: MyAddress[] | undefined, id?: string): boolean =>
  list?.some((address) => address.id === id && address.forceAddressUpdate) ?? false;
