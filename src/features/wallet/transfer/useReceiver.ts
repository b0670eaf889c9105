import { useIsFocused, useNavigation } from '@react-navigation/native';

import { translate } from '#/i18n/translate';
import { useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useWhen } from '#/ui/Screen/useOnChange';

import { useCheckPersonalWalletQuery } from '../data/walletTransfer';

interface ReceiverOptions {
  enabled?: boolean;
  /** Tells that nobody has a wallet with this number, and leads back to where it was chosen. */
  onMissing?: (goBack: () => void) => void;
}

/** Finds out who has the wallet that belongs to a telephone number. */
export function useReceiver(
  phoneNumber: string,
  { enabled = true, onMissing = askToGoBack }: ReceiverOptions = {},
) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const lookup = useCheckPersonalWalletQuery(phoneNumber, enabled);
  const { data: receiver, isFetching, isSuccess } = lookup;
  useVeil(isFetching);

  const isMissing = isFocused && !isFetching && isSuccess && !receiver?.exist;
  useWhen(isMissing, () => onMissing(() => navigation.goBack()));
  return lookup;
}

const askToGoBack = (goBack: () => void) =>
  Popup.ask({
    title: translate('wallet.intra.error'),
    description: translate('wallet.intra.noVeskoPayAccount'),
    primaryButtonText: translate('common.ok'),
    onPressPrimaryButton: goBack,
  });
