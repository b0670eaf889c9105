import { fullstoryInfoLog } from '#/analytics/fullstory';
import { type TextKey, translate } from '#/i18n/translate';
import { openAbove } from '#/services/navigation/navigationRef';

import { type AddOrderResult, CheckoutPaymentTypeEnum } from './data/addOrder';
import { isAtCheckout } from './data/checkoutPages';
import { type MealCardPayment, type PaymentBody, readPaymentConfig } from './data/paymentChoice';
import { ApmEnum, type MealCardCode, MealCardImageEnum } from './rules/mealCards';

/** What a page needs on which people confirm a payment. */
interface StepPage<Result> {
  /** Goes on with the order. What it gives is waited for: by its end the order's outcome has opened. */
  onDone: (result: Result) => Promise<void>;
  /** People have left before that, and may order again. */
  onLeave: () => void;
}

interface Confirmation<Result> {
  keep: (result: Result) => void;
  order: () => Promise<void>;
  /** What the recording reads when people leave. */
  traceOfLeaving?: string;
}

/**
 * Opens such a page, and waits until the order has ended or people have left. What is confirmed after that is kept,
 * but no order goes out. Whoever has left the checkout before has called the payment off, and isn't asked anything.
 */
export async function untilConfirmed<Result>(
  open: (page: StepPage<Result>) => void,
  { keep, order, traceOfLeaving }: Confirmation<Result>,
): Promise<void> {
  if (!isAtCheckout()) return;
  await new Promise<void>((end) => {
    let isOpen = true;
    open({
      onDone: async (result) => {
        keep(result);
        if (!isOpen) return;
        isOpen = false;
        await order().finally(end);
      },
      onLeave: () => {
        if (!isOpen) return;
        isOpen = false;
        if (traceOfLeaving) fullstoryInfoLog(traceOfLeaving);
        end();
      },
    });
  });
}

/**
 * Has the payment confirmed at the bank or at a meal card's provider, and then orders again with what has come of it. The
 * provider may ask again: each time has a page of its own.
 */
export async function confirmPayment(
  { status, order, payment }: AddOrderResult,
  sent: PaymentBody,
  confirmation: Confirmation<PaymentBody>,
): Promise<void> {
  const { base64, invoiceId, additionalData } = payment?.data?.[0] ?? {};
  const { payByCc, payByMealCard } = sent;

  /** On a page of theirs, which people pass or leave. */
  const onPage = (title: TextKey, confirmed: PaymentBody, traceOfLeaving: string) =>
    untilConfirmed<PaymentBody>(
      ({ onDone, onLeave }) =>
        openAbove('BankVerification', {
          slug: '3d-secure',
          url: base64,
          title: translate(title),
          orderId: order?.orderId,
          routeName: 'Checkout',
          onPaymentSuccess: () => {
            fullstoryInfoLog('onPaymentSuccess sürecine girdi.');
            return onDone(confirmed);
          },
          onBackPress: onLeave,
        }),
      { ...confirmation, traceOfLeaving },
    );

  if (status.code !== CheckoutPaymentTypeEnum.MEALCARD) {
    const confirmed = payByCc ? { payByCc: { ...payByCc, invoiceId } } : sent;
    return onPage('checkout.threed.secure', confirmed, '3D-secure vazgeçildi.');
  }
  const code = (Object.keys(ApmEnum) as MealCardCode[]).find(
    (one) => ApmEnum[one] === payByMealCard?.apmType,
  );
  if (!payByMealCard || !code) return;

  const saveCard = readPaymentConfig().saveMealCard ? 'true' : 'false';
  const paidWith = (result: Partial<MealCardPayment>): PaymentBody => ({
    payByMealCard: { ...payByMealCard, invoiceId, ...result },
  });
  if (base64) {
    const confirmed = paidWith({ additionalParams: { saveCard } });
    return onPage(
      'checkout.mealCard.htmlContent',
      confirmed,
      'Yemek kartı ödemesinden vazgeçildi.',
    );
  }
  await untilConfirmed<PaymentBody>(
    ({ onDone, onLeave }) =>
      openAbove('MealCardOtp', {
        title: '',
        type: code,
        mealCardIcon: MealCardImageEnum[code],
        additionalData,
        onPressNavigate: (otpCode, wallet) => {
          fullstoryInfoLog('onPressNavigate başladı.');
          const { walletId, productId } = wallet ?? {};
          const part = wallet && { walletId: String(walletId), productId: String(productId) };
          return onDone(paidWith({ otpCode, additionalParams: { saveCard, ...part } }));
        },
        onBackPress: onLeave,
      }),
    { ...confirmation, traceOfLeaving: 'MealCardOtp vazgeçildi.' },
  );
}
