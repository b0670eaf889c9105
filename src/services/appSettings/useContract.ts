import type { AppSettingsContrats } from './appSettings';
import { useGetAppSettings } from './useGetAppSettings';

type ContractCode = (typeof AppSettingsContrats)[keyof typeof AppSettingsContrats];

/** One of the operator's legal documents, as HTML. */
export function useContract(code: ContractCode): string | undefined {
  const { data: settings } = useGetAppSettings(false);
  return settings?.contract?.contracts?.find(({ title }) => title === code)?.description;
}
