import { lacksWallet, useProfileQuery } from '#/features/auth/data/profile';
import { WalletOfferPage } from '#/features/walletActivation/WalletOfferPage';
import { useForm } from '#/ui/Form/useForm';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { requestRules } from '../../rules/moneyRequest';
import { WalletRequestMoneyView } from './WalletRequestMoneyView';

/** How much money to ask somebody for. It goes into the asker's wallet: who has none gets one first. */
export function WalletRequestMoneyScreen() {
  const { data: profile } = useProfileQuery(true);
  return lacksWallet(profile) ? <WalletOfferPage /> : <RequestForm />;
}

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
  if (!limits && isError) return <FailedPage onRetry={refetch} />;
  return <WalletRequestMoneyView form={form} walletLimit={walletLimit} />;
}
