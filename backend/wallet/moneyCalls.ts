import { randomUUID } from 'node:crypto';

import type { TenantBank } from '../../src/features/wallet/data/bankTransfer';
import type {
  WalletListEntry,
  WalletListResult,
} from '../../src/features/wallet/data/walletRecords';
import type { PersonalWallet } from '../../src/features/wallet/data/walletTransfer';
import { call } from '../core/call';
import type { World } from '../world';
import { historyPage } from './history';
import { type Money, toLira, userAccount } from './ledger';
import { allowances, limitInfo } from './limits';
import { readAmount, refuseForeignWallet, refuseWallet } from './requests';
import type { Wallet } from './wallets';

const WALLET = 'pay/api/v1/wallet';

export const moneyCalls = [
  call('POST', `${WALLET}/get-wallet-list`, 'user', ({ session, world }): WalletListResult => {
    const wallet = world.wallets.find(session.userId);
    return {
      kycLevel: wallet?.level ?? 0,
      results: wallet
        ? [listEntry(world, wallet, 'Wallet'), listEntry(world, wallet, 'VeskoMoney')]
        : [],
    };
  }),

  call('GET', `${WALLET}/get-wallet-limit-info`, 'user', ({ session, world }) =>
    limitInfo(world, world.wallets.of(session)),
  ),

  call('GET', `${WALLET}/summary-record-by-filter`, 'user', ({ query, session, world }) => {
    const { numbers, userId } = world.wallets.of(session);
    const asked = query.text('walletNumber') || numbers.Wallet;
    if (asked !== numbers.Wallet && asked !== numbers.VeskoMoney) refuseForeignWallet();
    const money = asked === numbers.VeskoMoney ? 'VeskoMoney' : 'Wallet';
    return historyPage(world.ledger, money, userAccount(userId), query);
  }),

  call('GET', `${WALLET}/tenant-bank-list`, 'user', () => ({ results: banks })),

  call('POST', 'pay/api/v1/account/check-personal-wallet', 'user', ({ body, world }) =>
    walletOfPhone(world, `+${body.text('phoneCountryNumber')}${body.text('phoneNumber')}`),
  ),

  call('POST', `${WALLET}/personal-to-personal-transfer`, 'user', ({ body, session, world }) => {
    const sender = world.wallets.of(session);
    if (body.text('senderWalletNumber') !== sender.numbers.Wallet) refuseForeignWallet();
    const receiver = world.wallets.findByNumber(body.text('receiverWalletNumber'));
    if (!receiver || receiver === sender) {
      return refuseWallet('ReceiverNotFound', 'Alıcının cüzdanı bulunamadı.');
    }
    send(world, sender, receiver, readAmount(body, 'amount'));
    return { message: 'Para gönderme işlemin tamamlandı.' };
  }),
];

const listEntry = (world: World, wallet: Wallet, money: Money): WalletListEntry => ({
  walletType: money,
  number: wallet.numbers[money],
  totalBalance: toLira(world.ledger.balance(money, userAccount(wallet.userId))),
  currencyCode: money === 'Wallet' ? 'TL' : 'VP',
  transactionLimits: { topUpCreditLimit: limitInfo(world, wallet).monthlyIncomingTotal },
});

function walletOfPhone(world: World, phone: string): PersonalWallet {
  const user = world.users.findByPhone(phone);
  const wallet = user && world.wallets.find(user.uid);
  if (!wallet) return { exist: false };
  return {
    exist: true,
    firstName: user.firstname,
    lastName: user.lastname,
    walletNumber: wallet.numbers.Wallet,
  };
}

function send(world: World, sender: Wallet, receiver: Wallet, amount: number) {
  if (sender.level < 30) {
    refuseWallet('LevelTooLow', 'Para göndermek için hesabını doğrulaman gerekiyor.');
  }
  if (amount > allowances(world, sender).outgoing) {
    refuseWallet('LimitExceeded', 'Aylık para gönderme limitin yetersiz.');
  }
  const nameOf = ({ userId }: Wallet) => {
    const user = world.users.find(userId);
    return `${user?.firstname} ${user?.lastname}`;
  };
  const booked = world.ledger.book(`transfer:${randomUUID()}`, {
    money: 'Wallet',
    from: userAccount(sender.userId),
    to: userAccount(receiver.userId),
    amount,
    type: 'P2PSendMoneytoWallet',
    title: nameOf(receiver),
    titleForReceiver: nameOf(sender),
  });
  if (!booked) refuseWallet('BalanceTooLow', 'Cüzdan bakiyen yetersiz.');
}

const banks: TenantBank[] = [
  bank('1', 'Anka Bank', 'anka-bank', 'TR330006100519786457841326'),
  bank('2', 'Boğaz Bankası', 'bogaz-bankasi', 'TR480020500009786457841327'),
  bank('3', 'Çınar Bank', 'cinar-bank', 'TR750013400000786457841328'),
  bank('4', 'Deniz Yıldızı', 'deniz-yildizi', 'TR120015700000086457841329'),
];

function bank(id: string, bankName: string, picture: string, iban: string): TenantBank {
  return {
    id,
    bankName,
    iban,
    logoUrl: `picture:banks/${picture}.png`,
    accountHolderName: 'Morvanta Ödeme Hizmetleri A.Ş.',
  };
}
