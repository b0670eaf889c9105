import type { CartItem } from '#/features/basket/data/cart';
import type { ItemOption, Product } from '#/features/restaurant/data/product';
import type { CatalogTab } from '#/features/restaurant/data/storeCatalog';
import type { StoreDetail } from '#/features/restaurant/data/storeDetail';

/** A product, with the search text that led to it and its place in the menu where they are known. */
export type FoundProduct = Product & { search?: string; sequenceNumber?: number };

export function prepareProductInfoParamsForEvents(product?: Partial<FoundProduct>) {
  const channelPrice = product?.pricesBasedOnSalesChannel?.[0];
  return {
    restaurant_name: product?.merchantInfo?.name,
    restaurant_id: product?.merchantInfo?.id,
    brand_name: product?.brandInfo?.name,
    item_id: product?.productId,
    item_name: product?.name,
    item_price: product?.price || channelPrice?.price,
    item_has_image: Boolean(product?.imageUri),
    searched_term: product?.search,
    item_index: product?.sequenceNumber,
    item_has_options: Boolean(product?.choiceGroups),
    item_discounted: Boolean(channelPrice?.discountedPrice),
  };
}

export const prepareProductInfoParamsForBasketEvents = (
  line?: CartItem,
  quantity?: number,
  search?: string,
) => ({
  restaurant_name: line?.storeInfo?.name,
  restaurant_id: line?.storeInfo?.id,
  brand_name: line?.storeInfo?.brandInfo?.brandName,
  item_id: line?.productId,
  item_name: line?.productName,
  item_quantity: quantity,
  item_price: line?.price,
  searched_term: search,
  item_has_image: Boolean(line?.productImage),
});

/**
 * A menu as a list of items, one for each of its tabs. The tab at position n is told by product n of its
 * section n, and by nothing where it has none.
 */
export const prepareProductDataForFirebase = (
  tabs?: CatalogTab[],
  store?: StoreDetail,
  category?: string,
) =>
  (tabs ?? []).map((tab, index) => {
    const section = tab.data[index];
    const product = section?.data[index];
    return {
      item_list_id: tab.id,
      item_list_name: tab.label,
      item_id: tab.id,
      item_name: product?.productName,
      price: product?.price,
      item_brand: store?.brandInfo?.brandName,
      item_category: category,
      item_category2: section?.label,
      item_category3: '',
      item_category4: '',
      item_category5: 'Ürün Detay',
      index,
    };
  });

export const prepareItemVariantsForEvents = (options?: ItemOption[]) =>
  options?.map((option) => ({
    ...optionFields(option),
    subItemOptions: Object.fromEntries(
      (option.subItemOptions ?? []).map((part) => [part.choiceItemName, optionFields(part)]),
    ),
  }));

const optionFields = (option: ItemOption) => ({
  choiceGroupId: option.choiceGroupId,
  choiceGroupName: option.choiceGroupName,
  choiceItemId: option.choiceItemId,
  choiceItemName: option.choiceItemName,
  isSelected: option.isSelected,
  price: option.price,
  quantity: option.quantity,
});
