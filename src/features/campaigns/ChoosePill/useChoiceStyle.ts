import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** The frame of an offer, in the channel's colours when it is the chosen one. */
export function useChoiceStyle(isSelected: boolean) {
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const tint = merchant === MerchantEnum.Pickup ? 'blue-sonic' : 'red-firetruck';
  return {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors[isSelected ? themeColor : 'BW-lilia'],
    backgroundColor: colors[isSelected ? tint : 'BW-white'],
  };
}
