import { TenantEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { isRecord } from '#/services/http/answerShape';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { SAME_FOR_ALL } from '#/services/query/renewAnswers';
import { untilKnown } from '#/services/query/untilKnown';

import type { AppSettings } from './appSettings';

export const APP_SETTINGS_KEY = 'APP_SETTINGS_KEY';

export const settingsFactory = { getAppSettings: () => [APP_SETTINGS_KEY] };

/** The operator's settings, fetched once per launch. */
export const appSettings = {
  ...answerQuery<AppSettings>({
    queryKey: settingsFactory.getAppSettings(),
    path: TenantEndpointEnum.getAppSettings,
    accepts: isRecord,
  }),
  meta: SAME_FOR_ALL,
  staleTime: Infinity,
  refetchInterval: untilKnown(10_000),
};

export const useGetAppSettings = (enabled = true) => useFetchByQuery({ ...appSettings, enabled });
