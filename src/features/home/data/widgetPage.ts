import { RequestMethodEnum, TenantEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { WidgetType } from './widgetCodes';

/** The widgets of a screen, as the operator has put them together. */
export interface WidgetPage {
  id?: string;
  pageName?: string;
  /** In the order in which they are shown. */
  widgets?: HomeWidget[];
}

export interface HomeWidget {
  /** A `WidgetCodeEnum`. Newer widgets may have codes that this app does not know. */
  code: number;
  name?: string;
}

export const WIDGET_GET = 'WIDGET_GET';

export const widgetKeyFactory = {
  all: [WIDGET_GET],
  getWidget: (pageName: WidgetType) => [WIDGET_GET, pageName],
};

/** Which widgets a page shows. */
export const widgetPage = (pageName: WidgetType) =>
  answerQuery<WidgetPage>({
    queryKey: widgetKeyFactory.getWidget(pageName),
    method: RequestMethodEnum.POST,
    path: TenantEndpointEnum.getWidget,
    params: { PageName: pageName },
  });

export const useGetWidget = ({ pageName, enabled }: { pageName: WidgetType; enabled?: boolean }) =>
  useFetchByQuery({ ...widgetPage(pageName), enabled });
