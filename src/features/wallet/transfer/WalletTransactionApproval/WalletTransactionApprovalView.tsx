import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';

import { writeNow } from '../../rules/moneyRequest';
import {
  type PaymentFact,
  PaymentFactsPage,
} from '../../activities/WalletActivitiesDetail/PaymentFactsPage';

interface WalletTransactionApprovalViewProps {
  walletAmount: number;
  refealCode?: string;
  /** Missing while nothing can be shared. */
  onPressApprove?: () => void;
  onPressGoHome: () => void;
}

export function WalletTransactionApprovalView({
  walletAmount,
  refealCode,
  onPressApprove,
  onPressGoHome,
}: WalletTransactionApprovalViewProps) {
  const t = useTranslate();
  const date: PaymentFact[] = refealCode ? [['wallet.demand.date', writeNow()]] : [];
  return (
    <PaymentFactsPage
      description={t('wallet.request.money.info')}
      facts={[
        ['wallet.demand.request.amount', formatAndAddCurrency(walletAmount)],
        ['wallet.demand.transaction.type', t('wallet.demant.type')],
        ...date,
        ['wallet.demand.transaction.fee', t('wallet.free')],
      ]}
      button={{
        color: 'primary',
        text: t('wallet.demand.approve'),
        disabled: !onPressApprove,
        onPress: onPressApprove,
        second: { text: t('wallet.demand.home'), onPress: onPressGoHome },
      }}
    />
  );
}
