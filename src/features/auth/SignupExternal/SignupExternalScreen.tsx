import { useScreen } from '#/ui/Screen/useScreen';

import { PhoneStep } from '../PhoneStep/PhoneStep';

/** The telephone number of somebody whom a provider has recognised, and whom no account is linked to. */
export function SignupExternalScreen() {
  const { params } = useScreen<'SignupExternal'>();
  return <PhoneStep externalLoginInfo={params.externalLoginInfo} />;
}
