import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Body } from '#/ui/Text/Text';

import { CurrentBalance, explainBalance } from '../CurrentBalance';
import { writeNow } from '../../rules/moneyRequest';
import { PaymentFactsPage } from '../../activities/WalletActivitiesDetail/PaymentFactsPage';

interface WalletMoneyDemandViewProps {
  walletDemandInfo: { phoneNumber: string; amount: string; name: string; accountNumber: string };
  /** Absent while nobody knows it. */
  walletBalance?: number;
  /** The balance is enough, as far as anybody knows. */
  isCovered: boolean;
  /** Missing while nothing can be paid. */
  onPressApprove?: () => void;
}

export function WalletMoneyDemandView({
  walletDemandInfo: { phoneNumber, amount, name, accountNumber },
  walletBalance,
  isCovered,
  onPressApprove,
}: WalletMoneyDemandViewProps) {
  const t = useTranslate();
  return (
    <PaymentFactsPage
      top={
        <>
          <CurrentBalance
            text={t('wallet.demand.send', {
              amount: walletBalance === undefined ? '-' : formatAndAddCurrency(walletBalance),
            })}
            onPressInfo={explainBalance(
              'big_info_circle',
              'wallet.demand.send.question',
              'wallet.demand.send.text',
            )}
          />
          {!isCovered && (
            <Body color="brand-red">{t('wallet.request.enterAmount.greaterThanBalance')}</Body>
          )}
        </>
      }
      description={t('wallet.demand.description')}
      facts={[
        ['wallet.demand.request.amount', formatAndAddCurrency(amount)],
        ['wallet.demand.phone', `${name.replace('-', ' ')} (${phoneNumber})`.trim()],
        ['wallet.demand.veskopay.account', accountNumber],
        ['wallet.demand.transaction.type', t('wallet.demant.type')],
        ['wallet.demand.date', writeNow()],
        ['wallet.demand.transaction.fee', t('wallet.free')],
      ]}
      button={{
        color: 'primary',
        text: t('wallet.demand.approve'),
        disabled: !onPressApprove,
        onPress: onPressApprove,
        isFinal: true,
      }}
    />
  );
}
