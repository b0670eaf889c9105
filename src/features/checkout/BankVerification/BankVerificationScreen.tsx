import { BankPage } from '#/platform/HtmlPage';
import { attempt } from '#/platform/attempt';
import { useScreen } from '#/ui/Screen/useScreen';

import { useBankStep } from './useBankStep';

/** The page of a bank, or of a meal card's provider, that a payment has to pass. */
export function BankVerificationScreen() {
  const { params } = useScreen<'BankVerification'>();
  const hear = useBankStep();
  return <BankPage html={pageOf(params.url)} onMessage={hear} />;
}

/** Each byte is one character of the page. What is no base64 shows nothing. */
const pageOf = (base64 = '') => attempt(() => atob(base64)) ?? '';
