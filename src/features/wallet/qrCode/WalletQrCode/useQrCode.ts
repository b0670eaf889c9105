import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { readEndTime, useCountdownTimer } from '#/features/auth/useCountdownTimer';
import { qrGeneratedEvent, regenerateQrButtonClickEvent } from '#/features/profile/events';
import { useGetMerchant } from '#/services/channel/merchant';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useVeil } from '#/ui/Loading/veil';
import { useOnReturn } from '#/ui/Screen/useOnReturn';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

import { type GeneratedQrCode, useGenerateQrCodeQuery } from '../../data/qrPayment';

/** An answer that was kept from an earlier visit has used up a part of its time. */
const secondsLeft = ({ ttlAsSecond }: GeneratedQrCode, answeredAt: number): number =>
  Math.max((ttlAsSecond || 0) - Math.floor((Date.now() - answeredAt) / 1000), 0);

/** The code that the user shows at the till, and how long it still counts there. */
export function useQrCode() {
  const merchant = useGetMerchant();
  const isFocused = useIsFocused();
  const profile = useProfileQuery(true);
  const userId = profile.data?.uid;
  const query = useGenerateQrCodeQuery({ isForce: false, userId, enabled: Boolean(userId) });
  const { data: code, dataUpdatedAt } = query;
  const { onStart } = useCountdownTimer();
  const [count, setCount] = useState({ seconds: 0, round: 0 });
  const [isTimeOver, setIsTimeOver] = useState(false);
  useVeil(query.isLoading || (isTimeOver && query.isFetching));

  const countFrom = (seconds: number) => setCount(({ round }) => ({ seconds, round: round + 1 }));

  const [takenAt, setTakenAt] = useState(0);
  if (code && takenAt !== dataUpdatedAt) {
    setTakenAt(dataUpdatedAt);
    const seconds = secondsLeft(code, dataUpdatedAt);
    countFrom(seconds);
    setIsTimeOver(Boolean(code.ttlAsSecond) && seconds === 0);
  }

  const announce = useEffectEvent(() => {
    if (!code) return;
    void onStart(secondsLeft(code, dataUpdatedAt) / 60, StorageKeyEnum.QrCampaignTimer);
    // The wallet's tab may lie beneath, with the same code.
    if (isFocused && query.isFetchedAfterMount) qrGeneratedEvent(merchant, code.code);
  });
  useEffect(() => announce(), [dataUpdatedAt]);

  // The till may have taken the code while another page was in front: its message ends the stored time.
  useOnReturn(() => {
    const end = readEndTime(StorageKeyEnum.QrCampaignTimer);
    if (!code?.ttlAsSecond || end === undefined || end > Date.now()) return;
    countFrom(0);
    setIsTimeOver(true);
  });

  /** Until there is another one, the old code looks as dead as it is. */
  const regenerate = async () => {
    regenerateQrButtonClickEvent(merchant);
    if (!userId) return void profile.refetch();
    const { isError, error } = await query.refetch();
    if (isError) showBackEndToast(error);
  };

  const hasFailed = !code && (query.isError || (profile.isError && !profile.isFetching));
  return {
    code,
    count,
    isTimeOver,
    canRegenerate: isTimeOver || hasFailed,
    regenerate,
    endTime: () => setIsTimeOver(true),
  };
}

export type ShownQrCode = ReturnType<typeof useQrCode>;
