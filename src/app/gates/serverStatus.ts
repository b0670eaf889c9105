import { GetServerStatusEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery, useAnswer } from '#/services/http/answerQuery';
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

const serverStatus = {
  ...answerQuery<ServerStatus>({
    queryKey: serverStatusKeyFactory.getServerStatus(),
    path: GetServerStatusEndpointEnum.getServerStatus,
    accepts: isRecord,
  }),
  meta: SAME_FOR_ALL,
};

export const useServerStatusQuery = () => useFetchByQuery(serverStatus);

export const isClosed = (status?: ServerStatus): boolean => status?.moveOnNextStep === false;
export const useIsServiceClosed = (): boolean => isClosed(useAnswer(serverStatus));
