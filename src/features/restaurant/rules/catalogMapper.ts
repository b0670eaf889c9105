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

const tabOf = (category: CatalogCategory): CatalogTab => ({
  id: category.id,
  label: category.name,
  direction: 'horizontal',
  data: category.categories?.length ? category.categories.map(sectionOf) : [sectionOf(category)],
});

const sectionOf = ({ id, name, products }: CatalogSubCategory): CatalogSection => ({
  id,
  label: name,
  direction: 'horizontal',
  data: (products ?? []).map(productOf),
});

function productOf(product: CatalogCategoryProduct): CatalogProduct {
  const { productId, name, description, imageUri, price, discountedPrice, currency, search } =
    product;
  return {
    id: productId,
    productName: name,
    productDetail: description,
    imageUrl: imageUri,
    // A discount down to 0 counts, but there is nothing to strike through then.
    price: discountedPrice ?? price,
    notSalesPrice: discountedPrice ? price : undefined,
    currency,
    search: search ?? replaceTurkishToEnglish(name),
  };
}
