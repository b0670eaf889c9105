import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { lazyPart } from '#/ui/Screen/lazyPart';

import { showBottomSheetUnverifiedAddress } from '../data/addressSheets';
import { readMyAddresses } from '../data/myAddresses';
import { areAddressesKnown } from '../data/userAddress';
import { isSelectedUnverifiedAddressFunc } from '../rules/addressLists';
import type { ChooserProps } from './chooserProps';

const AddressBottomSheet = lazyPart(() => import('./AddressBottomSheet'), 'AddressBottomSheet');
const AddressFooterBottomSheet = lazyPart(
  () => import('./AddressFooterBottomSheet'),
  'AddressFooterBottomSheet',
);
const AddressHeaderBottomSheet = lazyPart(
  () => import('./AddressHeaderBottomSheet'),
  'AddressHeaderBottomSheet',
);

/** Opens the sheet in which a signed-in user chooses where orders go. */
export function showAddressChooser(props: ChooserProps = {}, onClose?: () => void): void {
  const isKnown = areAddressesKnown();
  CustomBottomSheet.show({
    snapPoints: [isKnown && isEmpty(props) ? '25%' : '60%', '90%'],
    scrollable: true,
    header: <AddressHeaderBottomSheet {...props} />,
    footer: <AddressFooterBottomSheet {...props} />,
    children: (
      <AddressBottomSheet
        {...props}
        // Its height goes by the list.
        onLoaded={
          isKnown ? undefined : () => areAddressesKnown() && showAddressChooser(props, onClose)
        }
      />
    ),
    onClose,
  });
}

/** Only the title and the button for a new address stand in it. */
const isEmpty = ({ isProductScreen, isCheckoutScreen, isApproveLocation }: ChooserProps) =>
  readMyAddresses().length === 0 && !isProductScreen && !isCheckoutScreen && !isApproveLocation;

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
