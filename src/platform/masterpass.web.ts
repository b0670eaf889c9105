import { record } from './recorder';

export const mpInit = (terminalGroupId: string, merchantId: string, serviceUrl: string): void =>
  record('masterpass', 'init', terminalGroupId, merchantId, serviceUrl);
