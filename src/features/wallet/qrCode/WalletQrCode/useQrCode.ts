import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { readEndTime, writeEndTime } from '#/features/auth/useCountdownTimer';
import { qrGeneratedEvent, regenerateQrButtonClickEvent } from '#/features/profile/events';
import { useGetMerchant } from '#/services/channel/merchant';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { behindVeil, useVeil } from '#/ui/Loading/veil';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useOnReturn } from '#/ui/Screen/useOnReturn';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

import { useGenerateQrCodeQuery } from '../../data/qrPayment';

const TIMER = StorageKeyEnum.QrCampaignTimer;

const secondsUntil = (end: number) => Math.max(Math.ceil((end - Date.now()) / 1000), 0);

/** The code that the user shows at the till, and how long it still counts there. */
export function useQrCode() {
  const merchant = useGetMerchant();
  const isFocused = useIsFocused();
  const profile = useProfileQuery(true);
  const userId = profile.data?.uid;
  const query = useGenerateQrCodeQuery({ isForce: false, userId, enabled: Boolean(userId) });
  const { data: code, dataUpdatedAt: answeredAt } = query;
  const isLimited = !!code?.ttlAsSecond;
  const end = answeredAt + 1000 * (code?.ttlAsSecond ?? 0);

  const [count, setCount] = useState({ answeredAt: 0, seconds: 0, isOver: false });
  useVeil(query.isLoading || (count.isOver && query.isFetching));
  if (code && count.answeredAt !== answeredAt) {
    // One that was kept from an earlier visit has used up a part of its time, or was taken by the till since.
    const storedEnd = query.isFetchedAfterMount ? undefined : readEndTime(TIMER);
    const seconds = secondsUntil(storedEnd ?? end);
    setCount({ answeredAt, seconds, isOver: isLimited && seconds === 0 });
  }

  useOnChange(answeredAt, () => {
    if (!code || !query.isFetchedAfterMount) return;
    writeEndTime(TIMER, end);
    // The wallet's tab may lie beneath, with the same code.
    if (isFocused) qrGeneratedEvent(merchant, code.code);
  });

  const hasFailed = !code && (query.isError || profile.isError);
  const ask = () => (userId ? query.refetch() : profile.refetch());

  // The till may have taken the code while another page was in front: its message ends the stored time.
  useOnReturn(() => {
    if (hasFailed) void ask();
    const storedEnd = readEndTime(TIMER) ?? Infinity;
    if (isLimited && storedEnd <= Date.now()) setCount({ answeredAt, seconds: 0, isOver: true });
  });

  /** Until there is another one, the old code looks as dead as it is. */
  const regenerate = async () => {
    regenerateQrButtonClickEvent(merchant);
    await behindVeil(async () => {
      const { isError, error } = await ask();
      if (isError && userId) showBackEndToast(error);
    });
  };

  return {
    code,
    count,
    isTimeOver: count.isOver,
    canRegenerate: count.isOver || hasFailed,
    regenerate,
    endTime: () => setCount({ ...count, isOver: true }),
  };
}

export type ShownQrCode = ReturnType<typeof useQrCode>;
