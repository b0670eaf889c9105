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
    payment: withBankCheck(choice, parts.is3DForced),
  };
}

const textOf = (coordinate?: number) =>
  coordinate === undefined || Number.isNaN(coordinate) ? '' : String(coordinate);

/** The amount may have changed since the card was chosen, and with it whether the bank has to be asked. */
function withBankCheck({ config, body }: PaymentChoice, is3DForced: boolean): PaymentBody {
  if (!body.payByCc) return body;
  const is3D = Boolean(config.isSelectTempCard || is3DForced || config.threeDSecure);
  return { payByCc: { ...body.payByCc, is3D } };
}

/** What the bank or a meal card's provider has confirmed counts for one attempt only. */
export function withoutConfirmation({ payByCc, payByMealCard, ...rest }: PaymentBody): PaymentBody {
  if (payByCc) return { ...rest, payByCc: { ...payByCc, invoiceId: undefined } };
  if (!payByMealCard) return rest;
  const { apmType, apmUserIdentity } = payByMealCard;
  return { ...rest, payByMealCard: { apmType, apmUserIdentity } };
}
