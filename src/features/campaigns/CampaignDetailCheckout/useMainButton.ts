import { useEffect, useEffectEvent, useRef } from 'react';

import { readPickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';
import {
  codeOfCampaign,
  isSelectedCode,
  removeSelectedOffer,
  selectCampaign,
  useSelectCampaignCode,
} from '#/features/basket/data/selectedOffer';
import { SlugEnum, type Store } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { openLink } from '#/platform/appLinks';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';

import {
  CampaignAndCouponsFromPageEnums as FromPage,
  CampaignsAndCouponPageName,
  type Campaign,
} from '../data/campaign';
import {
  applyPromotionButtonClickEvent,
  campaignApplyEvent,
  promotionButtonClickEvent,
} from '../events';
import { campaignTarget } from '../rules/campaignTarget';
import { useTakeAwayPlace } from '../useTakeAwayPlace';

const PAGE = 'Campaign Detail Page';

interface MainButton {
  campaign?: Campaign;
  /** Absent until they have been asked for. */
  restaurants?: Store[];
  around: { error: unknown; refetch: () => unknown };
  /** Nobody knows where the user is. */
  askForPosition: () => void;
  /** A take-away customer has to say which restaurant. */
  askForRestaurant: () => void;
}

/** Uses the campaign: for the order in the checkout, else where it can be used. */
export function useMainButton({
  campaign,
  restaurants,
  around,
  askForPosition,
  askForRestaurant,
}: MainButton) {
  const { navigation, params } = useScreen<'CampaignDetailCheckout'>();
  const { fromPage } = params;
  const isCheckout = fromPage === FromPage.Checkout;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const channelIds = useSalesChannelId();
  const lookAroundAddress = useTakeAwayPlace();
  const isSelected = isSelectedCode(useSelectCampaignCode(), codeOfCampaign(campaign));
  const isPickup = merchant === MerchantEnum.Pickup;
  const text =
    (!isCheckout && campaign?.campaignInfo?.buttonName) ||
    translate(isCheckout && isSelected ? 'campaignDetail.remove' : 'campaignDetail.submit');

  /** The button has been pressed, and its restaurants are still on their way. */
  const isAwaited = useRef(false);

  const press = () => {
    if (!campaign || isAwaited.current || !navigation.isFocused()) return;
    if (!campaign.deliveryInfo && fromPage === FromPage.Split) lookAroundAddress();
    // The place may have become known just now.
    if (!(isPickup ? readPickupAddress()?.location : location)) return askForPosition();

    report(campaign);
    if (isCheckout && isSelected) removeSelectedOffer();
    else selectCampaign(campaign);
    isAwaited.current = true;
    if (around.error) void around.refetch();
    goOn();
  };

  const report = (used: Campaign) => {
    const name = used.campaignInfo?.headerName;
    if (isCheckout) {
      applyPromotionButtonClickEvent({ type: 'Campaign', name, id: used.id }, merchant, PAGE);
    } else promotionButtonClickEvent(merchant, PAGE, text, channelIds, { campaign: used });
    campaignApplyEvent(merchant, isLoggedIn, 'kampanyalar', name);
  };

  const goOn = () => {
    if (!campaign || !isAwaited.current) return;
    const target = campaignTarget({ campaign, fromPage, isPickup, restaurants });
    if (!target) return;
    isAwaited.current = false;

    switch (target.to) {
      case 'checkout':
        // The list lies between this page and the checkout.
        return navigation.pop(2);
      case 'link':
        return openLink(target.url);
      case 'choice':
        askForRestaurant();
        return Toast.show({ text: translate('campaigns.selectRestaurantDesc') });
      case 'restaurant':
        return openRestaurant(campaign, target.storeId);
      case 'restaurants':
        return openRestaurants(campaign);
    }
  };

  const openRestaurant = ({ brandProducts }: Campaign, storeId: string) => {
    const productIds = brandProducts?.[0]?.productIds;
    navigation.navigate('RestaurantDetail', {
      storeId,
      campaignProducts: productIds,
      allCampaignProducts: productIds,
      fromPage: CampaignsAndCouponPageName.campaign,
      salesChannelId: channelIds.salesChannelId,
    });
  };

  const openRestaurants = ({ brandProducts = [] }: Campaign) =>
    navigation.navigate('Restaurants', {
      slug: SlugEnum.allRestaurants,
      title: translate('campaign.campaignRestaurants'),
      brandIds: brandProducts.flatMap(({ brandId }) => brandId ?? []),
      campaignProducts: brandProducts.flatMap(({ brandId, productIds = [] }) =>
        brandId ? { brandId, productIds } : [],
      ),
      fromPage: CampaignsAndCouponPageName.campaign,
    });

  const isAnswered = restaurants !== undefined;
  const { error } = around;
  const settle = useEffectEvent(() => {
    if (!isAwaited.current || !(isAnswered || error)) return;
    const isInFront = navigation.isFocused();
    if (isAnswered && isInFront) return goOn();
    isAwaited.current = false;
    if (isInFront) showBackEndToast(error);
  });
  useEffect(() => settle(), [isAnswered, error]);

  return { text, press };
}
