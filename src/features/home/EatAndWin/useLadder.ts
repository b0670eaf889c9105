import { useEffect, useEffectEvent, useState } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import { getContentBoolWithName, getContentIntWithName } from '#/analytics/insider';
import { inTime } from '#/platform/inTime';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { RefreshTurn } from '../data/refreshTurn';

const STEPS = Array.from({ length: 10 }, (_, index) => index + 1);

/** The outside service may never answer, in milliseconds. */
const LONGEST_WAIT = 5000;

const stemOf = (merchant: Merchant) =>
  merchant === MerchantEnum.Delivery ? 'yedikce_kazan' : 'g_yedikce_kazan';

type Read<T> = (name: string, fallback: T, onAnswer: (getValue: () => T) => void) => void;

const readAll = <T>(read: Read<T>, names: string[], fallback: T): Promise<T[]> =>
  Promise.all(
    names.map((name) =>
      inTime(
        new Promise<T>((resolve) => read(name, fallback, (getValue) => resolve(getValue()))),
        LONGEST_WAIT,
      ).catch(() => fallback),
    ),
  );

/** What each step of the ladder is worth, and which the user has reached. Only users with a wallet climb it. */
export function useLadder(
  merchant: Merchant,
  isWallet: boolean,
  { widgetCode, isRefreshing, removePullToRefreshFromList }: RefreshTurn,
) {
  const [rewards, setRewards] = useState<number[]>([]);
  const [reached, setReached] = useState<boolean[]>([]);
  const endTurn = useEffectEvent(() => removePullToRefreshFromList(widgetCode));

  useEffect(() => {
    let isOvertaken = false;
    const namesOf = (kind: string) => STEPS.map((step) => `${stemOf(merchant)}_${kind}_${step}`);

    async function look<T>(kind: string, read: Read<T>, fallback: T, keep: (values: T[]) => void) {
      const names = namesOf(kind);
      const values = await readAll(read, names, fallback);
      if (isOvertaken) return;
      keep(values);
      const listed = names.map((name, index) => ({ [name]: values[index] }));
      const title = kind === 'text' ? 'Text' : 'Active';
      fullstoryInfoLog(`Yedikçe Kazan ${title} List: ${JSON.stringify(listed)}`);
    }

    if (isWallet) void look('active', getContentBoolWithName, false, setReached);
    void look('text', getContentIntWithName, 0, setRewards).finally(() => endTurn());
    return () => {
      isOvertaken = true;
    };
  }, [merchant, isWallet, isRefreshing]);

  return { rewards, progress: isWallet ? reached.filter(Boolean).length : 0 };
}
