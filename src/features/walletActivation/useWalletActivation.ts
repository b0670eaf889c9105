import { walletActivateEvent } from '#/features/checkout/paymentEvents';
import { walletFailure } from '#/features/wallet/data/walletCall';
import {
  noteWallet,
  readWallet,
  useRegisterPersonalAccount,
} from '#/features/wallet/data/walletList';
import { translate } from '#/i18n/translate';
import { currentMerchant } from '#/services/channel/merchant';
import { settle } from '#/services/http/answer';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { showWalletBackendToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

/** The `message` of the refusal for people whose earlier wallet was deleted. */
export const WalletRegisterErrorMessage = { USER_WAS_DELETED: 'USER_WAS_DELETED' } as const;

/** How long a failure waits to be told, in milliseconds. */
const PATIENCE = 5000;

/** Gives what opens the user's wallet, and fails unless it is open then. */
export function useWalletOpening(): () => Promise<void> {
  const { mutateAsync: register } = useRegisterPersonalAccount();
  return async () => {
    await settle<unknown>(register, () => readWallet(PATIENCE));
    noteWallet();
  };
}

/** Opens the user's wallet. Whoever shows one learns of it by the user's profile, which loads anew. */
export function useWalletActivation(): () => void {
  const open = useWalletOpening();

  const [activate] = useOneAtATime(async () => {
    CustomBottomSheet.hide();
    try {
      await behindVeil(open);
      walletActivateEvent(currentMerchant.read());
      Toast.show({ text: translate('profile.activate.wallet.success') });
    } catch (error) {
      showActivationFailure(error);
    }
  });
  return activate;
}

/** Says why no wallet could be opened. */
export function showActivationFailure(error: unknown): void {
  const { message } = walletFailure(error);
  if (message === WalletRegisterErrorMessage.USER_WAS_DELETED) explainDeletedWallet();
  else showWalletBackendToast(error);
}

const explainDeletedWallet = () =>
  Popup.ask({
    topIcon: 'big_info_circle',
    title: translate('wallet.delete.account.title'),
    description: translate('wallet.delete.account.text'),
    primaryButtonText: translate('common.ok'),
  });
