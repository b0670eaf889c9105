import type { PropsWithChildren } from 'react';

import { lacksWallet, refreshProfile, useProfileQuery } from '#/features/auth/data/profile';
import { WalletOfferPage } from '#/features/walletActivation/WalletOfferPage';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useSignInFirst } from './useSignInFirst';

/** Links and campaigns lead everybody here: guests sign in first, and who has no wallet gets one first. */
export function WalletOwnersPage({ children }: PropsWithChildren) {
  const isLoggedIn = useSignInFirst();
  const { data: profile } = useProfileQuery(isLoggedIn);
  if (!isLoggedIn) return null;
  return lacksWallet(profile) ? <WalletOfferPage /> : children;
}

/** Stands in the place of what an owner's page could not load. Nobody may have been able to say whether there is a wallet. */
export const FailedOwnersPage = ({ onRetry }: { onRetry: () => unknown }) => (
  <FailedPage
    onRetry={() => {
      refreshProfile();
      return onRetry();
    }}
  />
);
