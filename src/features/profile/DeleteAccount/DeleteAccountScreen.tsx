import { useProfileQuery } from '#/features/auth/data/profile';
import { automaticInstruction } from '#/features/wallet/data/automaticInstruction';
import { WalletType } from '#/features/wallet/data/walletEnums';
import { findWallet, useGetWalletListQuery, walletList } from '#/features/wallet/data/walletList';
import { translate } from '#/i18n/translate';
import { fetchAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { behindVeil } from '#/ui/Loading/veil';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { useScreen } from '#/ui/Screen/useScreen';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { DeleteAccountView } from './DeleteAccountView';

/** In milliseconds. Then what is known has to do. */
const PATIENCE = 5000;

const readInstruction = () => fetchAnswer(automaticInstruction, PATIENCE);

/** What somebody loses who leaves. Nobody can leave with money in the wallet. */
export function DeleteAccountScreen() {
  const { navigation } = useScreen<'DeleteAccount'>();
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn);
  const { data: wallets } = useGetWalletListQuery();

  const goOn = () => navigation.navigate('DeleteAccountFeedback');
  /** The balance may have changed since the page opened, and an instruction may fill the wallet again. */
  const lookNow = () =>
    behindVeil(() =>
      Promise.all([
        fetchAnswer(walletList, PATIENCE).catch(() => wallets),
        // Asked twice: people who hear nothing of an instruction empty a wallet that fills itself.
        readInstruction()
          .catch(readInstruction)
          .catch(() => null),
      ]),
    );

  const [confirm] = useOneAtATime(async () => {
    const [list, instruction] = await lookNow();
    if (!navigation.isFocused()) return;
    const wallet = findWallet(list, WalletType.Wallet);
    // Without the profile, the list of wallets tells.
    if (!(profile?.isWallet ?? wallet)) return goOn();
    if (wallet?.totalBalance === 0) {
      return showNotice(infosOf('wallet'), {
        onPressPrimaryButton: () => {
          goOn();
          CustomBottomSheet.hide();
        },
        secondaryButtonText: translate('common.cancel'),
        onPressSecondaryButton: () => CustomBottomSheet.hide(),
      });
    }
    // An unknown balance may be money, too.
    showNotice(
      [
        ...(instruction?.id ? [translate('deleteAccount.walletbalance.instruction')] : []),
        ...infosOf('walletbalance'),
      ],
      {
        onPressPrimaryButton: () => CustomBottomSheet.hide(),
        ...(instruction?.id && {
          secondaryButtonText: translate('wallet.automaticInstruction.title'),
          onPressSecondaryButton: () => {
            CustomBottomSheet.hide();
            navigation.navigate('WalletAutomaticInstruction');
          },
        }),
      },
    );
  });

  return (
    <DeleteAccountView
      loyalty={findWallet(wallets, WalletType.VeskoMoney)}
      wallet={findWallet(wallets, WalletType.Wallet)}
      onCancel={() => navigation.goBack()}
      onContinue={confirm}
    />
  );
}

const infosOf = (notice: 'wallet' | 'walletbalance') =>
  (['info1', 'info2', 'info3', 'info4'] as const).map((info) =>
    translate(`deleteAccount.${notice}.${info}`),
  );

const showNotice = (texts: string[], buttons: PopupOptions) =>
  CustomBottomSheet.show({
    snapPoints: ['60%'],
    scrollable: true,
    options: {
      topIcon: 'danger_warning',
      title: translate('deleteAccount.content.title'),
      description: texts.join('\n  \n  '),
      buttonColor: 'primary',
      primaryButtonText: translate('common.ok'),
      ...buttons,
    },
  });
