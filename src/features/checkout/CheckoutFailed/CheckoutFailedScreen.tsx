import { useEffect } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { CheckoutFailedView } from './CheckoutFailedView';

const BLOCKED = 'UserInBlackList';

/** Says why there is no order, and leads back to the checkout. */
export function CheckoutFailedScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'CheckoutFailed'>();
  const { errorText = [] } = params;

  const isBlocked = errorText.includes(BLOCKED);
  useEffect(() => {
    if (isBlocked) Toast.show({ text: t(`checkout.failed.${BLOCKED}`) });
  }, [isBlocked, t]);

  return (
    <CheckoutFailedView
      errorText={errorText}
      onPressGoCheckout={() => navigation.navigate('Checkout')}
      onPressGoHome={() => navigation.navigate('MainTab', { screen: 'Home' })}
    />
  );
}
