import { TenantEndpointEnum } from '#/services/endpoints/endpoints';
import { isRecord } from '#/services/http/answerShape';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { SAME_FOR_ALL } from '#/services/query/renewAnswers';

import type { AppSettings } from './appSettings';

export const APP_SETTINGS_KEY = 'APP_SETTINGS_KEY';

export const settingsFactory = { getAppSettings: () => [APP_SETTINGS_KEY] };

/** The operator's settings, fetched once per launch. With false it only reads what has arrived. */
export const useGetAppSettings = (enabled = true) =>
  useFetchByQuery<AppSettings>({
    queryKey: settingsFactory.getAppSettings(),
    path: TenantEndpointEnum.getAppSettings,
    enabled,
    accepts: isRecord,
    meta: SAME_FOR_ALL,
    staleTime: Infinity,
  });
