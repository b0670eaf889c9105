import { replaceTurkishToEnglish } from '#/features/discovery/rules/searchText';

import type {
  CatalogCategory,
  CatalogCategoryProduct,
  CatalogProduct,
  CatalogSection,
  CatalogSubCategory,
  CatalogTab,
  ChannelCategories,
} from '#/features/restaurant/data/storeCatalog';

/** The menu of one channel, as the restaurant screen draws it. Categories without a product are left out. */
export function catalogMapper(catalog: ChannelCategories[], salesChannelId?: string): CatalogTab[] {
  const channel = catalog.find((entry) => entry.salesChannelId === salesChannelId);
  return (channel?.categories ?? [])
    .map(tabOf)
    .filter(({ data }) => data.some((section) => section.data.length > 0));
}

const tabOf = (category: CatalogCategory, index: number): CatalogTab => ({
  ...headOf(category, index),
  data: category.categories?.length ? category.categories.map(sectionOf) : [sectionOf(category, 0)],
});

const sectionOf = (category: CatalogSubCategory, index: number): CatalogSection => ({
  ...headOf(category, index),
  data: (category.products ?? []).flatMap(productOf),
});

const headOf = ({ id, name = '' }: CatalogSubCategory, index: number) =>
  ({ id: id ?? `${index}`, label: name, direction: 'horizontal' }) as const;

/** Nobody can order what has no name or no price. */
function productOf(product: CatalogCategoryProduct): CatalogProduct | [] {
  const { productId, name, description, imageUri, discountedPrice, currency, search } = product;
  // A discount down to 0 counts, but there is nothing to strike through then.
  const price = discountedPrice ?? product.price;
  if (!productId || !name || price === undefined) return [];
  return {
    id: productId,
    productName: name,
    productDetail: description,
    imageUrl: imageUri,
    price,
    notSalesPrice: discountedPrice ? product.price : undefined,
    currency,
    search: search ?? replaceTurkishToEnglish(name),
  };
}
