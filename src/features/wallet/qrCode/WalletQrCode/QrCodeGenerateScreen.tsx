import { useProfile } from '#/features/auth/data/profile';

import { QrCodeGenerateView } from './QrCodeGenerateView';
import { useQrCode } from './useQrCode';

/** Shows the user's own code for the till. */
export function QrCodeGenerateScreen({ isQrCodeCampaigns }: { isQrCodeCampaigns?: boolean }) {
  const profile = useProfile();
  const shown = useQrCode();
  return (
    <QrCodeGenerateView
      {...shown}
      isWallet={profile?.isWallet === true}
      isQrCodeCampaigns={isQrCodeCampaigns}
    />
  );
}
