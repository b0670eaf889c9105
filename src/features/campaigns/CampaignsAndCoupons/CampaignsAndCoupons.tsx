import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { setIsOpenCampaignScreen } from '#/features/basket/data/selectedOffer';
import { getCampaignChannelFilter } from '#/features/home/rules/getCampaignChannelFilter';
import { useTranslate } from '#/i18n/translate';
import { setAnalyticsUserProperties } from '#/platform/eventAnalytics';
import { MerchantType, useGetMerchant } from '#/services/channel/merchant';
import { salesChannels, useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { CampaignsScreen } from '../Campaigns/CampaignsScreen';
import { CouponsScreen } from '../Coupons/CouponsScreen';
import { CampaignAndCouponsFromPageEnums, useGetCustomerCampaignQuery } from '../data/campaign';
import { useGetAllCouponQuery } from '../data/coupon';
import { campaignPageViewEvent, viewPromotionEvent } from '../events';
import { createTabs } from '../rules/campaignTabs';
import { convertToBoolean } from '../rules/convertToBoolean';

/** All that lowers a price: campaigns for everybody and the user's own coupons. The checkout chooses one here. */
export function CampaignsAndCoupons() {
  const { params } = useScreen<'CampaignsAndCoupons'>();
  const merchant = useGetMerchant();
  const isCoupon = convertToBoolean(params.isCoupon);
  const isCheckout = params.fromPage === CampaignAndCouponsFromPageEnums.Checkout;

  const campaigns = useCampaigns(isCheckout);
  const coupons = useCoupons(isCheckout);
  useHubHeader(isCheckout, coupons.query);

  useOnFocus(() => {
    setIsOpenCampaignScreen(true, merchant);
    if (!isCheckout) campaignPageViewEvent(merchant, campaigns.query.data?.pages[0]);
  });

  return isCoupon ? <CouponsScreen {...coupons} /> : <CampaignsScreen {...campaigns} />;
}

/** The campaigns of the tab in front. Each visit begins with all of them. */
function useCampaigns(isCheckout: boolean) {
  const { params } = useScreen<'CampaignsAndCoupons'>();
  const { campaignIds, brandId, storeId } = params;
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const channels = useAnswer(salesChannels);

  const isFocused = useIsFocused();
  const firstTab = convertToBoolean(params.addCouponOrQr) ? MerchantType.QR : 'All';
  const visit = isFocused ? `${firstTab} ${convertToBoolean(params.isCoupon)}` : undefined;
  const [seen, setSeen] = useState(visit);
  const [code, setCode] = useState<string>(firstTab);
  if (seen !== visit) {
    setSeen(visit);
    if (visit) setCode(firstTab);
  }
  const tabs = createTabs(merchant, channels, salesChannelId);
  const activeTab = tabs.find((tab) => tab.code === code);

  const hasNoneToChoose = isCheckout && !campaignIds?.length;
  const query = useGetCustomerCampaignQuery(
    {
      ...location,
      campaignChannelFilter: getCampaignChannelFilter(merchant, activeTab?.code),
      salesChannelId: activeTab?.channelId,
      brandStoreInfos: storeId ? [{ brandId, stores: [{ id: storeId }] }] : undefined,
      filterType: isCheckout ? 4 : 3,
      campaignIds,
    },
    !hasNoneToChoose,
  );

  const loaded = query.data?.pages;
  useReportInFront(loaded, () => {
    viewPromotionEvent(loaded?.[0], merchant, isLoggedIn);
    setAnalyticsUserProperties({ campaign_count: String(loaded?.length) });
  });

  return { query, hasNoneToChoose, tabs, activeTab, setActiveTab: setCode };
}

function useCoupons(isCheckout: boolean) {
  const { params } = useScreen<'CampaignsAndCoupons'>();
  const { isLoggedIn = false } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const [added, setAdded] = useState<string[]>([]);
  const couponCodes = [...(params.couponCodes ?? []), ...added];

  const query = useGetAllCouponQuery(
    { ...location, salesChannel: salesChannelId, couponCodes, filterType: isCheckout ? 4 : 3 },
    isLoggedIn,
    params.fromPage,
  );

  const { data } = query;
  useEffect(() => {
    if (data) setAnalyticsUserProperties({ coupon_count: String(data.length) });
  }, [data]);

  return {
    query,
    couponCodes,
    addCouponPopUp:
      convertToBoolean(params.isCoupon) && convertToBoolean(params.addCouponOrQr) && isLoggedIn,
    setCouponState: (code?: string) => {
      if (code) setAdded((now) => (now.includes(code) ? now : [...now, code]));
    },
  };
}

function useHubHeader(isCheckout: boolean, coupons: ReturnType<typeof useGetAllCouponQuery>) {
  const { navigation, params } = useScreen<'CampaignsAndCoupons'>();
  const { brandId, fromPage } = params;
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const isCoupon = convertToBoolean(params.isCoupon);

  /** The search looks through the list. Where that could not be had, it is asked for again first. */
  const searchCoupons = () => {
    if (isLoggedIn && !coupons.data) void coupons.refetch();
    else navigation.navigate('CouponSearch', { couponData: coupons.data });
  };

  useHeader({
    title: translate('campaigns.title'),
    isBottomSearch: !isCheckout,
    bottomSearchText: translate(isCoupon ? 'campaigns.searchCoupon' : 'campaigns.searchCampaign'),
    onPressBottomSearch: () =>
      isCoupon ? searchCoupons() : navigation.navigate('CampaignSearch', { brandId, fromPage }),
    bottomMiddle: (
      <ToggleSwitch
        type="segmentControl"
        leftIcon=""
        leftText={translate('campaigns')}
        rightIcon=""
        rightText={translate('coupons')}
        checked={isCoupon}
        onToggle={(isRight) => navigation.setParams({ isCoupon: isRight })}
      />
    ),
  });
}
