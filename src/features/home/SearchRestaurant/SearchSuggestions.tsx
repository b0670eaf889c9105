import { useAddress } from '#/features/address/useAddress';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';

import { WidgetCodeEnum, WidgetType } from '../data/widgetCodes';
import { widgetPage } from '../data/widgetPage';
import { Widget } from '../Widget/Widget';

const SUGGESTED: number[] = [WidgetCodeEnum.kitchen, WidgetCodeEnum.popularRestaurant];

/** Kitchens and popular restaurants, for those who don't know yet what to search for. */
export function SearchSuggestions() {
  const merchant = useGetMerchant();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const pageName =
    merchant === MerchantEnum.Delivery ? WidgetType.LOGIN_DELIVERY : WidgetType.LOGIN_PICK_UP;
  // The home screen has fetched it.
  const page = useAnswer(widgetPage(pageName));

  const widgets = page?.widgets
    ?.filter(({ code }) => SUGGESTED.includes(code))
    .sort((one, other) => one.code - other.code);
  return (
    <Widget
      widgetData={page && { ...page, widgets: widgets ?? [] }}
      salesChannelId={salesChannelId}
      merchant={merchant}
      location={location}
    />
  );
}
