import { accountCalls } from './accountCalls';
import { instructionCalls } from './automaticTopUp';
import { cardCalls } from './cardCalls';
import { inboxCalls } from './inboxCalls';
import { moneyCalls } from './moneyCalls';
import { qrCalls } from './qrCalls';
import { topUpCalls } from './topUpCalls';
import { virtualCardCalls } from './virtualCardCalls';

export const walletCalls = [
  ...accountCalls,
  ...moneyCalls,
  ...cardCalls,
  ...topUpCalls,
  ...instructionCalls,
  ...virtualCardCalls,
  ...qrCalls,
  ...inboxCalls,
];
