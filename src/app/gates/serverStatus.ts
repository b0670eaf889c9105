import { GetServerStatusEndpointEnum } from '#/services/endpoints/endpoints';
import { isRecord } from '#/services/http/answerShape';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { SAME_FOR_ALL } from '#/services/query/renewAnswers';

interface ServerStatus {
  /** Exactly false closes the app. */
  moveOnNextStep?: boolean;
  popupInformation?: { header?: string; content?: string };
}

export const SERVER_STATUS_KEY = 'SERVER_STATUS_KEY';

export const serverStatusKeyFactory = {
  all: [SERVER_STATUS_KEY],
  getServerStatus: () => [SERVER_STATUS_KEY, 'GET_SERVER_STATUS'],
};

export const useServerStatusQuery = () =>
  useFetchByQuery<ServerStatus>({
    queryKey: serverStatusKeyFactory.getServerStatus(),
    path: GetServerStatusEndpointEnum.getServerStatus,
    accepts: isRecord,
    meta: SAME_FOR_ALL,
  });
