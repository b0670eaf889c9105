import { clientState } from '#/services/query/clientState';

import { walletKeyFactory } from './walletKeyFactory';

/** How many wallet campaigns are new to the user; the campaigns tab shows it as a badge. */
export const walletCampaignCount = clientState<{ count?: number }>(
  walletKeyFactory.getWalletCampaignCount(),
  {},
);
export const useWalletCampaignCountQuery = walletCampaignCount.useValue;
