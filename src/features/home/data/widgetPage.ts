import { RequestMethodEnum, TenantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

/** The widgets of a screen, as the operator has put them together. */
export interface WidgetPage {
  id: string;
  pageName: string;
  /** In the order in which they are shown. */
  widgets: HomeWidget[];
}

export interface HomeWidget {
  /** A `WidgetCodeEnum`. Newer widgets may have codes that this app does not know. */
  code: number;
  name: string;
}

export enum WidgetCodeEnum {
  campaign = 1,
  kitchen = 2,
  nearRestaurant = 3,
  popularRestaurant = 4,
  freeDelivery = 5,
  lastOrder = 6,
  activeOrder = 7,
  eatAndWin = 8,
  gourmetRestaurant = 9,
  fastDelivery = 10,
  nearForX = 11,
  qrRestaurant = 12,
  restaurantDiscover = 13,
  yummyGift = 14,
  spendAndWin = 16,
}

/** The pages that the back end knows. Take-away pages serve every channel but delivery. */
export const WidgetType = {
  LOGIN_SPLIT: 'login-split',
  NON_LOGIN_SPLIT: 'non-login-split',
  LOGIN_DELIVERY: 'login-delivery',
  NON_LOGIN_DELIVERY: 'non-login-delivery',
  LOGIN_PICK_UP: 'login-pick-up',
  NON_LOGIN_PICK_UP: 'non-login-pick-up',
} as const;
export type WidgetType = (typeof WidgetType)[keyof typeof WidgetType];

export const WIDGET_GET = 'WIDGET_GET';

export const widgetKeyFactory = {
  all: [WIDGET_GET],
  getWidget: (pageName: WidgetType) => [WIDGET_GET, pageName],
};

/** Which widgets a page shows. Without `enabled`, only what the cache holds. */
export const useGetWidget = ({ pageName, enabled }: { pageName: WidgetType; enabled?: boolean }) =>
  useFetchByQuery<WidgetPage>({
    queryKey: widgetKeyFactory.getWidget(pageName),
    method: RequestMethodEnum.POST,
    path: TenantEndpointEnum.getWidget,
    params: { PageName: pageName },
    enabled,
  });
