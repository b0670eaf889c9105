import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { showBottomSheetUnverifiedAddress } from '../data/addressSheets';
import { readMyAddresses } from '../data/myAddresses';
import { isSelectedUnverifiedAddressFunc } from '../rules/addressLists';
import { AddressBottomSheet } from './AddressBottomSheet';
import { AddressFooterBottomSheet } from './AddressFooterBottomSheet';
import { AddressHeaderBottomSheet } from './AddressHeaderBottomSheet';
import type { ChooserProps } from './chooserProps';

/** Opens the sheet in which a signed-in user chooses where orders go. */
export const showAddressChooser = (props: ChooserProps = {}, onClose?: () => void): void =>
  CustomBottomSheet.show({
    snapPoints: [readMyAddresses().length > 0 ? '60%' : '25%', '90%'],
    scrollable: true,
    header: <AddressHeaderBottomSheet {...props} />,
    footer: <AddressFooterBottomSheet {...props} />,
    children: <AddressBottomSheet {...props} />,
    onClose,
  });

/** The same for somebody whose address has to be verified first. It asks once, however it is closed. */
export const AddressesBottomSheetConfig = (): void =>
  showAddressChooser({ fromScreen: 'Split' }, () => {
    showBottomSheetUnverifiedAddress.write(false);
    CustomBottomSheet.hide();
  });

/** Whether an address has to be verified before anything is ordered there. The sheet for it is open then. */
export function mustVerifyAddress(): boolean {
  const isDue =
    showBottomSheetUnverifiedAddress.read() &&
    isSelectedUnverifiedAddressFunc(readMyAddresses()).length > 0;
  if (isDue) AddressesBottomSheetConfig();
  return isDue;
}
