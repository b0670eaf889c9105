import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

/** Also from beneath the sheet of a closed restaurant, which the usual way back would only close. */
export function leavePage(): void {
  CustomBottomSheet.hide();
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else navigationRef.resetRoot({ routes: [{ name: 'Split' }] });
}
