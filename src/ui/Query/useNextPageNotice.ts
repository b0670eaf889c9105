import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { showBackEndToast } from '../Toast/backEndToast';

/** What a query in pages tells of the last page that it was asked for. */
export interface NextPageState {
  isFetchNextPageError: boolean;
  error: unknown;
  errorUpdatedAt: number;
}

/** Says that there is more: a list whose next page has failed looks as if it ended there. */
export function useNextPageNotice(query: NextPageState): void {
  const isInFront = useIsFocused();
  const { errorUpdatedAt } = query;
  const [toldBefore] = useState(errorUpdatedAt);

  const say = useEffectEvent(() => {
    if (isInFront && query.isFetchNextPageError) showBackEndToast(query.error);
  });
  useEffect(() => {
    if (errorUpdatedAt !== toldBefore) say();
  }, [errorUpdatedAt, toldBefore]);
}
