import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { MapRegion } from '#/platform/position.types';
import { useAddress } from '#/features/address/useAddress';
import { ChatBot } from '#/features/support/ChatBot';
import { liveSupportClickEvent } from '#/features/profile/events';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';

import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { hideCourierButton, useGetCourierTracking } from '../data/courierTracking';
import { refreshOrders } from '../data/order';
import { courierTrackPageViewEvent } from '../events';
import { courierRegion } from '../rules/courierMap';
import { CourierTrackingView } from './CourierTrackingView';

/** A link to another order's courier reuses the page that is open: each begins anew. */
export function CouriertrackingScreen() {
  const { params } = useScreen<'CourierTracking'>();
  return <CourierPage key={params.orderId} orderId={params.orderId} />;
}

function CourierPage({ orderId }: { orderId: string }) {
  const merchant = useGetMerchant();
  const { location } = useAddress();
  const [isOver, setIsOver] = useState(false);
  const { data, isFetchedAfterMount, refetch } = useGetCourierTracking(orderId, !isOver);
  const isDelivered = data?.isDelivered === true;
  if (isDelivered && !isOver) setIsOver(true);
  useDelivered(orderId, isDelivered);

  // Once alone: from then on the map is the user's. An answer of an earlier visit tells where the courier was.
  const [fitted, setFitted] = useState<MapRegion>();
  const region = !fitted && isFetchedAfterMount && data ? courierRegion(data, location) : undefined;
  if (region) setFitted(region);

  // Every five seconds comes an answer, and most say nothing new of the courier.
  const isNear = data?.isAtAddress === true;
  const isHandedOver = isDelivered && !isNear;
  const reportPage = useEffectEvent(() => courierTrackPageViewEvent(merchant, data));
  useEffect(() => reportPage(), [isNear, isHandedOver]);

  if (!data && isFetchedAfterMount) {
    return <FailedPage onRetry={refetch} />;
  }
  return (
    <CourierTrackingView
      courierTrackingData={data}
      region={fitted ?? location}
      onNavigateLiveSupport={() => {
        liveSupportClickEvent(merchant, 'Courier Tracking Page');
        ChatBot.show();
      }}
    />
  );
}

/** Leads on to the order once it is there. */
function useDelivered(orderId: string, isDelivered: boolean) {
  const { navigation } = useScreen<'CourierTracking'>();
  const isInFront = useIsFocused();
  const hasLedOn = useRef(false);

  useEffect(() => {
    if (!isDelivered) return;
    refreshOrders();
    hideCourierButton(orderId);
  }, [isDelivered, orderId]);

  useWhen(isDelivered && isInFront, () => {
    if (hasLedOn.current) return;
    hasLedOn.current = true;
    // It takes this page's place: the way back must not lead to a courier who has long gone.
    navigation.popTo('OrderDetail', { orderId, merchant: MerchantEnum.Delivery });
  });
}
