import { useEffect } from 'react';

import { useGetMerchant } from '#/services/channel/merchant';
import { useScreen } from '#/ui/Screen/useScreen';

import { scoredOrderPageViewEvent } from '../events';
import { OrderRateView } from './OrderRateView';

/** A rating that was given. */
export function OrderRateScreen() {
  const { navigation, params } = useScreen<'OrderRate'>();
  const merchant = useGetMerchant();
  useEffect(() => scoredOrderPageViewEvent(merchant), [merchant]);

  return <OrderRateView pointerInfo={params.pointInfo} onBack={() => navigation.goBack()} />;
}
