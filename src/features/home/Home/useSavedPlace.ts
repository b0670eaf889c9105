import { useAddressList } from '#/features/address/data/myAddresses';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useVeil } from '#/ui/Loading/veil';

/** Where a user's home has no place, whether that is so only because the saved addresses are not known. */
export function useSavedPlace(hasPlace: boolean) {
  const merchant = useGetMerchant();
  const { isLoading, hasFailed, refetch } = useAddressList();
  // Take-away has a place of its own.
  const isMissing = !hasPlace && merchant !== MerchantEnum.Pickup;

  const isToCome = isMissing && isLoading;
  useVeil(isToCome);
  return { isToCome, hasFailed: isMissing && hasFailed, refetch };
}
