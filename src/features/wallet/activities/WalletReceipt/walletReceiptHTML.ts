import { translate } from '#/i18n/translate';
import { env } from '#/services/env';
import { istanbulTime } from '#/services/format/date';
import { formatAndAddCurrency } from '#/services/format/money';

import type { WalletTransaction } from '../../data/walletRecords';
import { activityTypeOf } from '../../rules/activityType';

/** The receipt as people see it and hand it on. */
export function walletReceiptHTML(
  activity: Partial<WalletTransaction>,
  walletNumber: string,
): string {
  const { day, time } = istanbulTime(activity.transactionDate);
  const facts = [
    [translate('wallet.activity.detail.amount'), formatAndAddCurrency(activity.amount)],
    [translate('wallet.activity.detail.veskopay.accout'), walletNumber],
    [translate('wallet.receipt.transaction.type'), activityTypeOf(activity)],
    [translate('wallet.activity.detail.date'), `${day} ${time}`],
    [translate('wallet.activity.detail.price'), translate('wallet.activity.detail.free')],
  ];
  return `<!DOCTYPE html>
<html lang="tr">
<head>
  <meta charset="UTF-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0">
  <title>${BRAND}</title>
  <style>
    body { margin: 0; background: #ffffff; font-family: Arial, Helvetica, sans-serif; }
    main { padding: 12px; }
    header { display: flex; justify-content: space-between; align-items: center; }
    header p { font-size: 14px; color: #666666; }
    dl { margin: 0; }
    dl div { padding: 15px 0 8px; border-bottom: 1px solid #f7f7f7; }
    dt { font-size: 12px; color: #666666; }
    dd { min-height: 19px; margin: 8px 0 0; font-size: 16px; font-weight: bold; color: #333333; }
    footer { margin-top: 24px; color: #666666; }
    footer p { margin: 0 0 8px; font-size: 12px; font-weight: bold; }
    address { width: 280px; font-size: 11px; font-style: normal; }
  </style>
</head>
<body>
  <main>
    <header>
      ${logo()}
      <p>${escaped(translate('wallet.receipt'))}</p>
    </header>
    <dl>
      ${facts.map(fact).join('\n      ')}
    </dl>
    <footer>
      <p>${escaped(env.RECEIPT_OWNER)}</p>
      <address>${escaped(env.RECEIPT_ADDRESS)}</address>
    </footer>
  </main>
</body>
</html>`;
}

const BRAND = 'Veskopay';

const logo = () =>
  env.RECEIPT_LOGO_URL
    ? `<img src="${escaped(env.RECEIPT_LOGO_URL)}" alt="${BRAND}" width="60" height="60">`
    : `<b>${BRAND}</b>`;

const fact = ([name = '', value = '']: string[]) =>
  `<div><dt>${escaped(name)}</dt><dd>${escaped(value)}</dd></div>`;

/** The back end's texts are no markup. */
const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
