import { ActionWayInfoEnum, MULTIPLE_CHOICE } from '../../src/features/restaurant/data/product';
import type { MerchantType } from '../../src/services/channel/merchant';

/** A chain of restaurants. All its restaurants share one menu. */
export interface Brand {
  /** Also the beginning of its pictures' names and of its restaurants' and products' ids. */
  id: string;
  name: string;
  /** The codes of its kitchens. */
  kitchens: string[];
  /** Loyalty money for an order, in percent. */
  earnings: number;
  menu: Category[];
  /** Products that only come as part of others. */
  parts?: Dish[];
}

export interface Category {
  name: string;
  dishes?: Dish[];
  sections?: { name: string; dishes: Dish[] }[];
}

export interface Dish {
  id: string;
  name: string;
  price: number;
  description: string;
  /** A file in pictures/dishes. */
  picture: string;
  discountedPrice?: number;
  options?: OptionGroup[];
  /** The channels that sell it, when not all do. */
  channels?: MerchantType[];
  /** Packaged goods: how to store them, and what they weigh. */
  storage?: { text: string; weight: number };
  isForPublicSale?: boolean;
}

export interface OptionGroup {
  name: string;
  kind: number;
  isRequired: boolean;
  min: number;
  /** Without it there is no limit. */
  max?: number;
  items: Option[];
}

export interface Option {
  name: string;
  /** On top of the dish. */
  price: number;
  isDefault: boolean;
  /** The dish that this option stands for, when that one has options of its own. */
  dish?: string;
}

export const dish = (
  id: string,
  name: string,
  price: number,
  description: string,
  { picture = id, ...rest }: Partial<Dish> = {},
): Dish => ({ id, name, price, description, picture, ...rest });

type OptionSeed = string | [name: string, price: number, dish?: string];

/** Exactly one of the items; the first is chosen already. */
export const pickOne = (name: string, ...items: OptionSeed[]): OptionGroup => ({
  name,
  kind: ActionWayInfoEnum.none,
  isRequired: true,
  min: 1,
  max: 1,
  items: items.map((item, index) => option(item, index === 0)),
});

/** Up to `max` of the items. */
export const pickUpTo = (max: number, name: string, ...items: OptionSeed[]): OptionGroup => ({
  name,
  kind: MULTIPLE_CHOICE,
  isRequired: false,
  min: 0,
  max,
  items: items.map((item) => option(item, false)),
});

/** At least `min` and at most `max` of the items. */
export const pickBetween = (
  min: number,
  max: number,
  name: string,
  ...items: OptionSeed[]
): OptionGroup => ({ ...pickUpTo(max, name, ...items), isRequired: true, min });

/** What is in the dish and can be left out. */
export const ingredients = (...names: string[]): OptionGroup => ({
  name: 'Çıkarılacak Malzemeler',
  kind: ActionWayInfoEnum.removeOut,
  isRequired: false,
  min: 0,
  max: names.length,
  items: names.map((name) => option(name, true)),
});

function option(seed: OptionSeed, isDefault: boolean): Option {
  if (typeof seed === 'string') return { name: seed, price: 0, isDefault };
  const [name, price, dishId] = seed;
  return { name, price, isDefault, dish: dishId };
}

/** The drinks that every brand sells. */
export const drinks = (...own: Dish[]): Category => ({
  name: 'İçecekler',
  dishes: [
    ...own,
    dish('ayran', 'Ayran', 35, '30 cl, bol köpüklü'),
    dish('cola', 'Kola', 50, '33 cl kutu'),
    dish('water', 'Su', 15, '50 cl pet şişe', {
      storage: { text: 'Serin ve kuru yerde, güneş ışığından uzakta saklayın.', weight: 500 },
    }),
  ],
});
