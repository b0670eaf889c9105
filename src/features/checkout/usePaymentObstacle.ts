import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import type { Cart } from '#/features/basket/data/cart';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';

import { hasOffer } from './rules/cartRequest';
import { limitAtDoor } from './rules/paymentGroups';
import { type PaymentObstacle, paymentObstacle } from './rules/paymentObstacle';
import { usePaymentMethod } from './usePaymentMethod';
import { useSelectPaymentMethod } from './useSelectPaymentMethod';

/** Why the basket can't be paid as it stands: the order button waits, and the page says what is missing. */
export function usePaymentObstacle(cart: Cart): PaymentObstacle | undefined {
  const { funds } = usePaymentMethod();
  const methods = useSelectPaymentMethod();
  const profile = useProfile();
  const { data: settings } = useGetAppSettings();
  return paymentObstacle({
    funds,
    methods,
    hasOffer: hasOffer(cart),
    lacksWallet: lacksWallet(profile),
    limitAtDoor: limitAtDoor(settings),
  });
}
