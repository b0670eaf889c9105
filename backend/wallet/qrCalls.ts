import type { GeneratedQrCode } from '../../src/features/wallet/data/qrPayment';
import { call } from '../core/call';
import type { World } from '../world';
import { toKurus, userAccount } from './ledger';
import { allowances } from './limits';
import { refuseWallet } from './requests';
import { findVirtualCard } from './virtualCardCalls';
import type { Wallet } from './wallets';

export const qrCalls = [
  /** Everybody who is signed in may show a code; without a wallet they pay at the till in other ways. */
  call('POST', 'mv/merchant/api/v1/qr/generate-qr', 'user', ({ body, session, world }) => {
    const { code, expiresAt } = world.qrCodes.codeOf(session.userId, body.flag('isForce'));
    const answer: GeneratedQrCode = {
      qrData: `morvanta-qr:${code}`,
      code,
      ttlAsSecond: Math.ceil((expiresAt - world.clock.now()) / 1000),
    };
    return answer;
  }),

  call('POST', 'pay/api/v1/payment/pay-by-tr-qr', 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    if (!world.wallets.settings.trQrIsEnable) refuseWallet('300', 'QR ile ödeme şu an kapalı.');
    if (body.has('cardId') && !findVirtualCard(wallet, body.text('cardId')).isActive) {
      refuseWallet('300', 'Sanal kartın kullanıma kapalı.');
    }
    payAtTill(world, wallet, body.text('qrCode'));
    return null;
  }),
];

/** What a till shows: "till:REFERENCE:AMOUNT". "refuse:CODE" stands for a payment that fails with a code. */
const TILL_CODE = /^(till:[\w-]+):(\d{1,6}(?:\.\d{1,2})?)$/;

function payAtTill(world: World, wallet: Wallet, qrCode: string) {
  const forced = /^refuse:(\d+)$/.exec(qrCode)?.[1];
  if (forced) refuseWallet(forced, 'Ödeme onaylanmadı.');
  const [, bill = '', lira = 0] = TILL_CODE.exec(qrCode) ?? [];
  const amount = toKurus(Number(lira));
  if (amount === 0) refuseWallet('300', 'Bu QR kod bir ödeme kodu değil.');

  const account = userAccount(wallet.userId);
  const [paid] = world.ledger.booked(bill) ?? [];
  const isRepeated = paid?.from === account && paid.amount === amount;
  if (paid && !isRepeated) refuseWallet('300', 'Bu QR kod daha önce ödendi.');
  if (!paid && amount > allowances(world, wallet).payments) {
    refuseWallet(QR_KYC_LIMIT, 'Aylık harcama limitin yetersiz.');
  }
  const booked = world.ledger.book(bill, {
    money: 'Wallet',
    from: account,
    to: 'till',
    amount,
    type: 'P2BPayment',
    title: 'QR ile ödeme',
  });
  if (!booked) refuseWallet(QR_BALANCE, 'Cüzdan bakiyen yetersiz.');
}

const QR_KYC_LIMIT = '310';
const QR_BALANCE = '311';
