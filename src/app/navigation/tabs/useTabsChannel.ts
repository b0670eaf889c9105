import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import {
  currentMerchant,
  type Merchant,
  MerchantEnum,
  takesOrders,
  useGetMerchant,
} from '#/services/channel/merchant';

/**
 * The tabs always stand in a channel that takes orders, wherever people come from: without one there are no restaurants, no
 * basket and no orders. Tells whether they have one, and returns to it when the page that lay above them had none.
 */
export function useTabsChannel(): boolean {
  const navigation = useNavigation();
  const merchant = useGetMerchant();
  const own = useRef<Merchant>(MerchantEnum.Delivery);
  const [hasChannel, setHasChannel] = useState(takesOrders(merchant));
  if (!hasChannel && takesOrders(merchant)) setHasChannel(true);

  useEffect(() => {
    const keep = () => {
      // The start page forgets the channel while this one is still being left.
      if (!navigation.isFocused()) return;
      const now = currentMerchant.read();
      if (takesOrders(now)) own.current = now;
      else currentMerchant.write(own.current);
    };
    keep();
    return navigation.addListener('focus', keep);
  }, [navigation, merchant]);

  return hasChannel;
}
