import type { VirtualCardInfo, VirtualCardLimitsBody } from '../data/virtualCard';

/** What is set about a virtual card. */
export interface CardDetailForm {
  walletNumber?: string;
  cardNo: string;
  /** What it may spend in a month, in lira. */
  maxAmount: number;
  authMoto: boolean;
  authInt: boolean;
  /** Absent while nobody knows. */
  isActive?: boolean;
}

export const cardDetailForm = (
  cardNo: string,
  walletNumber: string | undefined,
  info: VirtualCardInfo = {},
): CardDetailForm => ({
  walletNumber,
  cardNo,
  maxAmount: info.monthlyMaxAmount || 0,
  authMoto: info.authMoto ?? false,
  authInt: info.authInt ?? false,
  isActive: info.isActive,
});

/** One amount limits the day, the week and the month. What the card is allowed to do stays as it is. */
export const limitsBody = (
  { walletNumber, cardNo, authMoto, authInt }: CardDetailForm,
  amount: number,
): VirtualCardLimitsBody => ({
  walletNumber,
  cardNo,
  authEcom: true,
  authMoto,
  authContactless: true,
  authInt,
  setLimit: true,
  dailyMaxAmount: amount,
  weeklyMaxAmount: amount,
  monthlyMaxAmount: amount,
  yearlyMaxAmount: 12 * amount,
});
