import { useProfileQuery } from '#/features/auth/data/profile';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { useShortVeil } from '#/ui/Loading/veil';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';

import { helpCenterClickEvent, profileItemClickEvent, profilePageEvent } from '../events';
import { ProfileView } from './ProfileView';

/** Where people find all that is theirs: wallet, orders, data, cards, settings and help. */
export function ProfileScreen() {
  const { navigation, params } = useScreen<'Profile'>();
  const merchant = useGetMerchant();
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile, isLoading } = useProfileQuery(isLoggedIn);
  const { data: settings } = useGetAppSettings();
  useShortVeil(isLoading);

  useOnChange(isLoading, () => profilePageEvent(merchant, isLoggedIn));

  const { fromScreen } = params;
  return (
    <ProfileView
      profile={profile}
      isPickup={merchant === MerchantEnum.Pickup}
      hasPrizes={settings?.generalSettings?.isRewardCenterOpen === true}
      onPress={(title) => profileItemClickEvent(merchant, title)}
      open={{
        qr: () => navigation.navigate('WalletQrCode', { isQrCodeScanner: false }),
        orders: () => navigation.navigate('ProfileOrders', { fromScreen }),
        favourites: () =>
          navigation.navigate('FavoriteRestaurants', { fromScreen, isNavigateFromProfile: true }),
        information: () => navigation.navigate('UserInformation'),
        addresses: () => navigation.navigate('MyAddresses'),
        coupons: () =>
          navigation.navigate('CampaignsAndCoupons', {
            isCoupon: true,
            fromPage: merchant === MerchantEnum.Split ? 'ProfileWithoutChannel' : 'Profile',
          }),
        cards: () => navigation.navigate('MySavedCards'),
        settings: () => navigation.navigate('Settings'),
        invitation: () => navigation.navigate('GenerateCodeScreen', {}),
        help: () => {
          helpCenterClickEvent(merchant, true);
          navigation.navigate('HelpCenter');
        },
      }}
    />
  );
}
