import type { VirtualCard } from '../../src/features/wallet/data/virtualCard';
import { call } from '../core/call';
import type { World } from '../world';
import { toLira, userAccount } from './ledger';
import { limitInfo } from './limits';
import { refuseOtherWallet, refuseWallet } from './requests';
import type { Wallet } from './wallets';

const CARD = 'pay/api/v1/virtual-card';

export const virtualCardCalls = [
  call('GET', `${CARD}/get-all`, 'user', ({ session, world }) => {
    const wallet = world.wallets.find(session.userId);
    return { results: wallet ? listCards(world, wallet) : [] };
  }),

  call('POST', `${CARD}/create`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    refuseOtherWallet(body, wallet);
    if (wallet.level < 20) refuseWallet('LevelTooLow', 'Önce kimlik bilgilerini girmelisin.');
    if (wallet.virtualCard) refuseWallet('CardExists', 'Zaten bir sanal kartın var.');
    makeVirtualCard(wallet);
    return null;
  }),

  call('POST', `${CARD}/get-card-info`, 'user', ({ body, session, world }) => {
    return findVirtualCard(world.wallets.of(session), body.text('CardNo'));
  }),

  call('POST', `${CARD}/set-as-passive`, 'user', ({ body, session, world }) => {
    findVirtualCard(world.wallets.of(session), body.text('cardNo')).isActive = false;
    return null;
  }),

  call('POST', `${CARD}/set-as-active`, 'user', ({ body, session, world }) => {
    findVirtualCard(world.wallets.of(session), body.text('cardNo')).isActive = true;
    return null;
  }),

  call('POST', `${CARD}/set-limit`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    const card = findVirtualCard(wallet, body.text('cardNo'));
    const amount = body.number('monthlyMaxAmount') ?? -1;
    if (amount < 0 || amount > limitInfo(world, wallet).maxBalance) {
      refuseWallet('LimitExceeded', 'Kart limiti hesap limitini aşamaz.');
    }
    card.monthlyMaxAmount = amount;
    card.authMoto = body.flag('authMoto');
    card.authInt = body.flag('authInt');
    return null;
  }),
];

export function makeVirtualCard(wallet: Wallet): void {
  wallet.virtualCard = {
    cardNo: `sanal-${wallet.numbers.Wallet}`,
    monthlyMaxAmount: 0,
    authMoto: false,
    authInt: false,
    isActive: true,
  };
}

function listCards({ ledger, users }: World, wallet: Wallet): VirtualCard[] {
  const { identity, userId, virtualCard } = wallet;
  const user = users.find(userId);
  if (!virtualCard) return [];
  return [
    {
      mediaIdentifier: `9792 **** **** ${wallet.numbers.Wallet.slice(-4)}`,
      mediaDetails: '12/30',
      jsonConfig: { cardNo: virtualCard.cardNo },
      status: virtualCard.isActive ? 'Active' : 'Passive',
      walletInfo: {
        totalBalance: toLira(ledger.balance('Wallet', userAccount(userId))),
        userKycInfo: {
          firstName: identity.firstName ?? user?.firstname ?? '',
          lastName: identity.lastName ?? user?.lastname ?? '',
        },
      },
    },
  ];
}

/** The user's own card; another's number finds nothing. */
export const findVirtualCard = ({ virtualCard }: Wallet, cardNo: string) =>
  virtualCard?.cardNo === cardNo
    ? virtualCard
    : refuseWallet('CardNotFound', 'Sanal kart bulunamadı.');
