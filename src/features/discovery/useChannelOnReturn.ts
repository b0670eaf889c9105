import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { currentMerchant, type Merchant } from '#/services/channel/merchant';

/** A restaurant that is opened chooses its channel. This chooses the screen's own again when people come back. */
export function useChannelOnReturn(merchant: Merchant | undefined): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && merchant) currentMerchant.write(merchant);
  }, [isFocused, merchant]);
}
