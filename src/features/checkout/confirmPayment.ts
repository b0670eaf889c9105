import { fullstoryInfoLog } from '#/analytics/fullstory';
import { translate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';

import type { PaymentStep } from './data/addOrder';
import { orderLock } from './data/orderLock';
import { type MealCardPayment, paymentChoice, readPaymentConfig } from './data/paymentChoice';
import { ApmEnum, type MealCardCode, MealCardImageEnum } from './rules/mealCards';

/** What has to be confirmed before the order is placed. The result goes into the payment, and the order out again. */
interface DueStep extends PaymentStep {
  orderId?: string;
  sendAgain: () => Promise<void>;
}

/** Opens the page on which a card's owner confirms the payment. */
export const confirmAtBank = ({ sendAgain, ...step }: DueStep): void =>
  openPage(step, translate('checkout.threed.secure'), '3D-secure vazgeçildi.', () => {
    paymentChoice.change(({ body, ...rest }) => ({
      ...rest,
      body: body.payByCc ? { payByCc: { ...body.payByCc, invoiceId: step.invoiceId } } : body,
    }));
    return sendAgain();
  });

/** Opens the page of a meal card's provider, or asks for the code that it has sent. */
export function confirmMealCard({ sendAgain, ...step }: DueStep): void {
  const { apmType } = paymentChoice.read().body.payByMealCard ?? {};
  const code = (Object.keys(ApmEnum) as MealCardCode[]).find((one) => ApmEnum[one] === apmType);
  if (!code) return orderLock.free();

  const saveCard = readPaymentConfig().saveMealCard ? 'true' : 'false';
  const confirm = (result: Partial<MealCardPayment>) => {
    paymentChoice.change(({ body, ...rest }) => ({
      ...rest,
      body: body.payByMealCard
        ? { payByMealCard: { ...body.payByMealCard, invoiceId: step.invoiceId, ...result } }
        : body,
    }));
    return sendAgain();
  };

  if (step.base64) {
    const title = translate('checkout.mealCard.htmlContent');
    return openPage(step, title, 'Yemek kartı ödemesinden vazgeçildi.', () =>
      confirm({ additionalParams: { saveCard } }),
    );
  }
  navigationRef.navigate('MealCardOtp', {
    title: '',
    type: code,
    mealCardIcon: MealCardImageEnum[code],
    additionalData: step.additionalData,
    onPressNavigate: (otpCode, wallet) => {
      const { walletId, productId } = wallet ?? {};
      const chosen = wallet && { walletId: String(walletId), productId: String(productId) };
      return confirm({ otpCode, additionalParams: { saveCard, ...chosen } });
    },
    onBackPress: () => giveUp('MealCardOtp vazgeçildi.'),
  });
}

const openPage = (
  { base64, orderId }: Omit<DueStep, 'sendAgain'>,
  title: string,
  traceOfLeaving: string,
  onPaymentSuccess: () => Promise<void>,
) =>
  navigationRef.navigate('BankVerification', {
    ...{ slug: '3d-secure', url: base64, title, orderId, routeName: 'Checkout' },
    onPaymentSuccess,
    onBackPress: () => giveUp(traceOfLeaving),
  });

/** The user has left a step of the payment, and may order again. */
export function giveUp(trace: string): void {
  fullstoryInfoLog(trace);
  orderLock.free();
}
