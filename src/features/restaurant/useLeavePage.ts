import { useNavigation } from '@react-navigation/native';

import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

/**
 * Gives what leads back from a page, also from beneath the sheet of a closed restaurant, which the usual way back would
 * only close. A question may come up just as people leave: its answer takes nobody from where they are by then.
 */
export function useLeavePage(): () => void {
  const navigation = useNavigation();
  return () => {
    CustomBottomSheet.hide();
    if (!navigation.isFocused()) return;
    if (navigationRef.canGoBack()) navigationRef.goBack();
    else navigationRef.resetRoot({ routes: [{ name: 'Split' }] });
  };
}
