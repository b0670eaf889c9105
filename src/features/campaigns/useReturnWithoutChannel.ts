import { useState } from 'react';

import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';

import { isWithoutChannel } from './rules/channelOfOffer';

/** An offer may choose a channel for those who came without one. When they come back, they have none again. */
export function useReturnWithoutChannel(fromPage?: string): void {
  const merchant = useGetMerchant();
  // A tab keeps the page that it was first opened from, whatever has been chosen since.
  const [hadNone] = useState(merchant === MerchantEnum.Split && isWithoutChannel(fromPage));
  usePageChannel(hadNone ? MerchantEnum.Split : undefined);
}
