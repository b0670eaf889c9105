/** A product with its option groups. */
export interface Product {
  productId: string;
  name: string;
  description?: string;
  imageUri?: string;
  /** The list price. What a screen shows comes from the price of its channel. */
  price?: number;
  pricesBasedOnSalesChannel?: ChannelPrice[];
  choiceGroups?: ChoiceGroup[];
  storeInfo?: { id?: string };
  brandInfo?: { id?: string; name?: string };
  merchantInfo?: { id?: string; name?: string };
  /** Packaged goods show their storage conditions. */
  isPackagedProduct?: boolean;
  storageConditions?: { text?: string; weight?: number };
}

/** What something costs in one sales channel. */
export interface ChannelPrice {
  salesChannelId?: string;
  price?: number;
  /** 0 or absent: no discount. */
  discountedPrice?: number;
  currency?: string;
}

export interface ChoiceGroup {
  id: string;
  name?: string;
  /** The group's kind. Values beyond `ActionWayInfoEnum` may come; their items cannot be changed. */
  actionWayInfo?: { value: number };
  isRequired?: boolean;
  min?: number;
  max?: number;
  choiceItems?: ChoiceItem[];
}

/** The kinds of option groups that have a rule of their own. */
export enum ActionWayInfoEnum {
  /** One item of the group, picked from a wheel. */
  none = 0,
  /** Ingredients that can be taken out. */
  removeOut = 2,
}

/** The kind of a group in which several items can be ticked. */
export const MULTIPLE_CHOICE = 1;

export interface ChoiceItem {
  id: string;
  name?: string;
  /** Selected from the start; on the product screen, selected now. For an ingredient: still included. */
  isDefault?: boolean;
  pricesBasedOnSalesChannel?: ChannelPrice[];
  /** 0: the item stands for a product of its own. */
  type?: { value: number };
  isHaveChoiceGroup?: boolean;
  productOrOptionProductId?: string;
  /** The product that the item stands for, once its option groups have been fetched. */
  productOption?: Product;
}

/** One chosen option of a basket line. */
export interface ItemOption {
  choiceGroupId: string;
  choiceGroupName?: string;
  choiceItemId: string;
  choiceItemName?: string;
  actionWayInfoValue?: number;
  /** Ingredients are all listed; false means taken out. */
  isSelected: boolean;
  /** The options of the product that the item stands for. They never nest further. */
  subItemOptions?: ItemOption[];
  /** Only on lines that come from the back end. */
  price?: number;
  quantity?: number;
}
