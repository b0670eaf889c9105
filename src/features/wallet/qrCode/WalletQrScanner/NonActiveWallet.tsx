import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { WalletActivation } from '#/features/walletActivation/WalletActivation';

/** Offers a wallet to people who would pay with one. */
export const NonActiveWallet = () => <WalletActivation title="wallet.qrcode.title" />;

export const offerWallet = () =>
  CustomBottomSheet.show({
    snapPoints: ['30%'],
    // On short phones the block is higher than the sheet.
    scrollable: true,
    children: <NonActiveWallet />,
  });
