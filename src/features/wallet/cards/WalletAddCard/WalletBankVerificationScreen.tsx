import { BankPage } from '#/platform/HtmlPage';
import { useScreen } from '#/ui/Screen/useScreen';

const DONE = 'mv-3d-recieved';

/** The bank's page, on which people confirm that a card is theirs. */
export function WalletBankVerificationScreen() {
  const { params } = useScreen<'WalletBankVerification'>();
  return (
    <BankPage
      html={params.html}
      onMessage={(message) => {
        if (message === DONE) params.onPaymentSuccess?.();
      }}
    />
  );
}
