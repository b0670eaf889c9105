import { paymentChoice } from './data/paymentChoice';
import type { ChosenPaymentMethod } from './data/paymentMethod';
import { selectedMethods } from './rules/selectedMethods';
import { usePaymentItems } from './usePaymentItems';

/** What the current channel's order will be paid with, or nothing while nothing that its store takes is chosen. */
export function useSelectPaymentMethod(): ChosenPaymentMethod[] | undefined {
  const paymentItems = usePaymentItems();
  return selectedMethods(paymentChoice.useValue(), paymentItems);
}
