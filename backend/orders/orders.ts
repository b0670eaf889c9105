import type { OrderRating } from '../../src/features/orders/data/rating';
import type { MerchantType } from '../../src/services/channel/merchant';
import { OrderStatusCodeEnum as Status } from '../../src/services/enums/orderEnums';
import { dayOf } from '../core/clock';
import { toKurus, toLira } from '../wallet/ledger';
import type { World } from '../world';
import { courierOf, isHandedOver } from './courier';
import type { Share } from './payment';
import { isOwnFleet, type OrderDraft, type PlacedOrder, totalOf } from './placedOrder';
import { isCancelable, nextStep } from './progress';
import { reward, type RewardingWorld, takeBonusBack } from './rewards';

/** For so long, an order without a basket is taken for the one before, sent again. */
const JUST_NOW = 5 * 60_000;

/** Everybody's orders. They move on with the clock, and what a finished order earns is booked then. */
export class Orders {
  private readonly all: PlacedOrder[] = [];
  /** What balances pay of an order whose other part waits for the bank, by the bank's invoice. */
  readonly sharesAtBank = new Map<string, Share[]>();

  constructor(private readonly world: RewardingWorld & Pick<World, 'coupons'>) {}

  /** Debits what is paid from balances and uses the coupon. Nothing is placed when balances don't suffice. */
  place(draft: OrderDraft, seed: Partial<PlacedOrder> = {}): PlacedOrder | undefined {
    const placedAt = seed.placedAt ?? this.world.clock.now();
    const number = this.all.length + 1;
    const order: PlacedOrder = {
      ...draft,
      id: String(70_000 + number),
      orderId: String(810_000 + number),
      queueNumber: 100 + number,
      placedAt,
      status: Status.OrderReceived,
      statusSince: placedAt,
      courierSightings: 0,
      ...seed,
    };
    const { userId, couponCode, transfers = [], orderId } = order;
    if (transfers.length > 0 && !this.world.ledger.book(`order:${orderId}`, ...transfers)) {
      return undefined;
    }
    if (couponCode) this.world.coupons.use(userId, couponCode);
    this.all.push(order);
    return order;
  }

  /** The user's own, the latest first. */
  of(userId: string): PlacedOrder[] {
    return this.all
      .filter((order) => order.userId === userId)
      .sort((one, other) => other.placedAt - one.placedAt);
  }

  /** An order of somebody else does not exist for this user. */
  find(userId: string, orderId: string): PlacedOrder | undefined {
    return this.all.find((order) => order.userId === userId && order.orderId === orderId);
  }

  hasJustOrdered(userId: string, channel: MerchantType | undefined): boolean {
    const since = this.world.clock.now() - JUST_NOW;
    return this.of(userId).some((order) => order.channel === channel && order.placedAt > since);
  }

  /** What users have spent elsewhere, in lira: a new month begins without any order. */
  readonly spentElsewhere = new Map<string, number>();

  /** In lira: the finished orders of this calendar month. */
  spentThisMonth(userId: string): number {
    const month = dayOf(this.world.clock.now()).slice(0, 7);
    return this.of(userId)
      .filter(
        ({ status, placedAt }) => status === Status.Delivered && dayOf(placedAt).startsWith(month),
      )
      .reduce(
        (sum, order) => toLira(toKurus(sum) + toKurus(totalOf(order))),
        this.spentElsewhere.get(userId) ?? 0,
      );
  }

  /** Brings every order to where it stands by now. Each request begins with this. */
  catchUp(): void {
    for (const order of this.all) {
      for (
        let next = nextStep(order);
        next && !order.isHeld && next.at <= this.world.clock.now();
        next = nextStep(order)
      ) {
        this.move(order, next.status, next.at);
      }
    }
  }

  move(order: PlacedOrder, status: Status, at = this.world.clock.now()): void {
    if (order.status === status) return;
    order.status = status;
    order.statusSince = at;
    if (status === Status.Delivered) {
      reward(this.world, order, at, this.spentThisMonth(order.userId));
    }
    if (status === Status.OrderCancelled || status === Status.OrderReturned) this.giveBack(order);
  }

  /** Every look moves the courier on, and the last one hands the order over. */
  lookForCourier(order: PlacedOrder) {
    if (isOwnFleet(order) && order.status === Status.OrderOnTheWay) {
      order.courierSightings += 1;
      if (isHandedOver(order)) this.move(order, Status.Delivered);
    }
    return courierOf(order);
  }

  /** Says whether the order could still be cancelled. */
  cancel(order: PlacedOrder): boolean {
    if (!isCancelable(order)) return false;
    this.move(order, Status.OrderCancelled);
    return true;
  }

  /**
   * Whoever has cancelled or returned the order: its customer gets back what balances have paid, and the coupon,
   * and loses what the order had earned.
   */
  private giveBack({ userId, orderId, couponCode }: PlacedOrder): void {
    this.world.ledger.giveBack(`order:${orderId}`);
    takeBonusBack(this.world, userId, orderId);
    if (couponCode) this.world.coupons.giveBack(userId, couponCode);
  }

  rate(order: PlacedOrder, rating: OrderRating): void {
    order.rating = rating;
  }
}
