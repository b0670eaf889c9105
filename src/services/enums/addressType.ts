export enum AddressTypeEnum {
  Home = 1,
  Work = 2,
  Other = 3,
}

const LABELS: Record<AddressTypeEnum, string> = {
  [AddressTypeEnum.Home]: 'Ev',
  [AddressTypeEnum.Work]: 'İş',
  [AddressTypeEnum.Other]: 'Diğer',
};

/** How address events name the kind of an address. */
export const getAddressTypeLabel = (type?: number): string =>
  type !== undefined && type in LABELS ? LABELS[type as AddressTypeEnum] : 'Bilinmeyen';
