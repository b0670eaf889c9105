import { useQuery } from '@tanstack/react-query';

import { fullstoryErrorLog } from '#/analytics/fullstory';
import { describeError } from '#/services/secrets';

import type { SavedCard } from './card';
import { checkoutKeyFactory } from './checkoutKeyFactory';

/** The user's cards of the card network, once it has let the user in. It is asked through its own component. */
export const useMasterpassCards = (
  token: string | undefined,
  getCards: () => Promise<SavedCard[]>,
) =>
  useQuery({
    queryKey: checkoutKeyFactory.masterpassCards(token),
    queryFn: () => getCards().catch(failed),
    enabled: token !== undefined,
    retry: false,
  });

const failed = (error: unknown) => {
  fullstoryErrorLog(`getCards error: ${describeError(error)}`);
  throw error;
};
