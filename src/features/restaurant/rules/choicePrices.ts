import {
  ActionWayInfoEnum,
  type ChannelPrice,
  type ChoiceGroup,
  type ChoiceItem,
  type ItemOption,
  type Product,
} from '#/features/restaurant/data/product';

import { optionsUnder } from './itemOptions';

/** An item as lists of options show it. */
export interface PricedChoiceItem extends ChoiceItem {
  /** The extra price as plain text: "12.5". */
  price?: string;
}

/** What a product or an option costs in a channel. */
export const channelPriceOf = (
  { pricesBasedOnSalesChannel }: { pricesBasedOnSalesChannel?: ChannelPrice[] },
  salesChannelId: string,
) => pricesBasedOnSalesChannel?.find((one) => one.salesChannelId === salesChannelId);

/** A product as one channel sells it, for services that know of no channels. */
export function asSoldIn(salesChannelId: string, product: Product): Product {
  const own = channelPriceOf(product, salesChannelId);
  return own ? { ...product, price: own.price, pricesBasedOnSalesChannel: [own] } : product;
}

/**
 * What the selected options add to the product's own price. A nested product's own price never counts. A line that
 * is being changed keeps, and so pays, what it has under an item whose own product has not come: `saved`.
 */
export function handleTotalPrice(
  product: Product | undefined,
  salesChannelId: string,
  saved?: ItemOption[],
): number {
  const nestedPrice = (group: ChoiceGroup, { id, productOption }: ChoiceItem) =>
    productOption?.choiceGroups
      ? handleTotalPrice(productOption, salesChannelId)
      : sum((optionsUnder(saved, group.id, id) ?? []).map(savedPrice));

  return sum(
    (product?.choiceGroups ?? []).flatMap((group) =>
      (group.choiceItems ?? [])
        .filter(({ isDefault }) => isDefault)
        .map(
          (item) => (channelPriceOf(item, salesChannelId)?.price ?? 0) + nestedPrice(group, item),
        ),
    ),
  );
}

const savedPrice = ({ isSelected, price = 0 }: ItemOption) => (isSelected ? price : 0);

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0) || 0;

/** A group's items with their prices, and those that the group shows as chosen: of ingredients, the ones taken out. */
export function choiceItemsEdit(group: ChoiceGroup, salesChannelId: string) {
  const choiceItems: PricedChoiceItem[] = (group.choiceItems ?? []).map((item) => ({
    ...item,
    price: channelPriceOf(item, salesChannelId)?.price?.toString(),
  }));
  const takesOut = group.actionWayInfo?.value === ActionWayInfoEnum.removeOut;
  return {
    choiceItems,
    choiceItemsIsDefault: choiceItems.filter(({ isDefault = false }) => isDefault !== takesOut),
  };
}

/** The rows of a group's wheel. */
export const dropdownInputData = (group: ChoiceGroup, salesChannelId: string, currency: string) =>
  (group.choiceItems ?? []).map((item) => ({
    title: labelOf(item, salesChannelId, currency),
    value: item.id,
  }));

/** Where the wheel stands, and the text of its closed field. */
export function dropdownInputDataIndex(
  choiceItems: ChoiceItem[],
  currency: string,
  salesChannelId: string,
) {
  const findIndex = choiceItems.findIndex(({ isDefault }) => isDefault);
  const selected = choiceItems[findIndex];
  return { findIndex, value: selected ? labelOf(selected, salesChannelId, currency) : '' };
}

function labelOf(item: ChoiceItem, salesChannelId: string, currency: string): string {
  const price = channelPriceOf(item, salesChannelId)?.price ?? 0;
  const { name = '' } = item;
  return price > 0 ? `${name} +${price} ${currency}` : name;
}
