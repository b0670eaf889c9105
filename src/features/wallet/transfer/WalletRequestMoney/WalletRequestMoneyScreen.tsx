import { useForm } from '#/ui/Form/useForm';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';

import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { requestRules } from '../../rules/moneyRequest';
import { FailedOwnersPage, WalletOwnersPage } from '../../WalletOwnersPage';
import { WalletRequestMoneyView } from './WalletRequestMoneyView';

/** How much money to ask somebody for. It goes into the asker's wallet. */
export const WalletRequestMoneyScreen = () => (
  <WalletOwnersPage>
    <RequestForm />
  </WalletOwnersPage>
);

function RequestForm() {
  const { navigation } = useScreen<'WalletRequestMoney'>();
  const { data: limits, isLoading, isError, refetch } = useWalletAccountLimitQuery();
  useVeil(isLoading);
  const walletLimit = Number(limits?.monthlyIncomingTotal);
  const form = useForm({
    initial: { amount: '0' },
    rules: requestRules(walletLimit),
    onSubmit: ({ amount }) =>
      navigation.navigate('WalletTransactionApproval', { amount: Number(amount) }),
  });
  // Without them every amount would seem too high.
  if (!limits && isError) return <FailedOwnersPage onRetry={refetch} />;
  return <WalletRequestMoneyView form={form} walletLimit={walletLimit} />;
}
