/** What the wallet's home saw last. It outlives the session, and may be another user's. */
export interface StoredWalletBalance {
  balance?: number;
  walletNumber?: string;
}

/** By how much a wallet has grown since then; 0 when it hasn't, or when nobody knows. */
export function balanceGrowth(
  stored: StoredWalletBalance,
  { balance = 0, walletNumber }: StoredWalletBalance,
): number {
  const isComparable = Boolean(stored.balance) && stored.walletNumber === walletNumber;
  return isComparable ? Math.max(balance - (stored.balance ?? 0), 0) : 0;
}
