import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import type { FieldEvent } from '../formEvents';

/** Returns what reports that people have filled a field in, for an address with or without a door. */
export function useFieldReport(isComeOut: boolean): (event: FieldEvent) => void {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  return (event) => event(merchant, isLoggedIn, isComeOut);
}
