import { joinPath } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { clientState } from '#/services/query/clientState';

import { addressKeyFactory } from './addressKeyFactory';
import { refreshListsForSelection, refreshLocationDependentLists } from './locationDependentLists';
import type { LocationInfo } from './place';
import type { Position } from './position';
import type { AddressFields, UserAddress } from './userAddress';

/** Fields that the other kind of entry has: readable on both, absent here. */
type Lacks<Fields> = { [Field in keyof Fields]?: undefined };

type SavedEntry = UserAddress & Lacks<Omit<LocationInfo, keyof UserAddress>>;

/** The place where the phone is, as an entry of the address list. It has no id, and always stands first. */
export type CurrentLocationEntry = LocationInfo &
  Position & { selected?: boolean } & Lacks<
    Omit<UserAddress, keyof LocationInfo | keyof Position | 'selected'>
  >;

/** An entry of the list from which a signed-in user picks where to deliver. */
export type MyAddress = SavedEntry | CurrentLocationEntry;

/**
 * The addresses of the signed-in user, as every screen shows them; the selected one is where orders go. It
 * is built from the back end's list and then kept in step with each change, without asking again. Guests
 * have none.
 */
const myAddresses = clientState<MyAddress[]>(['my-addresses'], []);

export const useGetMyAddresses = myAddresses.use;

interface PreparedList {
  addressData?: UserAddress[];
  /** Where the phone is, when it is at none of the addresses. */
  locationInfo?: LocationInfo;
  location?: Position;
  selectedAddressId?: string;
  isStoreAwayFromAddress?: boolean;
  /** The place has changed while the app was open. */
  isUpdateQuery?: boolean;
}

/** Builds the list anew from the back end's. */
export function preparedAddress(prepared: PreparedList): void {
  const list = preparedList(prepared);
  if (list) myAddresses.write(list);
  if (prepared.isUpdateQuery) refreshLocationDependentLists();
}

function preparedList({
  addressData = [],
  locationInfo,
  location,
  selectedAddressId,
  isStoreAwayFromAddress,
}: PreparedList): MyAddress[] | undefined {
  if (locationInfo && location) {
    const { latitude, longitude } = location;
    return [
      { ...locationInfo, latitude, longitude, selected: true },
      ...addressData.map((address) => ({ ...address, selected: false })),
    ];
  }
  if (addressData.length === 0) return undefined;
  if (!selectedAddressId) return withFirst(addressData, ({ selected }) => selected === true);
  return withFirst(
    addressData.map((address) =>
      address.id === selectedAddressId
        ? { ...address, selected: true, isStoreAwayFromAddress }
        : { ...address, selected: false },
    ),
    ({ selected }) => selected,
  );
}

/**
 * Makes an address the one that orders go to. The place where the phone is has no id: it is known by its
 * `fc`, so pass the entry's own. Without a target nothing is selected.
 */
export function selectAddress(target?: Pick<MyAddress, 'id' | 'fc'> | null): void {
  const list = myAddresses
    .read()
    .map((address) => ({ ...address, selected: isSameAddress(address, target) }));
  if (list.length > 0) myAddresses.write(target?.id ? withSelectedInFront(list) : list);
  refreshListsForSelection();
}

const isSameAddress = (address: MyAddress, target?: Pick<MyAddress, 'id' | 'fc'> | null) =>
  Boolean(target?.id && address.id === target.id) ||
  Boolean(target?.fc && address.fc === target.fc);

/** The place where the phone is keeps the first place. */
function withSelectedInFront(list: MyAddress[]): MyAddress[] {
  const places = list.filter(({ id }) => !id);
  const addresses = list.filter(({ id }) => id);
  return [...places, ...withFirst(addresses, ({ selected }) => selected === true)];
}

/**
 * Puts a new address into the list. `dropLocationEntry`: the phone is at one of the addresses now, so the
 * place where it is needs no entry of its own.
 */
export function createAddres(
  address: UserAddress,
  unselectOthers: boolean,
  dropLocationEntry: boolean,
): void {
  // The back end makes a first address active whatever the app has asked for.
  const replacesOthers = unselectOthers || address.selected;
  const list = myAddresses
    .read()
    .map((other) => (replacesOthers ? { ...other, selected: false } : other));
  const hasLocationEntry = list.some(({ id }) => !id);
  const others = hasLocationEntry && dropLocationEntry ? list.slice(1) : list;
  const place = hasLocationEntry ? 1 : 0;
  myAddresses.write([...others.slice(0, place), address, ...others.slice(place)]);
  refreshLocationDependentLists();
}

/** Without an active address left, orders go to where the phone is. */
export function deleteAddress(id: string, active?: UserAddress | null): void {
  const rest = myAddresses.read().filter((address) => address.id !== id);
  myAddresses.write(rest);
  setTimeout(() => selectAddress(active ?? rest.find((address) => !address.id)), 0);
}

/**
 * Lays the changed fields over the entry; what only the app knows stays, and so does the app's choice. Another
 * pin on the selected address is another place to order for.
 */
export function updateAddress(updated: UserAddress): void {
  const list = myAddresses.read();
  const known = list.find(({ id }) => id === updated.id);
  if (!known?.id) return;
  const { selected, latitude, longitude } = known;
  const changed = { ...known, ...updated, selected };
  myAddresses.write(list.map((address) => (address === known ? changed : address)));

  const hasMoved = changed.latitude !== latitude || changed.longitude !== longitude;
  if (selected && hasMoved) refreshLocationDependentLists();
}

function withFirst<T>(list: T[], isFirst: (item: T) => boolean): T[] {
  const first = list.find(isFirst);
  return first ? [first, ...list.filter((item) => item !== first)] : list;
}

/** The caller puts the new address into the app's list: only it knows what the basket allows. */
export const useAddUserMyAddressMutation = () =>
  useFetchByMutation<UserAddress, AddressFields>({
    mutationKey: addressKeyFactory.addMyAddress(),
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.addAddress,
  });

export const useUpdateUserMyAddressMutation = () =>
  useFetchByMutation<UserAddress, UserAddress>({
    mutationKey: addressKeyFactory.updateMyAddress(),
    method: RequestMethodEnum.PUT,
    path: AddressEndpointEnum.updateAddress,
    onSuccess: ({ data }) => updateAddress(data),
  });

/** Answers with the address that is active afterwards. */
export const useDeleteUserMyAddressMutation = (id: string) =>
  useFetchByMutation<UserAddress | null>({
    mutationKey: addressKeyFactory.deleteMyAddress(),
    method: RequestMethodEnum.DELETE,
    path: joinPath(AddressEndpointEnum.deleteAddress, id),
    onSuccess: ({ data }) => deleteAddress(id, data),
  });

export const useUserSelectAddressMutation = () =>
  useFetchByMutation<UserAddress, { addressId: string }>({
    mutationKey: addressKeyFactory.selectAddress(),
    method: RequestMethodEnum.PUT,
    path: AddressEndpointEnum.selectAddress,
    onSuccess: ({ data }) => selectAddress(data),
  });

interface NearAddressAnswer {
  responseResult: ResponseResult;
  /** The address that is active now. */
  address?: UserAddress;
}

/** Has the back end pick the address at which the phone is. */
export const useSetActiveNearAddressMutation = () =>
  useFetchByMutation<NearAddressAnswer, Position>({
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.setActiveNearAddress,
  });
