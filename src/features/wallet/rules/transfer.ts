import { object, string } from 'yup';

import { translate } from '#/i18n/translate';
import type { DeviceContact } from '#/platform/contacts.types';

import type { WalletAccountLimit } from '../data/walletRecords';
import { amountUpTo } from './amount';

export interface TransferForm {
  /** Whole lira, as typed. */
  amount: string;
  phoneNumber: string;
}

export const transferRules = (sendable: number) =>
  object({
    amount: amountUpTo(sendable, translate('wallet.request.enterAmount.greaterThanBalance')),
    phoneNumber: string()
      .required(translate('wallet.request.enterPhoneNumber.required'))
      .matches(/^(\+90|90|0)?\d{10}$/, translate('wallet.request.enterPhoneNumber.invalid')),
  });

/** The balance, as far as the month's limit lets it go. No number while the balance is unknown. */
export function sendableAmount(balance = NaN, limits: WalletAccountLimit = {}): number {
  const outgoing = Number(limits.monthlyOutgoingTotal) || 0;
  return outgoing && limits.maxBalance ? Math.min(outgoing, balance) : balance;
}

/** Only the first number of a contact counts. */
export const firstNumber = (contact?: DeviceContact): string =>
  contact?.phoneNumbers[0]?.number ?? '';

export const phoneToPlainString = (text: string): string => text.replace(/\D/g, '');

/**
 * A contact's number for the form. A foreign one keeps its "+", and so is refused: some are as long as a number at
 * home, where they belong to a stranger.
 */
export function numberForForm(contact?: DeviceContact): string {
  const number = firstNumber(contact);
  const digits = phoneToPlainString(number);
  return number.trim().startsWith('+') && !digits.startsWith('90') ? `+${digits}` : digits;
}

export const fullName = ({ givenName, familyName }: DeviceContact): string =>
  [givenName, familyName].filter(Boolean).join(' ');

export const initials = ({ givenName, familyName }: DeviceContact): string =>
  [givenName, familyName].map((name) => [...name][0] ?? '').join('');

/** Whose name or first number holds the text; everybody when that is nobody. */
export function searchContacts(contacts: DeviceContact[], text: string): DeviceContact[] {
  const wanted = text.toLowerCase();
  const found = contacts.filter((contact) => {
    const number = firstNumber(contact);
    return (
      contact.givenName.toLowerCase().includes(wanted) ||
      contact.familyName.toLowerCase().includes(wanted) ||
      phoneToPlainString(number).includes(text) ||
      number.includes(text)
    );
  });
  return found.length > 0 ? found : contacts;
}
