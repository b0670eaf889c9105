import type { WalletKycDetail, WalletQuest } from '../../src/features/wallet/data/walletRecords';
import type { UserSession } from '../accounts/sessions';
import { call, type CallContext, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import type { PlacedOrder } from '../orders/placedOrder';
import { isActive } from '../orders/progress';
import type { World } from '../world';
import { toLira, userAccount } from './ledger';
import { refuseWallet } from './requests';

const WALLET = 'pay/api/v1';
const DAY = 24 * 60 * 60 * 1000;

/** Opens both wallets; harmless when repeated. The app's two addresses differ in one letter's case. */
const register = ({ session: { userId }, world }: CallContext<UserSession>) => {
  if (world.wallets.wasClosed(userId)) refuse(400, 'USER_WAS_DELETED');
  world.wallets.open(userId);
  const user = world.users.find(userId);
  if (user) user.isWallet = true;
  return null;
};

export const accountCalls = [
  call('POST', 'mv/payment/api/v1/wallet/register-personal-account', 'user', register),
  call('POST', 'mv/payment/api/v1/Wallet/register-personal-account', 'user', register),

  call('GET', `${WALLET}/core/app-settings`, 'user', ({ world }) => world.wallets.settings),

  call('POST', `${WALLET}/account/get-kyc-detail`, 'user', ({ session, world }) => {
    return world.wallets.find(session.userId)?.identity ?? {};
  }),

  call('POST', `${WALLET}/account/submit-kyc`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    if (wallet.level >= 20) refuseWallet('AlreadyVerified', 'Kimlik bilgilerin zaten kayıtlı.');
    wallet.identity = readIdentity(body);
    wallet.level = 20;
    return null;
  }),

  call('POST', `${WALLET}/account/delete-my-account`, 'user', ({ session, world }) => {
    const { wallets, ledger, orders, users } = world;
    const { userId } = wallets.of(session);
    const account = userAccount(userId);
    if (ledger.balance('Wallet', account) !== 0) {
      refuseWallet('WalletNotEmpty', 'Önce cüzdan bakiyeni sıfırlaman gerekiyor.');
    }
    if (orders.of(userId).some(isRefundable)) {
      refuseWallet(
        'OrderNotFinished',
        'Cüzdanınla ödediğin siparişin tamamlanmasını beklemelisin.',
      );
    }
    const unspent = ledger.balance('VeskoMoney', account);
    if (unspent > 0) {
      ledger.book(`closing:${userId}`, {
        money: 'VeskoMoney',
        from: account,
        to: 'loyalty-program',
        amount: unspent,
        type: 'P2BPaymentLYTBurn',
        title: 'Hesap kapatma',
      });
    }
    wallets.close(userId);
    const user = users.find(userId);
    if (user) user.isWallet = false;
    return null;
  }),

  call('GET', `${WALLET}/quest/list`, 'user', () => quests),

  call('GET', 'mv/merchant/api/v1/customer-statement', 'user', ({ session, world }) => ({
    referralInfo: {
      generatedReferralCode: world.users.find(session.userId)?.referralCode,
      transactionAmount: earnedByInvitations(world, session.userId),
    },
  })),
];

/** Its money could still come back, to a wallet that would be gone. */
const isRefundable = (order: PlacedOrder) => Boolean(order.transfers?.length) && isActive(order);

/** Its page says that the last 24 hours don't count yet. */
const earnedByInvitations = ({ clock, ledger }: World, userId: string) =>
  toLira(
    ledger
      .entries('VeskoMoney', userAccount(userId))
      .filter(({ at, from }) => from === 'invitations' && at <= clock.now() - DAY)
      .reduce((sum, { amount }) => sum + amount, 0),
  );

function readIdentity(body: Fields): Required<WalletKycDetail> {
  const identity = {
    firstName: body.text('firstName').trim(),
    lastName: body.text('lastName').trim(),
    nationalId: body.text('nationalId'),
    birthYear: body.number('birthYear') ?? 0,
    birthMonth: body.number('birthMonth') ?? 0,
    birthDay: body.number('birthDay') ?? 0,
  };
  const { birthYear, birthMonth, birthDay } = identity;
  const birth = new Date(Date.UTC(birthYear, birthMonth - 1, birthDay));
  const isRealDay = birth.getUTCMonth() === birthMonth - 1 && birth.getUTCDate() === birthDay;
  if (
    identity.firstName.length < 2 ||
    identity.lastName.length < 2 ||
    !/^\d{11}$/.test(identity.nationalId) ||
    !isRealDay
  ) {
    refuseWallet('IdentityNotConfirmed', 'Kimlik bilgilerin doğrulanamadı.');
  }
  return identity;
}

/** The last step leads to a page that this version of the app lacks. */
const quests: WalletQuest[] = [
  {
    questSteps: [
      {
        route: 'WalletKycForm',
        title: 'Kimliğini doğrula',
        description: 'Kimlik bilgilerini gir',
        completed: true,
      },
      {
        route: 'WalletTopUp',
        title: 'Cüzdanına para yükle',
        description: 'İlk yüklemende 25 Vesko Para kazan',
        completed: false,
      },
      {
        route: 'WalletQrCode',
        title: 'QR ile öde',
        description: 'Restoranda ilk QR ödemeni yap',
        completed: false,
      },
      {
        route: 'WalletSavings',
        title: 'Birikim hesabı aç',
        description: 'Uygulamanın yeni sürümünde',
        completed: false,
      },
    ],
  },
];
