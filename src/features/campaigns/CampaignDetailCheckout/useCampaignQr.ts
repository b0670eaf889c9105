import { useProfile } from '#/features/auth/data/profile';
import { useCountdownTimer } from '#/features/auth/useCountdownTimer';
import { useGenerateQrCodeQuery } from '#/features/wallet/data/qrPayment';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useOnFocus } from '#/ui/Screen/useOnFocus';

export interface CampaignQr {
  /** Whether the code that the wallet has made for the user still counts. */
  isRunning: boolean;
  /** How long it does, once that is certain. */
  timeLeft?: string;
}

export function useCampaignQr(): CampaignQr {
  const profile = useProfile();
  const { timer, timerStarted, timerEnded, loadTimer } = useCountdownTimer();
  const isRunning = timerStarted && !timerEnded;

  useOnFocus(() => void loadTimer(StorageKeyEnum.QrCampaignTimer));

  const { data: code } = useGenerateQrCodeQuery({
    userId: profile?.uid,
    isForce: false,
    enabled: isRunning,
  });
  return { isRunning, timeLeft: isRunning && code?.ttlAsSecond ? timer : undefined };
}
