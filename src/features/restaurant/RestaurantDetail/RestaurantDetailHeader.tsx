import { StyleSheet } from 'react-native';

import type { Campaign } from '#/features/campaigns/data/campaign';
import { BrandStoreStatus } from '#/features/discovery/data/store';
import {
  getRestaurantDescription,
  getRestaurantDistance,
} from '#/features/discovery/rules/restaurantTexts';
import type { Order } from '#/features/orders/data/order';
import { RecentOrders } from '#/features/orders/RecentOrders/RecentOrders';
import { type TextKey, useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';
import { Card } from '#/ui/Card/Card';
import { Heading } from '#/ui/Text/Text';

import type { StoreDetail } from '../data/storeDetail';
import { paymentMethodNames } from '../rules/paymentMethodNames';
import {
  RestaurantDetailCampaigns,
  type RestaurantDetailCampaignsProps,
} from './RestaurantDetailCampaigns';
import { RestaurantHeader, type RestaurantHeaderProps } from './RestaurantHeader';
import { RestaurantHeaderText, type RestaurantHeaderTextProps } from './RestaurantHeaderText';

export interface RestaurantDetailHeaderProps
  extends
    Omit<RestaurantHeaderProps, 'bottomComponents'>,
    Pick<RestaurantHeaderTextProps, 'onClickComments' | 'onPressInfoButton'>,
    Pick<RestaurantDetailCampaignsProps, 'onNavigateCampaign' | 'onNavigateAllCampaigns'> {
  /** The user's last one here. */
  lastOrder?: Order;
  repeatOrder: (order: Order) => void;
  restaurantCampaigns: Campaign[];
  customerCampaignHasNextPage: boolean;
}

/** Everything above the menu. */
export function RestaurantDetailHeader({
  lastOrder,
  repeatOrder,
  restaurantCampaigns,
  customerCampaignHasNextPage,
  onClickComments,
  onPressInfoButton,
  onNavigateCampaign,
  onNavigateAllCampaigns,
  restaurantDetail,
  animationValue,
  insetTop,
  disabled,
}: RestaurantDetailHeaderProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { deliveryInfo = {}, distanceInMeters } = restaurantDetail;
  const notice = noticeOf(restaurantDetail, disabled);
  const campaigns = restaurantCampaigns.filter(
    ({ campaignInfo }) => campaignInfo?.smallSizeImageUri,
  );

  return (
    <RestaurantHeader
      restaurantDetail={restaurantDetail}
      animationValue={animationValue}
      insetTop={insetTop}
      disabled={disabled}
      bottomComponents={
        <>
          <RestaurantHeaderText
            title={restaurantDetail.name}
            description={
              merchant === MerchantEnum.Pickup
                ? getRestaurantDistance(distanceInMeters, merchant)
                : getRestaurantDescription(deliveryInfo, MerchantEnum.Delivery)
            }
            cardMethods={paymentMethodNames(restaurantDetail.paymentMethods)}
            campaignText={restaurantDetail.campaignText}
            commentRate={restaurantDetail.averagePoint}
            commentCount={restaurantDetail.totalComment}
            onClickComments={onClickComments}
            onPressInfoButton={onPressInfoButton}
          >
            {notice && (
              <CampaignCard
                icon="exclamation"
                color="info"
                backgroundColor="info"
                text={translate(notice)}
              />
            )}
          </RestaurantHeaderText>
          {lastOrder?.id && (
            <Card style={styles.lastOrder}>
              <Heading>{translate('restaurantDetail.recentOrder.title')}</Heading>
              <RecentOrders data={[lastOrder]} onPressRepeatOrder={repeatOrder} />
            </Card>
          )}
          {campaigns.length > 0 && (
            <Card>
              <RestaurantDetailCampaigns
                data={campaigns}
                hasNextPage={customerCampaignHasNextPage}
                onNavigateCampaign={onNavigateCampaign}
                onNavigateAllCampaigns={onNavigateAllCampaigns}
              />
            </Card>
          )}
        </>
      }
    />
  );
}

/** Only the gravest matters. */
function noticeOf({ deliveryInfo, status }: StoreDetail, disabled: boolean): TextKey | undefined {
  if (disabled) return 'restaurantDetail.disabled';
  if (deliveryInfo?.isCoordinateInCoverage === false) {
    return 'restaurantDetail.disabledForTheLocation';
  }
  return status === BrandStoreStatus.PassiveForScheduledOrder
    ? 'restaurantDetail.scheduledInfo'
    : undefined;
}

const styles = StyleSheet.create({ lastOrder: { gap: 12, paddingHorizontal: 16 } });
