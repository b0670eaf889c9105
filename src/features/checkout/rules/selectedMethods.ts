import { type PaymentChoice, PaymentManagementEnum } from '#/features/checkout/data/paymentChoice';
import {
  type ChosenPaymentMethod,
  PaymentMethodCode,
  type StorePaymentMethod,
} from '#/features/checkout/data/paymentMethod';

import { maskCreditCardNumber } from './bankCards';
import { type MealCardCode, MealCardIconEnum } from './mealCards';

/**
 * The store's methods that the order is paid with. Nothing when none is chosen, and when the store doesn't take
 * what is chosen.
 */
export function selectedMethods(
  { config, body, card }: PaymentChoice,
  offered: readonly StorePaymentMethod[] | undefined,
): ChosenPaymentMethod[] | undefined {
  const find = (wanted: string | undefined) => offered?.find(({ code }) => code === wanted);
  const byCard = () => {
    const method = find(PaymentMethodCode.CreditCardOnline);
    return method && { ...method, cardBin: card?.cardBin };
  };

  const balancesAndCard = [
    config.walletChecked && find(PaymentMethodCode.Wallet),
    config.veskoMoneyChecked && find(PaymentMethodCode.VeskoMoney),
    body.payByCc && byCard(),
  ].filter((method) => method !== undefined && method !== false);
  if (balancesAndCard.length > 0) return balancesAndCard;

  const only = body.payByMasterpass ? byCard() : (mealCard() ?? atDoor());
  return only && [only];

  function mealCard(): ChosenPaymentMethod | undefined {
    const method = body.payByMealCard && find(config.mealCardCode);
    if (!method) return undefined;
    const { id, code, elTenderId } = method;
    return {
      id,
      code,
      elTenderId,
      name: `${code} ${maskCreditCardNumber(body.payByMealCard?.apmUserIdentity)}`,
      icon: MealCardIconEnum[code as MealCardCode],
    };
  }

  function atDoor() {
    const isAtDoor = config.paymentType === PaymentManagementEnum.door_payment;
    return isAtDoor ? find(config.doorPaymentType) : undefined;
  }
}
