import type { Position } from '../../src/platform/position.types';
import {
  GroupNameEnum,
  PaymentMethodCode as Pay,
  type StorePaymentMethod,
} from '../../src/features/checkout/data/paymentMethod';
import { BrandStoreStatus } from '../../src/features/discovery/data/store';
import type { MerchantType } from '../../src/services/channel/merchant';
import { moved } from '../places/distance';
import { addressFieldsOf } from '../places/places';
import { bigMenu } from './brands/bigMenu';
import { citirhan } from './brands/citirhan';
import { donduren } from './brands/donduren';
import { fincanSokagi } from './brands/fincanSokagi';
import { gidakTavuk } from './brands/gidakTavuk';
import { horozlu } from './brands/horozlu';
import { kozbasiKofte } from './brands/kozbasiKofte';
import { luferi } from './brands/luferi';
import { serbetli } from './brands/serbetli';
import { tasovaPizza } from './brands/tasovaPizza';
import { tombulBurger } from './brands/tombulBurger';
import { wokino } from './brands/wokino';
import { yesilce } from './brands/yesilce';
import type { Brand } from './menu';
import type { Hours } from './openingHours';
import { paymentMethodsOf } from './paymentMethods';

/** One restaurant. Tests may change it: a restaurant can close while somebody's basket is full. */
export interface Shop extends Position {
  id: string;
  name: string;
  brand: Brand;
  address: string;
  channels: MerchantType[];
  status: BrandStoreStatus;
  isActive: boolean;
  /** It brings orders this far, in metres. */
  deliveryRadius: number;
  deliveryMinutes: number;
  minimumBasketAmount: number;
  serviceFee: number;
  averagePoint: number;
  totalComment: number;
  isPopular: boolean;
  isNew: boolean;
  isGourmet: boolean;
  /** It has an offer of its own. */
  campaignText?: string;
  paymentMethods: StorePaymentMethod[];
  hours?: Hours | 'unknown';
  hasNoPicture?: boolean;
  /** Lists without a channel show it twice: for delivery and for take-away. */
  isListedForEachChannel?: boolean;
}

export const BRANDS: Brand[] = [
  tombulBurger,
  fincanSokagi,
  donduren,
  citirhan,
  tasovaPizza,
  gidakTavuk,
  kozbasiKofte,
  serbetli,
  yesilce,
  horozlu,
  wokino,
  luferi,
];

/** Every brand has one restaurant in each of these. The other neighbourhoods have none. */
const BRANCHES = {
  kizilay: 'Kızılay',
  kavaklidere: 'Kavaklıdere',
  bahcelievler: 'Bahçelievler',
  caferaga: 'Caferağa',
  sinanpasa: 'Sinanpaşa',
  golbasi: 'Karşıyaka',
};

/** Nobody can collect an order there: its restaurants only deliver, and all others are too far. */
const DELIVERY_ONLY = 'golbasi';

const EVERY_WAY = paymentMethodsOf(...Object.values(Pay));

/** What other brands take away from the centre, so that filtering by it has something to do. */
const WAYS_TO_PAY = [
  EVERY_WAY,
  EVERY_WAY.filter(({ isMealCardPayment }) => !isMealCardPayment),
  EVERY_WAY.filter(({ groupName }) => groupName === GroupNameEnum.online),
  paymentMethodsOf(Pay.CreditCardOnline, Pay.VeskoMoney, Pay.Cash),
];

/** The restaurants that differ from all others. backend/README.md tells what each is for. */
const SPECIAL: Record<string, Partial<Shop>> = {
  'tombul-burger-kizilay': {
    status: BrandStoreStatus.ActiveForScheduledOrder,
    isPopular: true,
    averagePoint: 4.7,
    totalComment: 7420,
    campaignText: '200 TL ve üzeri siparişlerde %20 indirim',
  },
  'fincan-sokagi-kizilay': {
    isNew: true,
    totalComment: 0,
    averagePoint: 0,
    minimumBasketAmount: 0,
  },
  'donduren-kizilay': onSpiral(addressFieldsOf('Kızılay'), 1),
  'luferi-kizilay': { serviceFee: 29.9, isGourmet: true },
  'yesilce-kizilay': { paymentMethods: paymentMethodsOf(Pay.CreditCardOnline, Pay.Wallet) },
  'horozlu-kizilay': { paymentMethods: paymentMethodsOf(Pay.Cash, Pay.CreditCard) },
  'citirhan-kavaklidere': { status: BrandStoreStatus.PassiveForSales },
  'donduren-kavaklidere': { status: BrandStoreStatus.PassiveForScheduledOrder },
  'luferi-kavaklidere': { status: BrandStoreStatus.ComingSoon },
  'fincan-sokagi-kavaklidere': { channels: ['Pickup', 'QR'] },
  'gidak-tavuk-kavaklidere': { channels: ['Delivery'] },
  'gidak-tavuk-bahcelievler': { hasNoPicture: true },
  'serbetli-kavaklidere': {
    name: 'Şerbetli Geleneksel Antep Baklavacısı ve Kahve Evi Kavaklıdere Tunalı Hilmi Şubesi',
  },
  'serbetli-kizilay': { isListedForEachChannel: true },
  'kozbasi-kofte-kizilay': { isListedForEachChannel: true },
  'yesilce-kavaklidere': { brand: { ...yesilce, menu: bigMenu } },
  'horozlu-kavaklidere': { hours: { from: 7, to: 15 } },
  'citirhan-bahcelievler': { hours: { from: 11, to: 26 } },
  'yesilce-bahcelievler': { hours: 'unknown' },
  'wokino-bahcelievler': { isActive: false },
  'serbetli-bahcelievler': { deliveryRadius: 0 },
  'donduren-sinanpasa': onSpiral(addressFieldsOf('Sinanpaşa'), 1),
  'citirhan-sinanpasa': onSpiral(addressFieldsOf('Sinanpaşa'), 1),
  'tasova-pizza-sinanpasa': onSpiral(addressFieldsOf('Sinanpaşa'), 1),
};

export const createShops = (): Shop[] =>
  Object.entries(BRANCHES).flatMap(([branch, neighbourhood], row) =>
    BRANDS.map((brand, column) => createShop(brand, branch, neighbourhood, row * 7 + column * 5)),
  );

/** For long lists: branch after branch of every brand, close together. */
export const crowdOf = (count: number): Shop[] =>
  Array.from({ length: count }, (_, index) => {
    const brand = BRANDS[index % BRANDS.length] ?? tombulBurger;
    const number = index + 1;
    return {
      ...createShop(brand, `crowd-${number}`, 'Kızılay', index),
      ...onSpiral(addressFieldsOf('Kızılay'), BRANDS.length + index / 5),
      name: `${brand.name} ${number}`,
    };
  });

/** `variety` spreads the figures, so that sorting and filtering have something to do. */
function createShop(brand: Brand, branch: string, neighbourhood: string, variety: number): Shop {
  const id = `${brand.id}-${branch}`;
  const place = addressFieldsOf(neighbourhood);
  const column = BRANDS.indexOf(brand);
  const among = (count: number) => variety % count;
  const isCentral = branch === 'kizilay';
  const takesAll = isCentral || brand === tombulBurger;
  return {
    id,
    name: `${brand.name} ${neighbourhood}`,
    brand,
    ...onSpiral(place, column),
    address: `${neighbourhood} Mahallesi, Çarşı Caddesi No: ${column * 2 + 1}, ${place.district}/${place.city}`,
    channels: branch === DELIVERY_ONLY ? ['Delivery'] : ['Delivery', 'Pickup', 'QR'],
    status:
      among(3) === 0 ? BrandStoreStatus.ActiveForSales : BrandStoreStatus.ActiveForScheduledOrder,
    isActive: true,
    deliveryRadius: 4000,
    deliveryMinutes: 15 + among(8) * 5,
    minimumBasketAmount: isCentral ? 80 + among(7) * 20 : 100 + among(7) * 100,
    serviceFee: 0,
    averagePoint: Math.round((3.7 + among(13) / 10) * 10) / 10,
    totalComment: 12 + among(11) * 137,
    isPopular: among(4) === 0,
    isNew: false,
    isGourmet: among(5) === 0,
    paymentMethods: (!takesAll && WAYS_TO_PAY[among(4)]) || EVERY_WAY,
    ...SPECIAL[id],
  };
}

/** The first restaurant stands 40 m from the neighbourhood's middle, each further one 45 m farther out. */
function onSpiral(middle: Position, step: number): Position {
  const distance = 40 + step * 45;
  const angle = step * 2.4;
  return moved(middle, distance * Math.cos(angle), distance * Math.sin(angle));
}
