import { refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { toKurus, toLira } from './ledger';
import type { Wallet } from './wallets';

/**
 * Ends a call of the wallet service with a failure. Screens look for the reason in different places of the
 * answer, so it stands in all of them: a text for the user, and a code beside it.
 */
export function refuseWallet(code: string, message: string): never {
  refuse(400, { message, data: { code, message }, error: { code, message } });
}

/** An amount of money in kuruş. Without one, or with parts of a kuruş, the call ends here. */
export function readAmount(body: Fields, name: string): number {
  const lira = body.number(name) ?? 0;
  const kurus = toKurus(lira);
  if (kurus <= 0 || !Number.isSafeInteger(kurus) || toLira(kurus) !== lira) {
    refuseWallet('AmountNotValid', 'Geçerli bir tutar gir.');
  }
  return kurus;
}

/** Nobody reads or moves the money of another's wallet, whatever number they send. */
export const refuseForeignWallet = () => refuseWallet('WalletNotFound', 'Cüzdan bulunamadı.');

/** Requests name the user's own wallet, or none. */
export function refuseOtherWallet(body: Fields, { numbers }: Wallet): void {
  if (body.has('walletNumber') && body.text('walletNumber') !== numbers.Wallet) {
    refuseForeignWallet();
  }
}
