import { string } from 'yup';

import { translate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';

/** An amount as it is typed: whole lira. */
export const amountRules = () =>
  string()
    .matches(/^-?\d+$/, translate('wallet.request.enterAmount.integerOnly'))
    .required(translate('wallet.request.enterAmount.required'))
    .test(
      'min',
      translate('wallet.request.enterAmount.min', { amount: '0 TL' }),
      (text) => !(Number(text) < 0),
    );

/** The same with a ceiling, in lira. While nobody knows it, any amount is too much. */
export const amountUpTo = (
  ceiling: number,
  tooMuch = translate('wallet.topUp.error', { amount: formatAndAddCurrency(ceiling) }),
) =>
  amountRules().test(
    'is-greater-than-balance',
    tooMuch,
    (text) => !(Number(text) > (ceiling || 0)),
  );

/** What an amount field shows of a value that may be 0. */
export const amountText = (amount: string): string => (Number(amount) > 0 ? amount : '');

/** For amount fields: one that says 0 stays empty. */
export const withoutZero = (text: string): string => (/^0+$/.test(text) ? '' : text);
