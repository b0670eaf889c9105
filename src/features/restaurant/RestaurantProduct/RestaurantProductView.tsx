import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { colors } from '#/ui/theme/colors';

import { RestaurantProductBody, type RestaurantProductBodyProps } from './RestaurantProductBody';
import {
  RestaurantProductBottom,
  type RestaurantProductBottomProps,
} from './RestaurantProductBottom';

interface RestaurantProductViewProps
  extends RestaurantProductBodyProps, Omit<RestaurantProductBottomProps, 'disabled'> {
  productNotFound: boolean;
}

export function RestaurantProductView({ productNotFound, ...page }: RestaurantProductViewProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  if (productNotFound) {
    return (
      <EmptyPage
        merchant={merchant}
        icon={{ source: 'search2' }}
        title={translate('restaurantDetail.searchNotFound')}
        style={styles.notFound}
      />
    );
  }
  return (
    <View style={styles.page}>
      <RestaurantProductBody {...page} />
      <RestaurantProductBottom {...page} disabled={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-lilia'] },
  notFound: { flex: 1, justifyContent: 'center' },
});
