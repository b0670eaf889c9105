import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { mustVerifyAddress } from '#/features/address/AddressChooser/showAddressChooser';
import { useTranslate } from '#/i18n/translate';
import type { Merchant } from '#/services/channel/merchant';
import { readSalesChannelId } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Icon } from '#/ui/Icon/Icon';
import { type ColorName, colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import { useFavoriteRestaurant } from '../data/favouriteRestaurant';
import { BrandStoreStatus, type Store } from '../data/store';
import { restaurantHeartIconClickEvent } from '../events';
import {
  getDistanceByMerchant,
  getMerchantByOrderOperationType,
  getRestaurantDescriptionByMerchant,
  getRestaurantVPTextNew,
} from '../rules/restaurantTexts';
import { Brand } from './Brand';
import type { RestaurantCardType } from './cardType';
import { Information } from './Information';

export interface RestaurantCardProps extends Omit<Store, 'latitude' | 'longitude'> {
  /** The screen's channel. While none is chosen, the card acts for the restaurant's own. */
  merchant: Merchant;
  type?: RestaurantCardType;
  /** From there on, hearts are red in every channel. */
  isNavigateFromProfile?: boolean;
  /** Well out of sight, so that its picture can wait. */
  isFar?: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  onPress?: (cardMerchant: Merchant) => void;
  /** In place of what the heart does by itself. Only for signed-in users: guests are asked to sign in. */
  onPressFavorite?: (cardMerchant: Merchant) => void;
}

/** A restaurant, as every list shows it. Closed ones can be pressed too: their list decides what that does. */
export const RestaurantCard = memo(function RestaurantCard({
  merchant,
  type = 'regular',
  isNavigateFromProfile = false,
  isFar = false,
  style,
  onLayout,
  onPress,
  onPressFavorite,
  ...store
}: RestaurantCardProps) {
  const { isLoggedIn } = useAuthContext();
  const { toggleFavorite } = useFavoriteRestaurant();
  const { status, brandInfo, companyInfo, isFavorite = false } = store;
  const isClosed = status === BrandStoreStatus.PassiveForSales;
  const isFutureOrder = status === BrandStoreStatus.PassiveForScheduledOrder;
  const cardMerchant = getMerchantByOrderOperationType(store.orderOperationType, merchant);

  const press = () => {
    if (merchant === 'Split' && mustVerifyAddress()) return;
    onPress?.(cardMerchant);
  };

  const pressHeart = () => {
    if (!isLoggedIn) {
      // A sheet that holds the card would cover the page.
      CustomBottomSheet.hide();
      return navigationRef.navigate('Signup', { isDefaultHeader: false });
    }
    if (onPressFavorite) onPressFavorite(cardMerchant);
    else toggleFavorite(store.id, isFavorite, salesChannelIdOf(cardMerchant));
    const state = navigationRef.getRootState();
    if (state) restaurantHeartIconClickEvent(merchant, state, !isFavorite, brandInfo);
  };

  return (
    <View onLayout={onLayout} style={[styles.card, styles[type], style]}>
      <Touchable activeOpacity={0.9} onPress={press} style={type === 'horizontal' && styles.lying}>
        <Brand
          type={type}
          uri={isFar ? undefined : brandInfo?.brandImage || companyInfo?.image}
          disabled={isClosed}
          isPopular={store.isPopular}
          isNewRestaurant={store.isNewRestaurant}
          isQROrderAvailable={store.isQROrderAvailable}
          vpText={getRestaurantVPTextNew(brandInfo?.veskoParamEarningsValue, isClosed)}
          isFutureOrder={isFutureOrder}
        />
        <Information
          type={type}
          brandName={store.name}
          description={getRestaurantDescriptionByMerchant(store, cardMerchant)}
          distance={getDistanceByMerchant(store.distanceInMeters, cardMerchant)}
          averagePoint={store.averagePoint}
          totalComment={store.totalComment}
          isFutureOrder={isFutureOrder}
        />
      </Touchable>
      {/* Beside what can be pressed, not in it: screen readers would not reach it there. */}
      <Heart
        name={store.name}
        isFavorite={isFavorite}
        merchant={merchant}
        isNavigateFromProfile={isNavigateFromProfile}
        onPress={pressHeart}
      />
    </View>
  );
});

function salesChannelIdOf(merchant: Merchant) {
  const { deliverySalesChannelId, pickupSalesChannelId } = readSalesChannelId();
  return merchant === 'Delivery' ? deliverySalesChannelId : pickupSalesChannelId;
}

interface HeartProps {
  /** Of the restaurant: a list has many hearts. */
  name: string;
  isFavorite: boolean;
  merchant: Merchant;
  isNavigateFromProfile: boolean;
  onPress: () => void;
}

function Heart({ name, isFavorite, merchant, isNavigateFromProfile, onPress }: HeartProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const colorOfFavourite = (): ColorName => {
    if (merchant === 'Split') return themeColor;
    return merchant === 'Pickup' && !isNavigateFromProfile ? 'brand-blue' : 'brand-red';
  };
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={`${name}, ${translate('favoritesRestaurants.title')}`}
      aria-checked={isFavorite}
      onPress={onPress}
      style={styles.heart}
    >
      <Icon
        source={isFavorite ? 'heart' : 'heart_outline'}
        color={isFavorite ? colorOfFavourite() : 'BW-stone'}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...frame,
    backgroundColor: colors['BW-white'],
    overflow: 'hidden',
  },
  regular: { width: 160 },
  vertical: { width: '100%' },
  horizontal: { width: '100%' },
  lying: { flexDirection: 'row', alignItems: 'center' },
  heart: {
    position: 'absolute',
    top: 6,
    right: 6,
    paddingTop: 5,
    paddingHorizontal: 4,
    paddingBottom: 3,
    borderRadius: 24,
    backgroundColor: colors['BW-white'],
  },
});
