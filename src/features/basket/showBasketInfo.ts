import { type TextKey, translate } from '#/i18n/translate';
import {
  type ResponseResult,
  responseResultInfoCode,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import type { IconName } from '#/ui/Icon/icons';
import { Popup } from '#/ui/Popup/Popup';
import type { ButtonGrid } from '#/ui/Popup/popupOptions';
import { Toast } from '#/ui/Toast/Toast';

import { meaningOf } from './data/basketResult';

/** Nothing to tell of a basket that is only looked at. */
const IS_GONE: number[] = [Code.CartNotFound, Code.CartItemNotFound];

/** Whether a basket's result says something by itself, to people who have asked for no change. */
export const isWorthTelling = (result: ResponseResult | undefined): result is ResponseResult =>
  result !== undefined &&
  meaningOf(result).toldIn !== undefined &&
  !IS_GONE.includes(result.infoCode);

interface BasketInfo {
  basketResponseResult: ResponseResult;
  topIcon?: IconName;
  primaryButtonText?: TextKey;
  /** Closes the popup unless it is given. The other button always does. */
  onPressConfirm?: () => void;
  showSecondaryButton?: boolean;
  secondaryButtonText?: TextKey;
  onPressClose?: () => void;
  /** The popup went without an answer. */
  onUnanswered?: () => void;
  buttonGrid?: ButtonGrid;
  /** Asks whether to move the basket without the products that the other channel lacks. */
  switchCartSomeProductsNotFound?: boolean;
  /** The other channel, as people know it. */
  merchantName?: string;
}

/**
 * Says why the back end has refused a change of the basket: in a popup, or in a toast. Reasons without a text of their own
 * are failures.
 */
export function showBasketInfo({
  basketResponseResult,
  topIcon,
  primaryButtonText = 'basket.result.ok',
  onPressConfirm = () => Popup.hide(),
  showSecondaryButton = false,
  secondaryButtonText = 'basket.result.cancel',
  onPressClose,
  onUnanswered,
  buttonGrid = 'horizontal',
  switchCartSomeProductsNotFound = false,
  merchantName = '',
}: BasketInfo): void {
  const { isDone, toldIn } = meaningOf(basketResponseResult);
  if (isDone) return;
  const { infoCode, infoData } = basketResponseResult;
  const name = responseResultInfoCode[infoCode];
  if (name && (switchCartSomeProductsNotFound || toldIn === 'popup')) {
    const productName = (infoData ?? []).join(', ');
    Popup.show({
      topIcon,
      title: translate(
        switchCartSomeProductsNotFound ? `basket.${name}.title.popup` : `basket.${name}.title`,
      ),
      description: translate(`basket.${name}.description`, { merchantName, productName }),
      buttonGrid,
      primaryButtonText: translate(primaryButtonText),
      onPressPrimaryButton: onPressConfirm,
      ...(showSecondaryButton && {
        secondaryButtonText: translate(secondaryButtonText),
        onPressSecondaryButton: () => {
          Popup.hide();
          onPressClose?.();
        },
      }),
      onUnanswered,
    });
  } else if (name && toldIn === 'toast') {
    Toast.show({ text: translate(`basket.${name}.title`) });
  } else {
    errorMessageToast();
  }
}

/** For every call about a basket that failed before an answer came. */
export const errorMessageToast = (): void => Toast.show({ text: translate('basket.Error.title') });
