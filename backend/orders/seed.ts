import type { UserAddress } from '../../src/features/address/data/userAddress';
import type { OrderItem } from '../../src/features/orders/data/order';
import { OrderModeEnum } from '../../src/features/orders/rules/orderMode';
import type { MerchantType } from '../../src/services/channel/merchant';
import { OrderStatusCodeEnum as Status } from '../../src/services/enums/orderEnums';
import { type Clock, dayOf } from '../core/clock';
import { standardOptions } from '../stores/choices';
import { paymentMethodsOf } from '../stores/paymentMethods';
import type { Shop } from '../stores/shops';
import { priceIn, type Stores } from '../stores/stores';
import { CHANNEL_IDS } from '../tenant/tenant';
import { toKurus, type Transfer, userAccount } from '../wallet/ledger';
import type { World } from '../world';
import type { OrderDraft, PlacedOrder } from './placedOrder';
import { PICKUP_QUESTIONS } from './ratingQuestions';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

interface OrderSeed {
  shopId: string;
  channel: MerchantType;
  /** Dishes of the brand's menu. */
  dishes: string[];
  /** How long ago it was placed. */
  ago: number;
  /** What stood on the menu then and does not any more. */
  gone?: string[];
  /** The dishes have become so much dearer since, in lira. */
  dearerBy?: number;
  /** A campaign that has taken something off, in lira. */
  campaign?: { campaignName: string; amount: number };
  /** What loyalty money has paid, in lira. The card has paid the rest. */
  fromLoyalty?: number;
  more?: Partial<PlacedOrder>;
}

const delivery = (
  shopId: string,
  ago: number,
  dishes: string[],
  more?: Partial<OrderSeed>,
): OrderSeed => ({ shopId, channel: 'Delivery', ago, dishes, ...more });

const pickup = (
  shopId: string,
  ago: number,
  dishes: string[],
  more?: Partial<OrderSeed>,
): OrderSeed => ({ shopId, channel: 'Pickup', ago, dishes, ...more });

const waiting = (status: Status, more?: Partial<PlacedOrder>): Partial<OrderSeed> => ({
  more: { status, isHeld: true, ...more },
});

const running: OrderSeed[] = [
  delivery(
    'tombul-burger-kizilay',
    0.4 * HOUR,
    ['menu', 'onion-rings'],
    waiting(Status.OrderOnTheWay),
  ),
  delivery('luferi-kizilay', 0.6 * HOUR, ['fish-plate'], waiting(Status.OrderOnTheWay)),
  pickup('fincan-sokagi-kizilay', 0.2 * HOUR, ['latte', 'cookie'], waiting(Status.OrderPreparing)),
  // Older than what the home page still shows.
  delivery('kozbasi-kofte-kizilay', 3 * DAY, ['kofte-plate'], waiting(Status.OrderPreparing)),
];

/** What repeating each of them leads to stands in backend/README.md. */
const finished: OrderSeed[] = [
  delivery('tombul-burger-kizilay', 1 * DAY, ['cheeseburger', 'cola']),
  delivery('serbetli-kizilay', 2 * DAY, ['baklava'], { dearerBy: 30 }),
  delivery('wokino-kizilay', 3 * DAY, ['noodle-box'], { gone: ['Bahar Rulosu'] }),
  delivery('yesilce-kizilay', 4 * DAY, [], { gone: ['Yaz Salatası'] }),
  delivery('citirhan-kavaklidere', 5 * DAY, ['lahmacun-three']),
  delivery('donduren-kavaklidere', 6 * DAY, ['iskender', 'ayran']),
  delivery('wokino-bahcelievler', 7 * DAY, ['sushi']),
  delivery('fincan-sokagi-kavaklidere', 8 * DAY, ['cheesecake']),
  delivery('kozbasi-kofte-caferaga', 9 * DAY, ['kofte-menu']),
  delivery('gidak-tavuk-kizilay', 10 * DAY, ['chicken-wings'], {
    more: { status: Status.OrderCancelled },
  }),
  delivery('horozlu-kizilay', 12 * DAY, ['breakfast-plate', 'turkish-tea']),
  delivery('donduren-kizilay', 12.5 * DAY, ['iskender', 'ayran'], { fromLoyalty: 25 }),
  delivery('tasova-pizza-kizilay', 15 * DAY, ['pizza-mixed', 'cola'], {
    campaign: { campaignName: 'Pizzada 60 TL İndirim', amount: 60 },
  }),
  pickup('tombul-burger-kizilay', 1.5 * DAY, ['hamburger'], {
    more: {
      rating: {
        comment: 'Burger çok lezzetliydi.',
        pointInfoV2Detail: PICKUP_QUESTIONS.map((question) => ({ ...question, point: 5 })),
      },
    },
  }),
  pickup('donduren-bahcelievler', 2.5 * DAY, ['durum']),
  pickup('serbetli-caferaga', 11 * DAY, ['kunefe']),
  {
    shopId: 'tombul-burger-kavaklidere',
    channel: 'QR',
    ago: 5.5 * DAY,
    dishes: ['hamburger', 'ayran'],
  },
];

/** Deniz's orders, and the stamps that earlier ones have earned: a full card, a half one, and a gift. */
export function addTestOrders({
  orders,
  stores,
  addresses,
  clock,
  stampCards,
}: Pick<World, 'orders' | 'stores' | 'addresses' | 'clock' | 'stampCards'>): void {
  stampCards.stamp('1', CHANNEL_IDS.Delivery, 'tombul-burger', 3);
  stampCards.collect('1', CHANNEL_IDS.Delivery, '902');
  stampCards.stamp('1', CHANNEL_IDS.Delivery, 'tombul-burger', 3);
  stampCards.stamp('1', CHANNEL_IDS.Delivery, 'fincan-sokagi', 3);
  stampCards.stamp('2', CHANNEL_IDS.Delivery, 'fincan-sokagi', 2);

  const home = addresses.activeAddressOf({ kind: 'user', userId: '1', deviceId: '' });
  const place = ({ ago, more, ...seed }: OrderSeed) => {
    const placedAt = clock.now() - ago;
    const orderMode = seed.channel === 'Pickup' ? OrderModeEnum.PACKAGE : undefined;
    const state = { status: Status.Delivered, placedAt, statusSince: placedAt, orderMode, ...more };
    const draft = draftOf(stores, home, seed);
    const transfers = draft.transfers?.map((transfer) => ({ ...transfer, at: placedAt }));
    orders.place({ ...draft, transfers }, state);
  };
  [...running, ...finished].forEach(place);
  place({
    ...delivery('citirhan-kizilay', 0.1 * HOUR, ['lahmacun-three', 'ayran']),
    more: { status: Status.OrderReceived, scheduledFor: tomorrowEvening(clock) },
  });
}

/** Half past seven, written as if it were UTC. */
const tomorrowEvening = (clock: Clock) => `${dayOf(clock.now() + DAY)}T19:30:00.000Z`;

function draftOf(
  stores: Stores,
  home: UserAddress | undefined,
  seed: Omit<OrderSeed, 'ago' | 'more'>,
): OrderDraft {
  const { shopId, channel, dishes, gone = [], dearerBy = 0, campaign, fromLoyalty = 0 } = seed;
  const shop = stores.find(shopId);
  if (!shop) throw new Error(`The town has no ${shopId}`);
  const items = [
    ...dishes.map((dish) => itemOf(stores, shop, channel, dish, dearerBy)),
    ...gone.map((name) => lineOf({ productId: `${shop.brand.id}-gone`, productName: name }, 120)),
  ];
  const discount = campaign?.amount ?? 0;
  const amount = items.reduce((sum, item) => sum + (item.amount ?? 0), 0);
  return {
    userId: '1',
    shop,
    channel,
    items,
    amount,
    discount,
    campaign: campaign && { ...campaign, isApplied: true },
    serviceFee: 0,
    payments: paymentMethodsOf('CreditCardOnline', 'VeskoMoney')
      .map((method) => ({
        method,
        amount: method.code === 'VeskoMoney' ? fromLoyalty : amount - discount - fromLoyalty,
      }))
      .filter((payment) => payment.amount > 0),
    transfers: fromLoyalty ? [loyaltyPayment(shop, fromLoyalty)] : undefined,
    address: channel === 'Delivery' ? home : undefined,
  };
}

const loyaltyPayment = ({ name }: Shop, lira: number): Transfer => ({
  money: 'VeskoMoney',
  from: userAccount('1'),
  to: 'loyalty-program',
  amount: toKurus(lira),
  type: 'P2BPaymentLYTBurn',
  title: name,
});

function itemOf(
  stores: Stores,
  shop: Shop,
  channel: MerchantType,
  dish: string,
  dearerBy: number,
): OrderItem {
  const productId = `${shop.brand.id}-${dish}`;
  const product = stores.product(shop, productId, CHANNEL_IDS[channel]);
  if (!product) throw new Error(`${shop.name} does not sell ${dish}`);
  const price = priceIn(product.pricesBasedOnSalesChannel, CHANNEL_IDS[channel]) - dearerBy;
  return {
    ...lineOf({ productId, productName: product.name }, price),
    productImage: product.imageUri,
    itemOptions: standardOptions(product),
  };
}

const lineOf = (
  product: Pick<OrderItem, 'productId' | 'productName'>,
  price: number,
): OrderItem => ({
  ...product,
  quantity: 1,
  price,
  amount: price,
});
