import type {
  CatalogCategoryProduct,
  ChannelCategories,
} from '../../src/features/restaurant/data/storeCatalog';
import type {
  ChannelPrice,
  ChoiceGroup,
  ChoiceItem,
  Product,
} from '../../src/features/restaurant/data/product';
import type { MerchantType } from '../../src/services/channel/merchant';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { Brand, Dish, Option, OptionGroup } from './menu';
import type { Shop } from './shops';

const CURRENCY = 'TL';
const CHANNELS: MerchantType[] = ['Delivery', 'Pickup', 'QR'];

export const channelOf = (salesChannelId: string): MerchantType | undefined =>
  CHANNELS.find((channel) => CHANNEL_IDS[channel] === salesChannelId);

/** The sales channel that a request names, by its id. */
export function salesChannelIn(request: Fields, name: string): string {
  const id = request.text(name);
  return channelOf(id) ? id : refuse(400, 'InvalidSalesChannelIdFormat');
}

/** Products are known by their brand and dish, so one id serves all restaurants of a brand. */
export const productIdOf = (brand: Brand, dish: Dish): string => `${brand.id}-${dish.id}`;

export const dishesOf = (brand: Brand): Dish[] => [
  ...brand.menu.flatMap(({ dishes = [], sections = [] }) => [
    ...dishes,
    ...sections.flatMap((section) => section.dishes),
  ]),
  ...(brand.parts ?? []),
];

export const isSoldIn = ({ channels }: Dish, channel: MerchantType): boolean =>
  !channels || channels.includes(channel);

/** What somebody collects costs a tenth less than what is brought. */
const priceIn = (channel: MerchantType, price: number): number =>
  channel === 'Pickup' ? Math.round(price * 0.9) : price;

/** A restaurant's menu in one channel. */
export function menuOf({ brand }: Shop, channel: MerchantType) {
  const products = (dishes: Dish[] = []) =>
    dishes.filter((dish) => isSoldIn(dish, channel)).map((dish) => menuEntry(brand, dish, channel));

  return {
    salesChannelId: CHANNEL_IDS[channel],
    categories: brand.menu.map(({ name, dishes, sections = [] }, index) => ({
      id: `${brand.id}-${index + 1}`,
      name,
      products: products(dishes),
      categories: sections.map((section, position) => ({
        id: `${brand.id}-${index + 1}-${position + 1}`,
        name: section.name,
        products: products(section.dishes),
      })),
    })),
  } satisfies ChannelCategories;
}

function menuEntry(brand: Brand, dish: Dish, channel: MerchantType) {
  return {
    productId: productIdOf(brand, dish),
    name: dish.name,
    description: dish.description,
    imageUri: pictureOf(dish),
    price: priceIn(channel, dish.price),
    discountedPrice: dish.discountedPrice && priceIn(channel, dish.discountedPrice),
    currency: CURRENCY,
  } satisfies CatalogCategoryProduct;
}

export function productOf(shop: Shop, dish: Dish): Product {
  const { brand } = shop;
  const productId = productIdOf(brand, dish);
  return {
    productId,
    name: dish.name,
    description: dish.description,
    imageUri: pictureOf(dish),
    price: dish.price,
    pricesBasedOnSalesChannel: channelPrices(dish.price, dish.discountedPrice),
    // Without a list, nothing could be put into a basket.
    choiceGroups: (dish.options ?? []).map((group, index) =>
      choiceGroup(brand, group, `${productId}-${index + 1}`),
    ),
    storeInfo: { id: shop.id },
    brandInfo: { id: brand.id, name: brand.name },
    merchantInfo: { id: shop.id, name: shop.name },
    isPackagedProduct: dish.storage !== undefined,
    storageConditions: dish.storage,
  };
}

const choiceGroup = (brand: Brand, group: OptionGroup, id: string): ChoiceGroup => ({
  id,
  name: group.name,
  actionWayInfo: { value: group.kind },
  isRequired: group.isRequired,
  min: group.min,
  max: group.max,
  choiceItems: group.items.map((item, index) => choiceItem(brand, item, `${id}-${index + 1}`)),
});

const choiceItem = (brand: Brand, option: Option, id: string): ChoiceItem => ({
  id,
  name: option.name,
  isDefault: option.isDefault,
  pricesBasedOnSalesChannel: channelPrices(option.price),
  type: { value: option.dish ? 0 : 1 },
  isHaveChoiceGroup: option.dish !== undefined,
  productOrOptionProductId: option.dish && `${brand.id}-${option.dish}`,
});

const channelPrices = (price: number, discountedPrice?: number): ChannelPrice[] =>
  CHANNELS.map((channel) => ({
    salesChannelId: CHANNEL_IDS[channel],
    price: priceIn(channel, price),
    discountedPrice: discountedPrice && priceIn(channel, discountedPrice),
    currency: CURRENCY,
  }));

const pictureOf = ({ picture }: Dish) => picture && `picture:dishes/${picture}.webp`;
