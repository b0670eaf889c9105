/*
 * Takes a meal card payment in two requests and returns either the step that the customer has to
 * do first or undefined once the amount is confirmed. A provider without a code goes through the
 * bank page of cardPayment.ts; the others get an invoice first and send it back with their
 * one-time code. Both ways end in bankChecks, which ties the invoice to this user and amount.
 */
import {
  type AddOrderResult,
  CheckoutPaymentTypeEnum as Outcome,
} from '../../src/features/checkout/data/addOrder';
import type { StorePaymentMethod } from '../../src/features/checkout/data/paymentMethod';
import type { UserSession } from '../accounts/sessions';
import { type CallContext, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { confirmAtBank, stepFirst } from './cardPayment';

/** The providers, and the one-time codes that they send. */
const MEAL_CARDS: Record<string, { apmType: string; code?: string }> = {
  TicketCardOnline: { apmType: 'EDENRED', code: '123456' },
  MetropolCardOnline: { apmType: 'METROPOL', code: '12345' },
  // Asks on a page of its own.
  MultinetOnline: { apmType: 'MULTINET' },
};

/**
 * Sent to the app as the choice and checked again on its return, as a pair: wallet 11 goes with
 * product 1, so 11 with 2 is refused.
 */
const METROPOL_WALLETS = [
  { walletId: 11, productId: 1, productName: 'Yemek', walletName: 'Yemek Cüzdanı' },
  { walletId: 12, productId: 2, productName: 'Hediye', walletName: 'Hediye Cüzdanı' },
];

/** The first request gets a page or a code, the second one brings the answer. The amount is kuruş. */
export function payByMealCard(
  context: CallContext<UserSession>,
  method: StorePaymentMethod,
  payment: Fields,
  amount: number,
): AddOrderResult | undefined {
  const step = confirm(context, method, payment, amount);
  const { world, session } = context;
  // No step means that the payment went through, so a card is never saved after a refusal or while
  // a code is still awaited.
  if (!step && payment.record('additionalParams').flag('saveCard')) {
    world.mealCards.save(session.userId, method.code, payment.text('apmUserIdentity'));
  }
  return step;
}

function confirm(
  context: CallContext<UserSession>,
  method: StorePaymentMethod,
  payment: Fields,
  amount: number,
): AddOrderResult | undefined {
  const provider = MEAL_CARDS[method.code];
  // An unknown method has no provider, and undefined never equals the text, so it is refused here
  // too.
  if (provider?.apmType !== payment.text('apmType')) refuse(400, 'PaymentFail');
  if (!provider.code) return confirmAtBank(context, payment, amount, Outcome.MEALCARD);

  const { world, session, origin } = context;
  const checked = { userId: session.userId, amount };
  const invoiceId = payment.text('invoiceId');
  if (!invoiceId) {
    return stepFirst(Outcome.MEALCARD, {
      invoiceId: world.bankChecks.open(checked, origin).invoiceId,
      additionalData: isMetropol(provider)
        ? { metropolWalletList: JSON.stringify(METROPOL_WALLETS) }
        : {},
    });
  }
  // A wrong code stops before the invoice is taken.
  if (payment.text('otpCode') !== provider.code) refuse(400, 'INVALID_PIN');
  if (isMetropol(provider) && !isWalletChosen(payment.record('additionalParams'))) {
    refuse(400, 'APM_ERROR');
  }
  // No bank page confirms this invoice, so the correct code does it here; take would otherwise not
  // find it confirmed.
  world.bankChecks.confirm(invoiceId);
  return world.bankChecks.take(invoiceId, checked) === 'confirmed'
    ? undefined
    : refuse(400, 'DECLINED');
}

const isMetropol = ({ apmType }: { apmType: string }) => apmType === 'METROPOL';

const isWalletChosen = (chosen: Fields) =>
  METROPOL_WALLETS.some(
    ({ walletId, productId }) =>
      chosen.number('walletId') === walletId && chosen.number('productId') === productId,
  );
