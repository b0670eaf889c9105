import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { colors } from '#/ui/theme/colors';

import type { ItemOption } from '../data/product';
import { RestaurantProductBody } from './RestaurantProductBody';
import { RestaurantProductBottom } from './RestaurantProductBottom';

interface RestaurantProductViewProps {
  salesChannelId: string;
  storeId?: string;
  count: number;
  productNotFound: boolean;
  onPressCloseButton: () => void;
  onPressShareButton: () => void;
  onPressMinus: () => void;
  onPressUp: () => void;
  onPressAddBasket: (options: ItemOption[] | null | undefined) => void;
}

export function RestaurantProductView({
  salesChannelId,
  storeId,
  count,
  productNotFound,
  onPressCloseButton,
  onPressShareButton,
  onPressMinus,
  onPressUp,
  onPressAddBasket,
}: RestaurantProductViewProps) {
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
      <RestaurantProductBody
        storeId={storeId}
        salesChannelId={salesChannelId}
        onPressCloseButton={onPressCloseButton}
        onPressShareButton={onPressShareButton}
      />
      <RestaurantProductBottom
        count={count}
        disabled={false}
        salesChannelId={salesChannelId}
        onPressMinus={onPressMinus}
        onPressUp={onPressUp}
        onPressAddBasket={onPressAddBasket}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-lilia'] },
  notFound: { flex: 1, justifyContent: 'center' },
});
