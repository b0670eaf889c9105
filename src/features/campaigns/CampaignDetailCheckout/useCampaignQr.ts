import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { useCountdownTimer } from '#/features/auth/useCountdownTimer';
import { useGenerateQrCodeQuery } from '#/features/wallet/data/qrPayment';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

/** How long the code still counts that the wallet has made for the user; nothing while there is none. */
export function useCampaignQr(): string | undefined {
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
  return isRunning && code?.ttlAsSecond ? timer : undefined;
}
