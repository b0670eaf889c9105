import { StyleSheet } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Row } from '#/ui/Row/Row';
import { Heading, Label } from '#/ui/Text/Text';

import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { useAddressList } from '../data/myAddresses';
import type { ChooserProps } from './chooserProps';

export function AddressHeaderBottomSheet({ isApproveLocation, isCheckoutScreen }: ChooserProps) {
  const translate = useTranslate();
  const isPermitted = useGetLocationPermissionStatus() === true;
  const { saved, isLoading, hasFailed } = useAddressList();
  const hasSavedAddress = saved.length > 0;
  const mayHaveAddress = hasSavedAddress || isLoading || hasFailed;

  const title = (): TextKey => {
    if (isApproveLocation && isPermitted) return 'address.bottomSheet.approveLocation';
    return mayHaveAddress || !isPermitted
      ? 'address.bottomSheet.selectAddress'
      : 'address.bottomSheet.selectLocation';
  };

  const openAll = () => {
    CustomBottomSheet.hide();
    navigationRef.navigate('MyAddresses', { isCheckoutScreen });
  };

  return (
    <Row gap={12} style={styles.row}>
      <Heading accessibilityRole="header" style={styles.title}>
        {translate(title())}
      </Heading>
      {hasSavedAddress && (
        <Label color="brand-red" onPress={openAll}>
          {translate('common.all')}
        </Label>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  // The cards that scroll away end with some white beneath the title.
  row: { paddingHorizontal: 16, paddingBottom: 12 },
  title: { flex: 1 },
});
