import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { object } from 'yup';

import { useTranslate } from '#/i18n/translate';
import { dropPages } from '#/services/navigation/navigationRef';
import { useForm } from '#/ui/Form/useForm';
import { behindVeil, useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import { changeVirtualCard, useWalletVirtualCardSetLimitsMutation } from '../../data/virtualCard';
import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { failureText } from '../../data/walletCall';
import { amountUpTo } from '../../rules/amount';
import { limitsBody } from '../../rules/virtualCard';
import { WalletVirtualTransactionLimitView } from './WalletVirtualTransactionLimitView';

/** Whoever goes back while a limit is being set can open the page again, but not set another one meanwhile. */
const setOnce = onePressAtATime();

export function WalletVirtualTransactionLimitScreen() {
  const t = useTranslate();
  const { key: page } = useRoute();
  const { cardDetailForm } = useScreen<'WalletVirtualTransactionLimit'>().params;
  const { data: limits, isLoading, isError, refetch } = useWalletAccountLimitQuery();
  const { mutateAsync: setLimits } = useWalletVirtualCardSetLimitsMutation();
  const [failures, setFailures] = useState(0);
  useVeil(isLoading);
  const ceiling = limits?.maxBalance ?? 0;

  const save = (amount: number) =>
    changeVirtualCard(cardDetailForm.cardNo, { monthlyMaxAmount: amount }, () =>
      setLimits(limitsBody(cardDetailForm, amount)),
    );

  const limitForm = useForm({
    initial: { maxAmount: String(cardDetailForm.maxAmount) },
    rules: object({ maxAmount: amountUpTo(ceiling) }),
    onSubmit: ({ maxAmount }, forget) =>
      setOnce(async () => {
        const failure = await behindVeil(() =>
          failureText(save(Number(maxAmount)), t('common.error')),
        );
        Toast.show({ text: failure ?? t('wallet.virtualCard.transactionLimit.success') });
        if (failure === undefined) return dropPages(page);
        forget();
        setFailures((now) => now + 1);
      }),
  });

  // Without them every amount would seem too high.
  if (!limits && isError) return <FailedPage onRetry={refetch} />;
  return (
    <WalletVirtualTransactionLimitView
      key={failures}
      limitForm={limitForm}
      walletAccountLimit={ceiling}
      cardDetailForm={cardDetailForm}
    />
  );
}
