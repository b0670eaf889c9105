import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '#/i18n/translate';
import type { Merchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import type { Order } from './data/order';
import { courierTrackButtonClickEvent, KuryeTakipClickEventForFirebase } from './events';

/** Where an order under way leads to: its courier on the map, and the code that opens its box. */
export function useOrderWays({ orderId = '', storeInfo, userInfo }: Order, merchant: Merchant) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { isLoggedIn } = useAuthContext();

  return {
    /** The services know the page by two names. */
    openCourier: (page: string, location: string) => {
      const { storeName, storeId } = storeInfo?.b2BInfo ?? {};
      courierTrackButtonClickEvent(storeName, storeId, merchant, page);
      KuryeTakipClickEventForFirebase(merchant, isLoggedIn, location);
      const { latitude = 0, longitude = 0 } = userInfo ?? {};
      navigation.navigate('CourierTracking', { orderId, latitude, longitude });
    },
    openQrCode: () =>
      navigation.navigate('WalletQrCode', {
        isSmartBox: true,
        orderId,
        title: t('orderDetail.qrCode'),
      }),
  };
}
