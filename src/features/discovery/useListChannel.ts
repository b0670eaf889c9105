import { useState } from 'react';

import { type Merchant, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { usePageChannel } from '#/ui/Screen/usePageChannel';

/**
 * The channel of a list of restaurants. Where none is chosen, each restaurant that is opened chooses its own, and the
 * list stays without. A link that leads to an open list brings its channel along.
 */
export function useListChannel(linked?: string): Merchant {
  const merchant = useGetMerchant();
  const [hadNone] = useState(merchant === MerchantEnum.Split);
  const own = hadNone && !linked ? MerchantEnum.Split : undefined;
  usePageChannel(own);
  return own ?? merchant;
}
