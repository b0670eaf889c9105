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

const IN_POPUP: number[] = [
  Code.StoreCurrentlyUnavailable,
  Code.StoreDontWorkToAddress,
  Code.UserAddressNotFound,
  Code.StoreNotFound,
  Code.AllStoreMustSame,
  Code.DeviceAddressdNotFound,
];

const IN_TOAST: number[] = [
  Code.Error,
  Code.SomeProductsNotFound,
  Code.AllProductsNotFound,
  Code.SomeProductsNotFoundAndChangedPrice,
  Code.CartNotFound,
  Code.CartItemNotFound,
  Code.NoProductsFoundInThisChannel,
  Code.SomeProductsPriceNotFound,
  Code.QuantityNotValid,
];

/** Nothing to tell of a basket that is only looked at. */
const IS_GONE: number[] = [Code.CartNotFound, Code.CartItemNotFound];

/** Whether a basket's result says something by itself, to people who have asked for no change. */
export const isWorthTelling = (result: ResponseResult | undefined): result is ResponseResult =>
  result !== undefined &&
  [...IN_POPUP, ...IN_TOAST].includes(result.infoCode) &&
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
  basketResponseResult: { infoCode, infoData },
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
  if (infoCode === Code.Success) return;
  const name = responseResultInfoCode[infoCode];
  if (name && (switchCartSomeProductsNotFound || IN_POPUP.includes(infoCode))) {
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
  } else if (name && IN_TOAST.includes(infoCode)) {
    Toast.show({ text: translate(`basket.${name}.title`) });
  } else {
    errorMessageToast();
  }
}

/** For every call about a basket that failed before an answer came. */
export const errorMessageToast = (): void => Toast.show({ text: translate('basket.Error.title') });
