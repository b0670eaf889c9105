import { BankPage } from '#/platform/HtmlPage';
import { attempt } from '#/platform/attempt';
import { useScreen } from '#/ui/Screen/useScreen';

import { NetworkVerification } from './NetworkVerification';
import { useBankStep } from './useBankStep';

/** What a payment has to pass before it counts: a page of the bank, or of a meal card's provider. */
export function BankVerificationScreen() {
  const { params } = useScreen<'BankVerification'>();
  return params.slug === 'Masterpass' ? <NetworkVerification /> : <PageVerification />;
}

function PageVerification() {
  const { params } = useScreen<'BankVerification'>();
  const hear = useBankStep();
  return <BankPage html={pageOf(params.url)} onMessage={hear} />;
}

/** Each byte is one character of the page. What is no base64 shows nothing. */
const pageOf = (base64 = '') => attempt(() => atob(base64)) ?? '';
