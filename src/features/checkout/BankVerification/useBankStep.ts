import { StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { dropRoutes } from '#/services/navigation/navigationRef';
import { useScreen } from '#/ui/Screen/useScreen';

import { useAbandonment } from '../useAbandonment';

const DONE = 'mv-3d-recieved';

/** In milliseconds: so long people see what their bank has told them. */
const LAST_LOOK = 2000;

/**
 * Leads on once the page says that it is done. Gives what hears the page's messages.
 *
 * The step counts once, however often the page says so: a second order must never go out. Whoever leaves before
 * that, by whatever way, has called the payment off.
 */
export function useBankStep(): (message: string) => void {
  const { navigation, params } = useScreen<'BankVerification'>();
  const { slug, onPaymentSuccess, onBackPress } = params;
  const { isOver, finish } = useAbandonment(onBackPress);
  const lastLook = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(lastLook.current), []);

  const complete = () => {
    finish();
    return onPaymentSuccess?.();
  };

  const confirmOrder = async () => {
    const order = complete();
    // This page, and not one that has opened above it, such as the one for a lost connection.
    const target = navigation.getState().key;
    navigation.dispatch({ ...StackActions.replace('CheckoutLoading'), target });
    await Promise.allSettled([order]);
    // The order's outcome lies above by now. Without one, the checkout says what became of the order.
    dropRoutes('CheckoutLoading');
  };

  return (message) => {
    if (message !== DONE || !onPaymentSuccess || isOver() || lastLook.current) return;
    if (slug === 'wallet-3d') void complete();
    else lastLook.current = setTimeout(() => void confirmOrder(), LAST_LOOK);
  };
}
