import type { Position } from '#/platform/position.types';
import type { UserAddress } from '#/features/address/data/userAddress';
import type { AddOrderRequest } from '#/features/checkout/data/addOrder';
import type { PaymentBody, PaymentChoice } from '#/features/checkout/data/paymentChoice';
import type { ChosenPaymentMethod } from '#/features/checkout/data/paymentMethod';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

interface OrderParts {
  merchant: Merchant;
  salesChannelId?: string;
  choice: PaymentChoice;
  /** What has been confirmed already, in place of the chosen payment. */
  confirmed?: PaymentBody;
  methods?: readonly ChosenPaymentMethod[];
  /** The amount is above the limit from which the bank always asks. */
  is3DForced: boolean;
  address?: UserAddress;
  position?: Position;
  preOrderId: string;
}

export function addOrderRequest(parts: OrderParts): AddOrderRequest {
  const { merchant, salesChannelId, choice, address, position, preOrderId } = parts;
  const { orderNote, orderMode, scheduledOrderDate } = choice.config;
  return {
    order: {
      addressId: address?.id,
      contactlessDelivery: orderNote.isContactlessDelivery,
      orderNote: orderNote.note,
      dontPressDoorbell: orderNote.isRingTheBell,
      salesChannelId,
      orderScheduledDate: scheduledOrderDate,
      orderMode: merchant === MerchantEnum.Delivery ? null : orderMode,
      location: { lat: textOf(position?.latitude), lng: textOf(position?.longitude) },
      paymentTypeIdList: parts.methods?.map(({ id }) => id),
      addressName: address?.name,
      addressType: address?.type,
      preOrderId,
    },
    payment: paymentOf(parts),
  };
}

const textOf = (coordinate?: number) =>
  coordinate === undefined || Number.isNaN(coordinate) ? '' : String(coordinate);

/**
 * The amount and the channel may have changed since the card was chosen, and with the amount whether the bank has to be
 * asked.
 */
function paymentOf({
  choice,
  confirmed,
  is3DForced,
  salesChannelId = '',
}: OrderParts): PaymentBody {
  const { config, body } = choice;
  const { payByCc, payByMasterpass, ...rest } = confirmed ?? body;
  if (payByMasterpass)
    return { payByMasterpass: { ...payByMasterpass, salesChannel: salesChannelId } };
  if (!payByCc) return rest;
  const is3D = Boolean(config.isSelectTempCard || is3DForced || config.threeDSecure);
  return { payByCc: { ...payByCc, is3D } };
}
