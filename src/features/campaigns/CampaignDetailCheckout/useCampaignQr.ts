import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { useCountdownTimer } from '#/features/auth/useCountdownTimer';
import { useGenerateQrCodeQuery } from '#/features/wallet/data/qrPayment';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

export interface CampaignQr {
  /** Whether the code that the wallet has made for the user still counts. */
  isRunning: boolean;
  /** How long it does, once that is certain. */
  timeLeft?: string;
}

export function useCampaignQr(): CampaignQr {
  const { data: profile } = useProfileQuery(false);
  const { timer, timerStarted, timerEnded, loadTimer } = useCountdownTimer();
  const isRunning = timerStarted && !timerEnded;

  const isFocused = useIsFocused();
  const load = useEffectEvent(() => void loadTimer(StorageKeyEnum.QrCampaignTimer));
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  const { data: code } = useGenerateQrCodeQuery({
    userId: profile?.uid,
    isForce: false,
    enabled: isRunning,
  });
  return { isRunning, timeLeft: isRunning && code?.ttlAsSecond ? timer : undefined };
}
