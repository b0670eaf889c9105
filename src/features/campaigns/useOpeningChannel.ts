import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { currentMerchant, type Merchant } from '#/services/channel/merchant';

/**
 * The channel in which an offer's page was opened, whatever is chosen on it since. A link may lead from there to another
 * offer, and brings that one's channel.
 */
export function useOpeningChannel(): Merchant {
  const { params } = useRoute();
  const [opened, setOpened] = useState(() => ({ params, merchant: currentMerchant.read() }));
  if (opened.params !== params) setOpened({ params, merchant: currentMerchant.read() });
  return opened.merchant;
}
