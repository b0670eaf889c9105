import { useTranslate } from '#/i18n/translate';
import { convertIsoToDateString } from '#/services/format/date';
import { formatAndAddCurrency } from '#/services/format/money';

import type { PersonalWallet } from '../../data/walletTransfer';
import { writeNow } from '../../rules/moneyRequest';
import { PaymentFactsPage } from '../../activities/WalletActivitiesDetail/PaymentFactsPage';

interface WalletIntraSummaryViewProps {
  checkPersonalWalletData: PersonalWallet;
  amount: number;
  phoneNumber: string;
  isLocked: boolean;
  handleSubmit: () => void;
}

export function WalletIntraSummaryView({
  checkPersonalWalletData: { firstName, lastName, walletNumber = '' },
  amount,
  phoneNumber,
  isLocked,
  handleSubmit,
}: WalletIntraSummaryViewProps) {
  const t = useTranslate();
  const name = [firstName, lastName].filter(Boolean).join(' ');
  return (
    <PaymentFactsPage
      description={t('wallet.intra.summary.confirmationDescription')}
      facts={[
        ['wallet.intra.summary.totalAmount', formatAndAddCurrency(amount)],
        ['wallet.intra.summary.phoneNumber', `${name} (${phoneNumber})`],
        ['wallet.intra.summary.accountNumber', walletNumber],
        ['wallet.intra.summary.transactionType', t('wallet.intra.summary.intraTransfer')],
        ['wallet.intra.summary.transactionDate', writeNow(convertIsoToDateString)],
        ['wallet.intra.summary.transactionFee', t('wallet.intra.summary.noFee')],
      ]}
      button={{
        color: 'primary',
        text: t('wallet.intra.summary.approveAndSend'),
        disabled: isLocked,
        onPress: handleSubmit,
        isFinal: true,
      }}
    />
  );
}
