import { randomUUID } from 'node:crypto';

import type { Backend } from '../createBackend';
import type { Fields } from '../core/fields';
import type { World } from '../world';
import { type Money, toKurus, toLira, type Transfer, userAccount } from './ledger';
import { allowances } from './limits';
import { readAmount, refuseWallet } from './requests';

/** What tests and developers may do to the wallets. Amounts are lira. */
export const walletSwitches = {
  /** Opens a wallet or changes it: {"userId", "level", "balance", "loyalty"}; what is absent stays. */
  wallet: ({ world }: Backend, body: Fields) => {
    const userId = body.text('userId');
    const user = world.users.find(userId) ?? refuseWallet('UserNotFound', userId);
    const wallet = world.wallets.open(userId);
    user.isWallet = true;
    wallet.level = body.number('level') ?? wallet.level;
    setBalance(world, userId, 'Wallet', body.number('balance'));
    setBalance(world, userId, 'VeskoMoney', body.number('loyalty'));
  },

  /** Adds a row to a history: {"userId", "amount": -12.5}; "money", "type", "title" and "at" as in a `Transfer`. */
  transaction: ({ world }: Backend, body: Fields) => {
    const lira = body.number('amount') ?? 0;
    const account = userAccount(body.text('userId'));
    const booked = world.ledger.book(`transaction:${randomUUID()}`, {
      money: body.text('money') === 'VeskoMoney' ? 'VeskoMoney' : 'Wallet',
      from: lira > 0 ? 'opening' : account,
      to: lira > 0 ? account : 'opening',
      amount: Math.abs(toKurus(lira)),
      type: body.text('type') || (lira > 0 ? 'TopupCreditCard' : 'P2BPayment'),
      title: body.text('title') || 'Deneme',
      at: body.has('at') ? Date.parse(body.text('at')) : world.clock.now(),
    });
    if (!booked) refuseWallet('BalanceTooLow', 'Cüzdan bakiyesi yetersiz.');
  },

  /** Puts a message into a wallet's inbox: {"userId", "title", "description", "deepLink"}. */
  message: ({ world }: Backend, body: Fields) => {
    const wallet =
      world.wallets.find(body.text('userId')) ??
      refuseWallet('WalletNotFound', 'Cüzdan bulunamadı.');
    wallet.inbox.unshift({
      id: randomUUID(),
      title: body.text('title') || 'Deneme',
      description: body.text('description'),
      deepLink: body.text('deepLink') || undefined,
      createdAt: new Date(world.clock.now()).toISOString(),
      isViewed: false,
    });
  },

  /** Turns the operator's switches: {"trQrIsEnable", "qrSeconds", …}; what is absent stays. */
  'wallet-settings': ({ world }: Backend, body: Fields) => {
    const { settings } = world.wallets;
    for (const name of [
      'trQrIsEnable',
      'automaticInstructionEnable',
      'virtualCardEnable',
    ] as const) {
      if (body.has(name)) settings[name] = body.flag(name);
    }
    settings.threeDsPaymentLimit =
      body.number('threeDsPaymentLimit') ?? settings.threeDsPaymentLimit;
    world.qrCodes.lifetime = 1000 * (body.number('qrSeconds') ?? world.qrCodes.lifetime / 1000);
  },

  /** Money arrives from the user's own bank account: {"walletNumber", "amount"}. */
  'bank-transfer': ({ world }: Backend, body: Fields) =>
    receiveBankTransfer(world, body.text('walletNumber'), readAmount(body, 'amount')),

  /**
   * The till rings up an order for the code that a user shows: {"code", "amount", "earned"}. The answer is the
   * push message that the user's phone then gets.
   */
  'till-order': ({ world }: Backend, body: Fields) => completeTillOrder(world, body),
};

function setBalance(world: World, userId: string, money: Money, lira: number | undefined) {
  const account = userAccount(userId);
  const missing = toKurus(lira ?? 0) - world.ledger.balance(money, account);
  if (lira === undefined || missing === 0) return;
  world.ledger.book(`opening:${randomUUID()}`, {
    money,
    from: missing > 0 ? 'opening' : account,
    to: missing > 0 ? account : 'opening',
    amount: Math.abs(missing),
    type: 'ConditionalRefund',
    title: 'Bakiye düzeltme',
  });
}

/** The description of the transfer names the wallet. The first one proves whose account it is. */
function receiveBankTransfer(world: World, walletNumber: string, amount: number): void {
  const wallet = world.wallets.findByNumber(walletNumber);
  if (!wallet) return refuseWallet('WalletNotFound', 'Cüzdan bulunamadı.');
  if (amount > allowances(world, wallet).incoming) {
    refuseWallet('LimitExceeded', 'Aylık para yükleme limitin yetersiz.');
  }
  const user = world.users.find(wallet.userId);
  world.ledger.book(`bank-transfer:${randomUUID()}`, {
    money: 'Wallet',
    from: 'bank-transfer',
    to: userAccount(wallet.userId),
    amount,
    type: 'TopupBankTransfer',
    title: `${user?.firstname} ${user?.lastname}`,
  });
  if (wallet.level === 20) wallet.level = 30;
}

/** Wallet users pay from the wallet and earn loyalty money; everybody else pays at the till. */
function completeTillOrder(world: World, body: Fields) {
  const amount = readAmount(body, 'amount');
  const earned = toKurus(body.number('earned') ?? 0);
  const code = body.text('code');
  const userId = world.qrCodes.take(code) ?? refuseWallet('CodeNotValid', 'Kodun süresi doldu.');
  const account = userAccount(userId);
  const title = 'Restoranda QR';

  if (world.wallets.find(userId)) {
    const transfers: Transfer[] = [
      { money: 'Wallet', from: account, to: 'till', amount, type: 'P2BPayment', title },
    ];
    if (earned > 0) {
      transfers.push({
        money: 'VeskoMoney',
        from: 'loyalty-program',
        to: account,
        amount: earned,
        type: 'P2BPaymentLYTEarn',
        title,
      });
    }
    const booked = world.ledger.book(`till-order:${randomUUID()}`, ...transfers);
    if (!booked) refuseWallet('BalanceTooLow', 'Cüzdan bakiyesi yetersiz.');
  }
  const path = `wallet-qr-order-complete/QR/${toLira(amount)}/${toLira(earned)}`;
  return { dynamicLink: `morvanta://${path}` };
}
