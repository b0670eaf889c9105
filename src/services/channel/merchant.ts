import { appKeyFactory } from '#/services/query/appKeyFactory';
import { clientState } from '#/services/query/clientState';

/** The channel in which the app works at the moment. "Split": none is chosen yet. */
export const MerchantEnum = {
  Delivery: 'Delivery',
  Pickup: 'Pickup',
  Split: 'Split',
  QR: 'QR',
} as const;
export type Merchant = (typeof MerchantEnum)[keyof typeof MerchantEnum];

/** Whether the app takes orders in a channel. At the restaurant people show a code there, and "Split" is none yet. */
export const takesOrders = (merchant: Merchant): boolean =>
  merchant === MerchantEnum.Delivery || merchant === MerchantEnum.Pickup;

/** The codes of the back end's sales channels. They match the current channel's texts. */
export const MerchantType = { Delivery: 'Delivery', Pickup: 'Pickup', QR: 'QR' } as const;
export type MerchantType = (typeof MerchantType)[keyof typeof MerchantType];

/** The channel's number, as restaurants carry it in their `orderOperationType`. */
export enum MerchantOrderOperationTypeEnum {
  Delivery = 0,
  Pickup = 1,
  Split = 2,
  QR = 3,
}

/** Whose orders a list asks for, by the channels' numbers. The split state asks for delivery and take-away together. */
export const MerchantChannelEnum = {
  Split: '0,1',
  Delivery: '0',
  Pickup: '1',
  QR: '3',
} as const;
export type ChannelNumbers = (typeof MerchantChannelEnum)[keyof typeof MerchantChannelEnum];

/** How address events name the two ways of delivering. */
export const AddressDeliveryType = {
  DELIVERY_OUT: 'delivery out',
  DELIVERY_IN: 'delivery in',
} as const;

export const currentMerchant = clientState<Merchant>(appKeyFactory.merchant, MerchantEnum.Split);

export const useGetMerchant = currentMerchant.useValue;
