import { answer, call, type CallContext, refuse } from '../core/call';
import { NetworkRefusal } from './cardNetwork';

type Context = CallContext<CallContext['session'] | undefined>;

/** One operation of the SDK. It speaks to the network itself, without the app's session. */
const operation = (name: string, run: (context: Context) => unknown) =>
  call('POST', `network/${name}`, 'anyone', (context) => {
    try {
      return run(context) ?? null;
    } catch (error) {
      if (!(error instanceof NetworkRefusal)) throw error;
      // The network's no is an answer, too: most people have no wallet with it.
      return answer({ error: { code: error.code, message: error.message } });
    }
  });

/** The operator has given the app a token that names its user. */
const userIn = ({ body, world }: Context) =>
  world.masterpass.userOf(body.text('token')) ?? refuse(400, 'INVALID_TOKEN');

const paymentIn = ({ body, world }: Context) =>
  world.masterpass.findByToken(body.text('paymentToken')) ?? refuse(400, 'INVALID_TOKEN');

/** What the card network's SDK asks, as far as its twin in the browser plays it. */
export const networkCalls = [
  operation('cards', (context) => {
    userIn(context);
    return context.world.cardNetwork.cards(context.body.text('msisdn'));
  }),

  operation('delete-card', (context) => {
    const { body, world } = context;
    userIn(context);
    world.cardNetwork.deleteCard(body.text('msisdn'), body.text('alias'));
  }),

  operation('link', (context) =>
    context.world.cardNetwork.link(userIn(context), context.body.text('msisdn')),
  ),

  operation('resend', (context) => context.world.cardNetwork.resend(userIn(context))),

  operation('verify', (context) =>
    context.world.cardNetwork.verify(userIn(context), context.body.text('code')),
  ),

  operation('pay', (context) => {
    const { body, world } = context;
    const payment = paymentIn(context);
    // The SDK writes amounts in kuruş, without a point.
    const isAgreed =
      Number(body.text('amount')) === payment.amount && body.text('orderNo') === payment.orderNo;
    if (!isAgreed) throw new NetworkRefusal('INVALID_AMOUNT');
    return world.cardNetwork.pay(payment.userId, body.text('msisdn'), body.text('alias'), () =>
      world.masterpass.takeMoney(payment),
    );
  }),

  operation('3d-page', (context) =>
    context.world.bankChecks.open(paymentIn(context), context.origin),
  ),

  /** Where the bank sends people back to. */
  call('POST', 'pay/masterpass/return', 'anyone', (context) => {
    const payment = paymentIn(context);
    const invoiceId = context.body.text('invoiceId');
    if (context.world.bankChecks.take(invoiceId, payment) !== 'confirmed') refuse(400, 'DECLINED');
    context.world.masterpass.takeMoney(payment);
    return true;
  }),
];
