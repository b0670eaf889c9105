import {
  type AddOrderResult,
  CheckoutPaymentTypeEnum as Outcome,
  type PaymentStep,
} from '../../src/features/checkout/data/addOrder';
import type { UserSession } from '../accounts/sessions';
import { type CallContext, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { readCardNumber } from '../wallet/bankCard';
import { toLira } from '../wallet/ledger';

type Context = CallContext<UserSession>;

/** What the bank says to cards whose numbers end so. backend/README.md lists them. */
const REFUSED_CARDS: Record<string, string[]> = {
  '0051': ['NOT_SUFFICIENT_FUNDS'],
  '0005': ['DO_NOT_HONOUR', 'CARD_NOT_PERMITTED'],
};

/** Amounts are kuruş. What comes back is what the card's owner has to do first, if anything. */
export function payByCard(
  context: Context,
  card: Fields,
  amount: number,
): AddOrderResult | undefined {
  const { world } = context;
  const isSaved = card.flag('isStoredCard');
  const number = isSaved ? savedCardNumber(context, card) : typedCardNumber(context, card);
  const reasons = REFUSED_CARDS[number.slice(-4)];
  if (reasons) refuseFor(reasons);

  const isConfirmationDue =
    !isSaved || card.flag('is3D') || toLira(amount) > world.wallets.settings.threeDsPaymentLimit;
  return isConfirmationDue ? confirmAtBank(context, card, amount, Outcome.SECURE) : undefined;
}

const savedCardNumber = ({ world, session }: Context, card: Fields) =>
  world.wallets
    .find(session.userId)
    ?.cards.find(({ cardToken }) => cardToken === card.text('cardToken'))?.cardNumber ??
  refuse(400, 'INVALID_CARD_NUMBER');

function typedCardNumber({ world }: Context, card: Fields): string {
  const fields = { number: 'ccNo', month: 'expiryMonth', year: 'expiryYear' };
  return readCardNumber(card, fields, world.clock.now()) ?? refuse(400, 'INVALID_CARD_NUMBER');
}

/** One reason comes as a text, several as a list. */
const refuseFor = (reasons: string[]): never =>
  refuse(400, {
    message: reasons.length === 1 ? reasons[0] : reasons.map((message) => ({ message })),
  });

/** The first request gets the bank's page, the second one comes back with its invoice. */
export function confirmAtBank(
  { world, session, origin }: Context,
  payment: Fields,
  amount: number,
  code: Outcome,
): AddOrderResult | undefined {
  const checked = { userId: session.userId, amount };
  if (!payment.has('invoiceId')) return stepFirst(code, world.bankChecks.open(checked, origin));
  const verdict = world.bankChecks.take(payment.text('invoiceId'), checked);
  return verdict === 'confirmed' ? undefined : refuse(400, 'DECLINED');
}

export const stepFirst = (code: Outcome, step: PaymentStep): AddOrderResult => ({
  status: { code },
  payment: { data: [step] },
});

/**
 * The card network has checked the card itself. Its reference stands for this user and this amount; after a 3-D
 * step the payment's id comes alone, as the token.
 */
export function payByMasterpass({ world, session }: Context, payment: Fields, amount: number) {
  const paid = { userId: session.userId, amount };
  const reference = payment.text(payment.flag('is3DSecure') ? 'token' : 'referenceId');
  const isPaid = payment.has('token') && world.masterpass.take(reference, paid);
  return isPaid ? undefined : refuse(400, 'PaymentFail');
}
