import type { PropsWithChildren } from 'react';

import { lacksWallet, useProfileQuery } from '#/features/auth/data/profile';
import { WalletOfferPage } from '#/features/walletActivation/WalletOfferPage';

import { useSignInFirst } from './useSignInFirst';

/** Links and campaigns lead everybody here: guests sign in first, and who has no wallet gets one first. */
export function WalletOwnersPage({ children }: PropsWithChildren) {
  const isLoggedIn = useSignInFirst();
  const { data: profile } = useProfileQuery(isLoggedIn);
  if (!isLoggedIn) return null;
  return lacksWallet(profile) ? <WalletOfferPage /> : children;
}
