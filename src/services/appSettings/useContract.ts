import { useAnswer } from '#/services/http/answerQuery';

import type { AppSettingsContrats } from './appSettings';
import { appSettings } from './useGetAppSettings';

export type ContractCode = (typeof AppSettingsContrats)[keyof typeof AppSettingsContrats];

/** One of the operator's legal documents, as HTML. */
export function useContract(code: ContractCode): string | undefined {
  const settings = useAnswer(appSettings);
  return settings?.contract?.contracts?.find(({ title }) => title === code)?.description;
}
