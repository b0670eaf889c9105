import { useWalletPaymentSettings } from '#/features/wallet/data/walletAccount';
import { useTranslate } from '#/i18n/translate';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { useTheme } from '#/ui/theme/ThemeProvider';

import { useSelectTempCreditCard } from '../data/card';
import { usePaymentConfig, useSelectCreditCard } from '../data/paymentChoice';
import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { cardChoiceText, censorCreditCardNumber, getCardIcon } from '../rules/bankCards';
import { usePaymentMethod } from '../usePaymentMethod';
import { showRegisteredCards } from './registeredCardSheet';

/** The chosen card, and whether its bank is to confirm the payment. A typed card can't be changed here. */
export function CardRow() {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { isSelectTempCard = false, threeDSecure } = usePaymentConfig();
  const card = useSelectCreditCard();
  const typedCard = useSelectTempCreditCard();
  const { data: settings } = useWalletPaymentSettings();
  const { funds, onThreeDSecure } = usePaymentMethod();

  const isFixed = funds.is3DForced || isSelectTempCard;
  const text = isSelectTempCard
    ? censorCreditCardNumber(typedCard?.ccNo ?? '')
    : cardChoiceText(card ?? {});
  return (
    <>
      <WalletCardChoice
        icon={getCardIcon(card?.cardBin ? card : null)}
        iconColor={card?.isMasterpassCard ? undefined : themeColor}
        text={text}
        isWrapped
        right={!isSelectTempCard && 'alt_arrow_down'}
        onPress={isSelectTempCard ? undefined : showRegisteredCards}
      />
      {settings && !card?.isMasterpassCard && (
        <CheckBox
          title={translate('checkout.3d.secure')}
          weight="regular"
          checked={isFixed || threeDSecure === true}
          disabled={isFixed}
          onChange={onThreeDSecure}
        />
      )}
    </>
  );
}
