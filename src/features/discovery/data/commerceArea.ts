/** A kitchen: a kind of restaurant. Most filters name it by its code, the map's by its id. */
export interface CommerceArea {
  id: string;
  code: string;
  name: string;
  image?: string;
}
