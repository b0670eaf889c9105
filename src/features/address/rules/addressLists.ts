import type { MyAddress } from '../data/myAddresses';
import type { UserAddress } from '../data/userAddress';

/** The addresses to whose door orders are brought. */
export const getDeliveryToMyAddressData = (list: UserAddress[]): UserAddress[] =>
  list.filter(({ isComeOut }) => !isComeOut);

/** The places outside that orders are brought to. */
export const getDeliveryToOutsideData = (list: UserAddress[]): UserAddress[] =>
  list.filter(({ isComeOut }) => isComeOut);

const isUnverified = (address: MyAddress) => Boolean(address.id && address.forceAddressUpdate);

/** The selected address, if the user has to look at its pin again. */
export const isSelectedUnverifiedAddressFunc = (list: MyAddress[] = []): MyAddress[] =>
  list.filter((address) => address.selected && isUnverified(address));

export const isUnverifiedAddressCheck = (list: MyAddress[] | undefined, id?: string): boolean =>
  list?.some((address) => address.id === id && isUnverified(address)) ?? false;
