import type { UserProfile } from '#/features/auth/data/profile';
import type { Cart } from '#/features/basket/data/cart';
import type { AgreementRequest } from '#/features/checkout/data/agreement';
import type { ChosenPaymentMethod } from '#/features/checkout/data/paymentMethod';

interface Order {
  cart: Cart;
  methods?: ChosenPaymentMethod[];
  profile?: UserProfile;
  /** Only of an order that is brought. */
  address?: string;
}

/** What the contracts say of an order. The price is the one that is to be paid, also when it is 0. */
export function agreementRequest({
  cart,
  methods = [],
  profile,
  address,
}: Order): AgreementRequest {
  const { serviceFee, items = [] } = cart.cart ?? {};
  return {
    storeId: items[0]?.storeId ?? '',
    ...(serviceFee && { serviceFee }),
    totalPrice: cart.discountedAmount ?? cart.totalAmount,
    userFullNameToBeDelivered: `${profile?.firstname ?? ''} ${profile?.lastname ?? ''}`.trim(),
    ...(address !== undefined && { deliverAddress: address, invoiceAddress: address }),
    paymentNames: methods.map(({ name }) => name).filter(Boolean),
  };
}
