import { joinPath } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { clientState } from '#/services/query/clientState';
import { useAuthContext } from '#/services/session/auth.context';

import { addressKeyFactory } from './addressKeyFactory';
import { refreshLocationDependentLists } from './locationDependentLists';
import type { LocationInfo } from './place';
import type { Position } from '#/platform/position.types';
import {
  type AddressFields,
  changeSavedAddresses,
  fetchSavedAddresses,
  readSavedAddresses,
  type UserAddress,
  useGetMyAddressQuery,
} from './userAddress';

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

/** What the app knows beyond the back end's list of addresses. */
interface DeliveryPlace {
  /** What the user has picked, or where the phone was found. Without it the back end's active address counts. */
  chosenId?: UserAddress['id'];
  /** The phone is far from the chosen address. */
  isStoreAwayFromAddress?: boolean;
  /** Where the phone is, when it is at none of the addresses. Orders go there while it is selected. */
  here?: CurrentLocationEntry;
}

const deliveryPlace = clientState<DeliveryPlace>(['delivery-place'], {});
export const readDeliveryPlace = deliveryPlace.read;

/**
 * The addresses of the signed-in user, as every screen shows them: where the phone is, if that is an entry of
 * its own, then the chosen address, then the others. The selected one is where orders go. Guests have none.
 */
export function useGetMyAddresses(): MyAddress[] {
  const { isLoggedIn = false } = useAuthContext();
  const { data: saved } = useGetMyAddressQuery(undefined, isLoggedIn);
  return listOf(saved ?? [], deliveryPlace.useValue());
}

/** The list with what there is to say while it is not known. People without a word would save their home again. */
export function useAddressList() {
  const { isLoggedIn = false } = useAuthContext();
  const { data: saved, isLoading, isError, refetch } = useGetMyAddressQuery(undefined, isLoggedIn);
  const addresses = listOf(saved ?? [], deliveryPlace.useValue());
  return {
    addresses,
    isKnown: saved !== undefined,
    isLoading,
    hasFailed: isError && !saved,
    refetch,
  };
}

/** An address as the back end keeps it, to be changed: the list's marks are the app's own. */
export function useSavedAddress(id: UserAddress['id']): UserAddress | undefined {
  const active = useGetMyAddresses().find((address) => address.id);
  const { isLoggedIn = false } = useAuthContext();
  const { data: saved } = useGetMyAddressQuery(undefined, isLoggedIn);
  const address = saved?.find((one) => one.id === id);
  return address && { ...address, selected: active?.id === id };
}

export const readMyAddresses = (): MyAddress[] =>
  listOf(readSavedAddresses(), deliveryPlace.read());

function listOf(
  saved: UserAddress[],
  { chosenId, isStoreAwayFromAddress, here }: DeliveryPlace,
): MyAddress[] {
  const wanted = saved.find(({ id }) => id === chosenId);
  const chosen = wanted ?? saved.find(({ selected }) => selected);
  const others = saved.filter((address) => address !== chosen);
  const isStandIn = chosenId !== undefined && !wanted;
  return [
    ...(here ? [here] : []),
    ...(chosen
      ? [{ ...chosen, selected: !here?.selected, isStoreAwayFromAddress, isStandIn }]
      : []),
    ...others.map((address) => ({ ...address, selected: false })),
  ];
}

/** Runs a change of where orders go. For another place, everything that depends on it is asked for again. */
function movePlace(change: () => void): void {
  const before = placeOfOrders();
  change();
  const after = placeOfOrders();
  const hasMoved = before?.latitude !== after?.latitude || before?.longitude !== after?.longitude;
  if (hasMoved) refreshLocationDependentLists();
}

const placeOfOrders = () => readMyAddresses().find(({ selected }) => selected);

/** Keeps what was found out about the phone: at which address it is, or that it is at none, and where then. */
export function preparedAddress({
  locationInfo,
  location,
  selectedAddressId,
  isStoreAwayFromAddress,
}: {
  locationInfo?: LocationInfo;
  location?: Position;
  selectedAddressId?: UserAddress['id'];
  isStoreAwayFromAddress?: boolean;
}): void {
  const here = locationInfo && location && { ...locationInfo, ...location, selected: true };
  movePlace(() =>
    deliveryPlace.change(({ chosenId }) => ({
      chosenId: selectedAddressId ?? chosenId,
      isStoreAwayFromAddress,
      here,
    })),
  );
}

type Target = Pick<MyAddress, 'id'>;

/** The entry without an id is the place where the phone is. */
export const selectAddress = (target: Target): void =>
  movePlace(() => deliveryPlace.change((place) => withChosen(place, target)));

const withChosen = ({ chosenId, here }: DeliveryPlace, { id }: Target): DeliveryPlace => ({
  chosenId: id ?? chosenId,
  here: here && { ...here, selected: !id },
});

/**
 * Puts a new address into the list. `dropLocationEntry`: the phone is at one of the addresses now, so the
 * place where it is needs no entry of its own, unless orders still go there.
 */
export function createAddres(
  address: UserAddress,
  unselectOthers: boolean,
  dropLocationEntry: boolean,
): void {
  movePlace(() => {
    changeSavedAddresses((list) => [address, ...list.filter(({ id }) => id !== address.id)]);
    deliveryPlace.change((place) => {
      // The back end makes a first address active whatever the app has asked for.
      const isChosen = unselectOthers || address.selected;
      const next = isChosen ? withChosen(place, address) : place;
      return dropLocationEntry && !next.here?.selected ? { ...next, here: undefined } : next;
    });
  });
}

/** Orders go on to where they went, unless that was the address. Without any left they go to the phone. */
export function deleteAddress(id: UserAddress['id'], active?: UserAddress | null): void {
  movePlace(() => {
    const [chosen] = readMyAddresses().filter((address) => address.id);
    changeSavedAddresses((list) => list.filter((address) => address.id !== id));
    if (chosen?.id !== id) return;
    deliveryPlace.change(({ here }) => ({
      chosenId: active?.id,
      here: here && { ...here, selected: here.selected || !active },
    }));
  });
}

/**
 * Whether the address to which an order was sent has been deleted, as on the user's other phone. Another one stands
 * in for it until the user chooses.
 */
export async function isAddressGone(id: UserAddress['id']): Promise<boolean> {
  selectAddress({ id });
  const saved = await fetchSavedAddresses();
  const isGone = !saved.some((address) => address.id === id);
  if (isGone) refreshLocationDependentLists();
  return isGone;
}

/** Lays the changed fields over the address. Which one is selected stays the app's own choice. */
export function updateAddress(updated: UserAddress): void {
  movePlace(() =>
    changeSavedAddresses((list) =>
      list.map((address) =>
        address.id === updated.id
          ? { ...address, ...updated, selected: address.selected }
          : address,
      ),
    ),
  );
}

/** The caller puts the new address into the app's list: only it knows what the basket allows. */
export const useAddUserMyAddressMutation = () =>
  useFetchByMutation<UserAddress, AddressFields>({
    mutationKey: addressKeyFactory.addMyAddress(),
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.addAddress,
  });

/** Without an answer the change may have been made all the same. */
const askAgain = () => void fetchSavedAddresses().catch(() => undefined);

export const useUpdateUserMyAddressMutation = () =>
  useFetchByMutation<UserAddress, UserAddress>({
    mutationKey: addressKeyFactory.updateMyAddress(),
    method: RequestMethodEnum.PUT,
    path: AddressEndpointEnum.updateAddress,
    // What was cleared is missing in the answer, and must not come back from the old address.
    onSuccess: ({ data }, sent) => updateAddress({ ...sent, ...data }),
    onError: askAgain,
  });

/** Answers with the address that is active afterwards. */
export const useDeleteUserMyAddressMutation = (id: string) =>
  useFetchByMutation<UserAddress | null>({
    mutationKey: addressKeyFactory.deleteMyAddress(),
    method: RequestMethodEnum.DELETE,
    path: joinPath(AddressEndpointEnum.deleteAddress, id),
    onSuccess: ({ data }) => deleteAddress(id, data),
    onError: askAgain,
  });

export const useUserSelectAddressMutation = () =>
  useFetchByMutation<UserAddress, { addressId: string }>({
    mutationKey: addressKeyFactory.selectAddress(),
    method: RequestMethodEnum.PUT,
    path: AddressEndpointEnum.selectAddress,
    onSuccess: (_answer, { addressId }) => selectAddress({ id: addressId }),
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
