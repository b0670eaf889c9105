import { translate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import type { PopupOptions } from '#/ui/Popup/popupOptions';

/** Explains something in a sheet of the given height. */
export const showExplanation = (height: string, options: PopupOptions): void =>
  CustomBottomSheet.show({
    snapPoints: [height],
    scrollable: true,
    options: {
      topIcon: 'big_info_circle',
      primaryButtonText: translate('common.ok'),
      onPressPrimaryButton: CustomBottomSheet.hide,
      ...options,
    },
  });
