/** In decimal degrees. In address, map and restaurant code a coordinate of exactly 0 counts as absent. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** A part of the map: its middle, and how much of it shows, in degrees. */
export interface MapRegion extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** A delivery address that a signed-in user has saved. */
export interface UserAddress extends Position {
  id: string;
  /** The user's own label. */
  name?: string;
  /** An `AddressTypeEnum`. Cards also draw 4, a pin, which the app never sends. */
  type?: number;
  /** True: a spot outside, told by the description. False: the entrance of a building. */
  isComeOut?: boolean;
  city?: string;
  district?: string;
  neighbourhood?: string;
  cityId?: number;
  districtId?: number;
  neighbourhoodId?: number;
  street?: string;
  buildingNumber?: string;
  buildingName?: string;
  floorNumber?: string;
  flatNumber?: string;
  description?: string;
  /** Calling code and national number in one. */
  telephone?: string;
  countryCode?: string;
  countryShortCode?: string;
  /** The user's active delivery address. */
  selected?: boolean;
  /** The whole address in one line, as the back end puts it together. */
  openAddress?: string;
  /** The back end asks the user to look at the pin again. */
  forceAddressUpdate?: boolean;
  /** False: checkout refuses to deliver here until the user has defined the address again. */
  isValidAddress?: boolean;
  /** Known to the app alone: this is the active address, and the phone is far from it. */
  isStoreAwayFromAddress?: boolean;
}

/** What stands at a position: the answer of the reverse geocode. */
export interface LocationInfo {
  cityName?: string;
  cityId?: number | string;
  countyName?: string;
  countyId?: number | string;
  neighbourhoodName?: string;
  neighbourhoodId?: number | string;
  roadName?: string;
  roadId?: number | string;
  doorNo?: string;
  /** Tells one place from another. Only ever compared. */
  fc?: number | string;
}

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

/** A guest's address, which the back end makes of the last position that the app has posted. */
export interface DeviceAddress {
  city?: { name?: string };
  county?: { name?: string };
  district?: { name?: string };
  location?: Partial<Position>;
}

/** Where a take-away order is looked for. Known to the app alone. */
export interface PickupAddress {
  location?: Position;
  city?: string;
  district?: string;
  neighbourhood?: string;
}

export interface City extends Position {
  id: number;
  /** The code by which addresses name the city. */
  uavt: number;
  name: string;
}

export type County = City;

export interface Neighbourhood extends Position {
  id: number;
  externalNeighbourhoodId: number;
  name: string;
}

export interface PlaceSuggestion extends Position {
  address: string;
  city?: string;
  county?: string;
  neighbourhood?: string;
}
