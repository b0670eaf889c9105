import { call, refuse } from '../core/call';

/** The bank's own address: its page calls it, not the app. */
export const bankCalls = [
  call('POST', 'pay/bank/confirm/:invoiceId/:secret', 'anyone', ({ params, world }) => {
    const { invoiceId = '', secret = '' } = params;
    if (!world.bankChecks.confirm(invoiceId, secret)) refuse(404, 'UnknownPayment');
    return null;
  }),
];
