import { useFocusEffect } from '@react-navigation/native';

import { insiderVisitHomePage } from '#/analytics/insider';
import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { readPickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';
import { useTranslate } from '#/i18n/translate';
import { appSettings, useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { currentMerchant, MerchantEnum } from '#/services/channel/merchant';
import { salesChannels } from '#/services/channel/salesChannelQuery';
import { fetchAnswer, useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useReportInFront } from '#/ui/Screen/useReportInFront';

import { WidgetType } from '../data/widgetCodes';
import { useGetWidget, type WidgetPage } from '../data/widgetPage';
import { splitScreenViewEvent } from '../splitEvents';
import { usePagePull } from '../usePagePull';
import { SplitView } from './SplitView';
import { useChannelCardPress } from './useChannelCardPress';
import { useEmailNotice } from './useEmailNotice';
import { useSplitDeepLink } from './useSplitDeepLink';

/** The start: how would you like to order? */
export function SplitScreen() {
  useSplitDeepLink();
  const { isLoggedIn } = useAuthContext();
  const channels = useAnswer(salesChannels);
  const { data: settings } = useGetAppSettings();
  const widgets = useGetWidget({
    pageName: isLoggedIn ? WidgetType.LOGIN_SPLIT : WidgetType.NON_LOGIN_SPLIT,
  });
  const pull = usePagePull([widgets, { refetch: () => fetchAnswer(salesChannels) }]);
  const { deliveryLocation } = useAddress();
  const onPressSalesChannelCard = useChannelCardPress();

  useFocusEffect(forgetChannel);
  useViewReport(widgets.data);
  useEmailNotice();

  return (
    <SplitView
      {...pull}
      isLoggedIn={isLoggedIn}
      location={deliveryLocation}
      widgetData={widgets.data}
      settings={settings}
      salesChannelData={channels}
      onPressSalesChannelCard={onPressSalesChannelCard}
    />
  );
}

function forgetChannel() {
  insiderVisitHomePage(readPickupAddress());
  currentMerchant.write(MerchantEnum.Split);
}

/** Another place makes it another view. */
function useViewReport(page: WidgetPage | undefined) {
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const channels = useAnswer(salesChannels);
  const settings = useAnswer(appSettings);
  const isPermitted = useGetLocationPermissionStatus();
  const { deliveryLocation, deliveryAddressData, pickupAddressData, addressTitle } = useAddress();
  const places = [deliveryAddressData?.id, deliveryAddressData?.city, pickupAddressData];

  useReportInFront(page && JSON.stringify(places), () =>
    splitScreenViewEvent(
      channels,
      addressTitle !== translate('header.addressDescription'),
      isPermitted,
      settings?.pickup?.pickupCampaignText,
      isLoggedIn,
      deliveryLocation,
      deliveryAddressData?.city ? deliveryAddressData : pickupAddressData,
      page,
    ),
  );
}
