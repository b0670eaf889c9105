/*
 * Offers two actions for a restaurant, sharing a link to it and showing its information. Each
 * action also reports an event, and both events describe the situation through the same `scene`.
 * The rows themselves know nothing of the restaurant: they draw an icon and a title and call the
 * function they were given.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { withQuery } from '#/services/endpoints/apiPath';
import { env } from '#/services/env';
import { useAuthContext } from '#/services/session/auth.context';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { StoreDetail } from '../data/storeDetail';
import { onShareText } from '../onShareText';
import { restaurantInfoEvent, restaurantShareEvent } from '../restaurantEvents';
import { showRestaurantInfo } from './RestaurantDetailInfo';

/** What else can be done with a restaurant. */
export function HeaderOthersBottomSheet({ restaurantDetail }: { restaurantDetail: StoreDetail }) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  // Built anew on each render, so an event carries the merchant and login state of the moment.
  const scene = { merchant, isLoggedIn, restaurant: restaurantDetail };

  // The event is sent before the share text is handed on, so it counts the press and not whether
  // anything was shared.
  const share = () => {
    restaurantShareEvent(scene);
    // The link starts with the app's own prefix and carries the store and the merchant, so the
    // target can be found from the link alone.
    const link = withQuery(`${env.APP_PREFIX_URL}restaurant-detail`, {
      storeId: restaurantDetail.id,
      merchant,
      isExternalLink: true,
    });
    // Nothing here waits for the result of sharing.
    void onShareText(link);
  };
  // Here the information is opened first and the event follows.
  const showInfo = () => {
    showRestaurantInfo(restaurantDetail);
    restaurantInfoEvent(scene, { item: 'Info Icon' });
  };

  return (
    <View style={styles.rows}>
      <Row icon="share" title={translate('restaurantDetail.other.share')} onPress={share} />
      <Row icon="info_circle" title={translate('restaurantDetail.other.info')} onPress={showInfo} />
    </View>
  );
}

interface RowProps {
  icon: IconName;
  title: string;
  onPress: () => void;
}

/**
 * May stand below the component that uses it, because it is looked up when that component renders,
 * after the module has loaded.
 */
const Row = ({ icon, title, onPress }: RowProps) => (
  <Touchable hitSlop={0} onPress={onPress} style={styles.row}>
    <Icon source={icon} color="BW-jet" size={24} />
    <CustomText typography="Headline2" color="BW-jet" numberOfLines={1} style={styles.title}>
      {title}
    </CustomText>
  </Touchable>
);

/**
 * `title` takes the width left beside the icon, and a longer text is cut to one line.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  title: { flex: 1 },
});
