import { clientState } from '#/services/query/clientState';

/** Whether the basket was filled by ordering something again. An emptied basket and a placed order end it. */
export const isRepeatOrder = clientState<boolean>(['is-repeat-order'], false);
export const useIsRepeatOrder = isRepeatOrder.useValue;

const isCourierDone = clientState<boolean>(['courierButtonstatus'], false);
const deliveredOrderId = clientState<string | null>(['courierButtonstatus', 'orderId'], null);

/** The courier has delivered this order: nobody needs to look for them any more. */
export function hideCourierButton(orderId: string): void {
  deliveredOrderId.write(orderId);
  isCourierDone.write(true);
}

/** Whether the button that shows the courier is hidden for an order. Other orders keep theirs. */
export function useGetCourierTrackingButtonStatus(orderId: string | undefined): boolean {
  const isDone = isCourierDone.useValue();
  const delivered = deliveredOrderId.useValue();
  return isDone && delivered === orderId;
}
