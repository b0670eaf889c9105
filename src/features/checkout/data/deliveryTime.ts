import { clientState } from '#/services/query/clientState';

export interface DeliveryTimeStatus {
  deliverNow: boolean;
  deliverOnFutureDate: boolean;
}

const deliveryTimeStatus = clientState<DeliveryTimeStatus | null>(
  ['select-delivery-time-status'],
  null,
);
export const useSelectDeliveryTimeStatus = deliveryTimeStatus.useValue;
export const setSelectDeliveryTimeStatus = deliveryTimeStatus.write;
