import { useHeader } from '#/ui/Header/useHeader';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { moneyAddedEvent, moneyAddedWithCardEvent } from '../../topUp/fundingEvents';
import type { WalletRoutes } from '../../routes';
import { errorPageButtonClickEvent, errorPageViewEvent } from '../resultEvents';
import { WalletResultView } from './WalletResultView';

/** Where something that was done with the wallet ends. All that it shows and does comes with the route. */
export function WalletResultScreen() {
  const { params } = useScreen<'WalletResult'>();
  const { type, resultText, buttonText, onButtonPress } = params;
  useHeader({ backIconSource: 'close_chips', isBack: params.isBackIcon === true });

  useOnOpen(() => {
    if (type === 'error') errorPageViewEvent(resultText);
    if (params.isTopUpSuccess) reportTopUp(params);
  });

  return (
    <WalletResultView
      {...params}
      onButtonPress={() => {
        if (type === 'error') errorPageButtonClickEvent(resultText, buttonText);
        onButtonPress?.();
      }}
    />
  );
}

function reportTopUp(topUp: WalletRoutes['WalletResult']): void {
  const { amount, isSelectedCard, selectedAmountIndex } = topUp;
  const value = Number(amount) || 0;
  const isPreset = selectedAmountIndex !== undefined;
  moneyAddedEvent({ moneyAmount: value, type: 'CreditCard' });
  moneyAddedWithCardEvent({
    page: 'WalletResult',
    registeredCard: Boolean(isSelectedCard),
    amountSelection: isPreset,
    selectedAmount: isPreset ? value : 0,
    determinedAmount: isPreset ? 0 : value,
  });
}
