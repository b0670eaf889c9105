import { useNavigation } from '@react-navigation/native';

import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { useAddress } from '#/features/address/useAddress';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { emptListingViewEvent, newAddressSelectButtonClickEvent } from '../pageEvents';

/** Says that nobody comes to the chosen place, and leads to another. */
export function ContentNotAvailable() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus();
  const { location, locationInfo, myAddressData } = useAddress();

  useOnOpen(() => emptListingViewEvent(merchant, location, isLoggedIn, isPermitted, locationInfo));

  const chooseAddress = () => {
    newAddressSelectButtonClickEvent();
    if (myAddressData.length > 1) return navigation.navigate('MyAddresses');
    navigation.navigate('SelectAddressFromMap', {
      ...location,
      title: translate('addressAddForm.title'),
      fromScreen: MerchantEnum.Delivery,
    });
  };

  if (merchant === MerchantEnum.Pickup) return null;
  return (
    <EmptyPage
      icon={{ source: 'location' }}
      title={translate('home.delivery.contentTitle')}
      description={translate('home.delivery.subTitle')}
      button={
        merchant === MerchantEnum.Delivery
          ? {
              variant: 'outlined',
              size: 'large',
              text: translate('address.selectNewAddress'),
              onPress: chooseAddress,
            }
          : undefined
      }
    />
  );
}
