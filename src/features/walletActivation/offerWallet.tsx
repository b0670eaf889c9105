import type { TextKey } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { WalletActivation } from './WalletActivation';

interface Offer {
  title?: TextKey;
  onClose?: () => void;
}

/** Offers a wallet to people without one, in a sheet that shows the whole offer on short phones, too. */
export const offerWallet = ({ title, onClose }: Offer = {}): void =>
  CustomBottomSheet.show({
    snapPoints: [270],
    // People who had a wallet before read more.
    scrollable: true,
    children: <WalletActivation title={title} />,
    onClose,
  });
