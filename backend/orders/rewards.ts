import { dayOf } from '../core/clock';
import { CHANNEL_IDS } from '../tenant/tenant';
import { type Outside, toKurus, userAccount } from '../wallet/ledger';
import type { World } from '../world';
import { bonusOf, type PlacedOrder, totalOf } from './placedOrder';

/** Whoever spends so much within a calendar month gets the gift. Amounts are lira. */
export const SPENDING = { target: 1000, gift: 100 };

/** What both friends get, each once, when the one who was invited has had an order. In lira. */
const INVITATION = 50;

export type RewardingWorld = Pick<World, 'clock' | 'ledger' | 'wallets' | 'stampCards' | 'users'>;

/** What a finished order brings its customer: a stamp, and loyalty money for those who have a wallet. */
export function reward(
  { ledger, wallets, stampCards, users }: RewardingWorld,
  order: PlacedOrder,
  at: number,
  spentThisMonth: number,
): void {
  const { userId, shop, channel, orderId } = order;
  stampCards.stamp(userId, CHANNEL_IDS[channel], shop.brand.id);

  const give = (
    key: string,
    lira: number,
    title: string,
    to = userId,
    from: Outside = 'loyalty-program',
  ) => {
    if (lira <= 0 || !wallets.find(to)) return;
    ledger.book(key, {
      money: 'VeskoMoney',
      from,
      to: userAccount(to),
      amount: toKurus(lira),
      type: 'P2BPaymentLYTEarn',
      title,
      at,
    });
  };
  give(`order:${orderId}:bonus`, bonusOf(order), shop.name);
  const isTargetReached =
    spentThisMonth >= SPENDING.target && spentThisMonth - totalOf(order) < SPENDING.target;
  if (isTargetReached) {
    give(`spending:${userId}:${dayOf(at).slice(0, 7)}`, SPENDING.gift, 'Harcadıkça Kazan');
  }
  const host = users.invitedBy.get(userId);
  if (!host) return;
  give(`invitation:${userId}`, INVITATION, 'Arkadaş daveti');
  give(`invitation:${userId}:${host}`, INVITATION, 'Arkadaş daveti', host, 'invitations');
}

/** A returned order has earned nothing after all. What its customer has spent meanwhile stays spent. */
export function takeBonusBack(
  { ledger }: Pick<World, 'ledger'>,
  userId: string,
  orderId: string,
): void {
  const account = userAccount(userId);
  const [bonus] = ledger.booked(`order:${orderId}:bonus`) ?? [];
  const amount = Math.min(bonus?.amount ?? 0, ledger.balance('VeskoMoney', account));
  if (!bonus || amount === 0) return;
  ledger.book(`order:${orderId}:bonus:refund`, {
    money: bonus.money,
    amount,
    title: bonus.title,
    type: 'P2BPaymentLYTBurn',
    from: account,
    to: 'loyalty-program',
  });
}
