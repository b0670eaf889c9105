import { object, string } from 'yup';

import type { SavedCard } from '#/features/checkout/data/card';

import type {
  AutomaticTopUpInstruction,
  CreateInstructionBody,
} from '../data/automaticInstruction';
import { amountRules } from './amount';

export interface InstructionForm {
  selectedCardId: string;
  /** Whole lira, as typed. */
  minAmount: string;
  topUpAmount: string;
}

export const instructionRules = () =>
  object({
    selectedCardId: string().required(),
    minAmount: amountRules(),
    topUpAmount: amountRules(),
  });

/** The card that an instruction loads from; the last one when there is no such card. */
export const startingCard = (cards: SavedCard[], cardToken?: string): SavedCard | undefined =>
  cards.find((card) => card.cardToken === cardToken) ?? cards.at(-1);

export const instructionBody = (
  { minAmount, topUpAmount }: InstructionForm,
  { cardToken, customerName = '', customerEmail, customerPhone }: SavedCard,
  walletNumber?: string,
): CreateInstructionBody => ({
  cardToken,
  minimumBalance: Number(minAmount),
  topupAmount: Number(topUpAmount),
  customerName,
  customerEmail,
  customerPhone,
  walletNumber,
});

/** Whether an instruction says what was asked for. */
export const isAsAsked = (
  instruction: Partial<AutomaticTopUpInstruction> | null | undefined,
  asked: CreateInstructionBody,
): boolean =>
  instruction?.cardToken === asked.cardToken &&
  instruction.minimumBalance === asked.minimumBalance &&
  instruction.topupAmount === asked.topupAmount;
