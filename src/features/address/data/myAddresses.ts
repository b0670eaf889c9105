import { joinPath } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import { fetchAnswer, readAnswer } from '#/services/http/answerQuery';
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
  savedAddresses,
  type UserAddress,
  useGetMyAddressQuery,
} from './userAddress';

/** The place where the phone is, when it is at none of the addresses. */
export interface CurrentLocationEntry extends LocationInfo, Position {
  id?: undefined;
  /** Orders go there. */
  selected: boolean;
}

/** What the app knows beyond the back end's list of addresses. */
interface DeliveryPlace {
  /** What the user has picked, or where the phone was found. Without it the back end's active address counts. */
  chosenId?: UserAddress['id'];
  /** The phone is far from the chosen address. */
  isStoreAwayFromAddress?: boolean;
  here?: CurrentLocationEntry;
}

const deliveryPlace = clientState<DeliveryPlace>(['delivery-place'], {});
export const readDeliveryPlace = deliveryPlace.read;

/** Where the orders of a signed-in user may go. Guests have no saved addresses. */
export interface MyAddresses {
  /** The chosen address first. One of them is selected, unless orders go to where the phone is. */
  saved: UserAddress[];
  here?: CurrentLocationEntry;
}

export type MyAddress = UserAddress | CurrentLocationEntry;

/** The addresses with what there is to say while they are not known. People without a word would save their home again. */
export function useAddressList() {
  const { isLoggedIn = false } = useAuthContext();
  const query = useGetMyAddressQuery(undefined, isLoggedIn);
  const { data, isLoading, isError, errorUpdateCount, refetch } = query;
  const known = addressesOf(data, deliveryPlace.useValue());
  return {
    ...known,
    addresses: listOf(known),
    isKnown: data !== undefined,
    isLoading,
    hasFailed: isError && !data,
    /** For who asks again after each failure. */
    failures: errorUpdateCount,
    refetch,
  };
}

const readAddresses = (): MyAddresses =>
  addressesOf(readAnswer(savedAddresses), deliveryPlace.read());

function addressesOf(
  known: UserAddress[] = [],
  { chosenId, isStoreAwayFromAddress, here }: DeliveryPlace,
): MyAddresses {
  const wanted = known.find(({ id }) => id === chosenId);
  const chosen = wanted ?? known.find(({ selected }) => selected);
  const saved: UserAddress[] = known
    .filter((address) => address !== chosen)
    .map((address) => ({ ...address, selected: false }));
  if (chosen) {
    const isStandIn = chosenId !== undefined && !wanted;
    saved.unshift({ ...chosen, selected: !here?.selected, isStoreAwayFromAddress, isStandIn });
  }
  return { saved, here };
}

/** All in one list, as the sheet shows them: where the phone is comes first. */
const listOf = ({ saved, here }: MyAddresses): MyAddress[] => (here ? [here, ...saved] : saved);

export const useGetMyAddresses = (): MyAddress[] => useAddressList().addresses;
export const readMyAddresses = (): MyAddress[] => listOf(readAddresses());

/** Asks now, for whoever has reason to doubt what the app shows: the user's other phone may have changed an address. */
export async function fetchSavedAddresses(): Promise<UserAddress[]> {
  const before = placeOfOrders();
  const saved = await fetchAnswer(savedAddresses);
  refreshIfMoved(before);
  return saved;
}

/** Runs a change of where orders go. For another place, everything that depends on it is asked for again. */
function movePlace(change: () => void): void {
  const before = placeOfOrders();
  change();
  refreshIfMoved(before);
}

function refreshIfMoved(before?: Position): void {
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

/** Puts a new address into the list. The back end makes a first one active whatever the app has asked for. */
export function createAddres(address: UserAddress, unselectOthers: boolean): void {
  movePlace(() => {
    changeSavedAddresses((list) => [address, ...list.filter(({ id }) => id !== address.id)]);
    const isChosen = unselectOthers || address.selected;
    if (isChosen) deliveryPlace.change((place) => withChosen(place, address));
  });
}

/** The phone is at one of the addresses: its place needs no entry of its own, unless orders still go there. */
export const dropLocationEntry = (): void =>
  deliveryPlace.change((place) => (place.here?.selected ? place : { ...place, here: undefined }));

/** Orders go on to where they went, unless that was the address. Without any left they go to the phone. */
export function deleteAddress(id: UserAddress['id'], active?: UserAddress | null): void {
  movePlace(() => {
    // A list that was read again since lacks the address: then another one stands in for it already.
    const wentThere = [deliveryPlace.read().chosenId, readAddresses().saved[0]?.id].includes(id);
    changeSavedAddresses((list) => list.filter((address) => address.id !== id));
    if (!wentThere) return;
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
  return !saved.some((address) => address.id === id);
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
