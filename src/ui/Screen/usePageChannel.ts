import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import {
  currentMerchant,
  type Merchant,
  MerchantEnum,
  takesOrders,
  useGetMerchant,
} from '#/services/channel/merchant';

const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** Whether people go back by it. What leads elsewhere decides for itself which channel is next. */
export const isWayBack = ({ type }: { type: string }): boolean => WAYS_BACK.includes(type);

/**
 * A page that belongs to a channel chooses it whenever it is in front: an order its own, a list that was opened without
 * a channel none. Whoever goes back finds the page beneath in the channel from before. Nothing is chosen while the page
 * doesn't know its channel.
 */
export function usePageChannel(own: Merchant | undefined): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isInFront = useIsFocused();
  const [before] = useState(currentMerchant.read);
  // A link that leads to the open page may bring another channel, or none.
  const chosen = useRef(before);

  useEffect(() => {
    if (!own || !isInFront) return;
    chosen.current = own;
    currentMerchant.write(own);
  }, [own, isInFront]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (chosen.current === before || !isWayBack(action)) return;
        currentMerchant.write(before);
      }),
    [navigation, before],
  );
}

/**
 * For pages on which people order: in a channel without orders nothing can be had, so they choose home delivery. A link
 * that leads to the open page may still bring take-away.
 */
export function useSomeChannel(): void {
  const merchant = useGetMerchant();
  const [hadNone] = useState(!takesOrders(merchant));
  const isTakeAway = merchant === MerchantEnum.Pickup;
  usePageChannel(hadNone && !isTakeAway ? MerchantEnum.Delivery : undefined);
}
