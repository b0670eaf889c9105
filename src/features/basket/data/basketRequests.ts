import type { ItemOption } from '#/features/restaurant/data/product';

import type { CartItem } from './cart';

interface Place {
  latitude?: number;
  longitude?: number;
}

interface ChosenOffers {
  campaignId?: string;
  couponCode?: string;
}

/** What a basket is priced with. */
export interface GetBasketRequest extends Place, ChosenOffers {
  channel?: string;
  isElServiceRequest?: boolean;
  bestOfferCampaignCode?: string;
  payments?: CartPayment[];
}

/** How the order will be paid, as far as prices depend on it. */
export type CartPayment =
  { paymentType?: string | number } | { cardBIN: string; IsCardMasterPassRegistered?: boolean };

export interface BasketSummaryRequest extends Place {
  channel?: string;
}

export interface BasketItemRequest extends Place {
  channel?: string;
  itemId?: string;
}

export interface ItemToAdd {
  productId: string;
  productName: string;
  storeId: string;
  quantity: number;
  itemOptions: ItemOption[];
}

export interface CreateBasketItemRequest extends Place {
  channel?: string;
  VersionNumber: 1;
  /** The short label of the current address. */
  address?: string;
  cartItem: ItemToAdd;
}

/** From the product's page the line is named inside `cartItem`; the basket sends the whole line back. */
export type UpdateBasketItemRequest =
  | (Omit<CreateBasketItemRequest, 'cartItem'> & { cartItem: ItemToAdd & { itemId: string } })
  | (ChosenOffers & {
      channel?: string;
      address?: string;
      itemId: string;
      isElServiceRequest: true;
      cartItem: CartItem;
    });

/** Without a line: the move to the other channel is to go on without the products that it lacks. */
export interface DeleteBasketItemRequest extends Place, ChosenOffers {
  channel?: string;
  address?: string;
  itemId?: string;
  isElServiceRequest?: true;
  versionNumber?: 1;
}

export interface SwitchBasketRequest extends Place {
  channel?: string;
  isApproved: boolean;
}
