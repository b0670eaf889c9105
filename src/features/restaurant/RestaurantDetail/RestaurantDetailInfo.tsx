import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocation } from '#/features/address/useLocation';
import { RestaurantCard } from '#/features/discovery/RestaurantCard/RestaurantCard';
import { useFavoriteRestaurant } from '#/features/discovery/data/favouriteRestaurant';
import { formatTime } from '#/features/discovery/rules/restaurantTexts';
import { useTranslate } from '#/i18n/translate';
import { tryLink } from '#/platform/appLinks';
import {
  MerchantEnum,
  MerchantOrderOperationTypeEnum,
  useGetMerchant,
} from '#/services/channel/merchant';
import { logger } from '#/services/logger/logger';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import { Body, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { StoreDetail } from '../data/storeDetail';
import { restaurantInfoEvent } from '../restaurantEvents';
import { paymentMethodNames } from '../rules/paymentMethodNames';
import { directionsLink } from './directionsLink';

interface InfoProps {
  restaurantDetail: StoreDetail;
}

/** Address, hours and all else that there is to know about a restaurant. */
export const showRestaurantInfo = (restaurantDetail: StoreDetail) =>
  CustomBottomSheet.show({
    header: <RestaurantDetailInfoHeader />,
    children: <RestaurantDetailInfo restaurantDetail={restaurantDetail} />,
    footer: <RestaurantDetailInfoFooter restaurantDetail={restaurantDetail} />,
    snapPoints: ['60%', '90%'],
    scrollable: true,
  });

function RestaurantDetailInfoHeader() {
  const translate = useTranslate();
  return (
    <Title textAlign="center" style={styles.header}>
      {translate('restaurantDetail.infoTitle')}
    </Title>
  );
}

function RestaurantDetailInfo({ restaurantDetail }: InfoProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { toggleFavorite } = useFavoriteRestaurant();
  const [isFavorite, setIsFavorite] = useState(restaurantDetail.isFavorite);
  const { id, deliveryInfo, contactInfo, financialInfo, paymentMethods, orderOperationInfos } =
    restaurantDetail;

  const rows = [
    [translate('restaurantDetail.address'), contactInfo?.address],
    [translate('restaurantDetail.workingHour'), openingHoursOf(restaurantDetail)],
    [translate('restaurantDetail.paymentMethods'), paymentMethodNames(paymentMethods)],
    [translate('restaurantDetail.kepAddress'), financialInfo?.kepAddress],
    [translate('restaurantDetail.sunkNumber'), financialInfo?.companyIdentificationNumber],
  ] as const;

  return (
    <View style={styles.body}>
      <RestaurantCard
        {...restaurantDetail}
        averageDeliveryTime={deliveryInfo?.averageDeliveryTime}
        orderOperationType={MerchantOrderOperationTypeEnum[merchant]}
        isFavorite={isFavorite}
        merchant={merchant}
        type="horizontal"
        onPressFavorite={() => {
          toggleFavorite(id, isFavorite, orderOperationInfos?.[0]?.salesChannelId);
          setIsFavorite(!isFavorite);
        }}
      />
      {rows.map(([title, value]) =>
        value ? (
          <View key={title} style={styles.row}>
            <Body>{title}</Body>
            <Body color="BW-jet" textAlign="right" selectable style={styles.value}>
              {value}
            </Body>
          </View>
        ) : null,
      )}
    </View>
  );
}

function openingHoursOf({ workingHoursList }: StoreDetail): string | undefined {
  const { openingTime, closingTime } = workingHoursList?.[0] ?? {};
  return openingTime && closingTime
    ? `${formatTime(openingTime)} - ${formatTime(closingTime)}`
    : undefined;
}

function RestaurantDetailInfoFooter({ restaurantDetail }: InfoProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useLocation();
  const report = (button: string) =>
    restaurantInfoEvent({ merchant, isLoggedIn, restaurant: restaurantDetail }, { button });

  const showWay = async () => {
    report(translate('restaurantDetail.getDirection'));
    const link = directionsLink(restaurantDetail, location);
    if (!(await tryLink(link))) logger.log(`Don't know how to open URI: ${link}`);
  };

  return (
    <>
      {merchant === MerchantEnum.Pickup && (
        <Button
          size="large"
          color="secondary"
          text={translate('restaurantDetail.getDirection')}
          onPress={() => void showWay()}
        />
      )}
      <Button
        size="large"
        variant="outlined"
        text={translate('restaurantDetail.infoCloseButton')}
        onPress={() => {
          report(translate('restaurantDetail.infoCloseButton'));
          CustomBottomSheet.hide();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 16, paddingBottom: 12 },
  body: { paddingHorizontal: 16, paddingTop: 4 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 24,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  value: { flex: 1 },
});
