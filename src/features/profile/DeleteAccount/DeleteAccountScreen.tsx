import { useProfileQuery } from '#/features/auth/data/profile';
import { findWallet, useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { WalletType } from '#/features/wallet/data/walletEnums';
import { translate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { behindVeil } from '#/ui/Loading/veil';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { useScreen } from '#/ui/Screen/useScreen';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { DeleteAccountView } from './DeleteAccountView';

/** What somebody loses who leaves. Nobody can leave with money in the wallet. */
export function DeleteAccountScreen() {
  const { navigation } = useScreen<'DeleteAccount'>();
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn);
  const { data: wallets, refetch: readWallets } = useGetWalletListQuery();

  const goOn = () => navigation.navigate('DeleteAccountFeedback');
  const [confirm] = useOneAtATime(async () => {
    const list = wallets ?? (await behindVeil(() => readWallets())).data;
    if (!navigation.isFocused()) return;
    const wallet = findWallet(list, WalletType.Wallet);
    // Without the profile, the list of wallets tells.
    if (!(profile?.isWallet ?? wallet)) return goOn();
    if (wallet?.totalBalance === 0) {
      return showNotice(
        [
          translate('deleteAccount.wallet.info1'),
          translate('deleteAccount.wallet.info2'),
          translate('deleteAccount.wallet.info3'),
          translate('deleteAccount.wallet.info4'),
        ],
        {
          onPressPrimaryButton: () => {
            goOn();
            CustomBottomSheet.hide();
          },
          secondaryButtonText: translate('common.cancel'),
          onPressSecondaryButton: () => CustomBottomSheet.hide(),
        },
      );
    }
    // An unknown balance may be money, too.
    showNotice(
      [
        translate('deleteAccount.walletbalance.info1'),
        translate('deleteAccount.walletbalance.info2'),
        translate('deleteAccount.walletbalance.info3'),
        translate('deleteAccount.walletbalance.info4'),
      ],
      { onPressPrimaryButton: () => CustomBottomSheet.hide() },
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
