import { type ContractCode, useContract } from '#/services/appSettings/useContract';

import { CustomBottomSheet } from './CustomBottomSheet';

/** Returns what opens one of the operator's legal documents, on pages that are red in every channel. */
export function useContractSheet(code: ContractCode): () => void {
  const htmlContent = useContract(code);
  return () => CustomBottomSheet.show({ htmlContent, activityIndicatorColor: 'brand-red' });
}
