import { NativeModules } from 'react-native';

/**
 * The card network's wallet service. Its SDK is a closed native component: the phone projects register it
 * as "MasterpassManager". A build without it goes on without that wallet.
 */
export const mpInit = (terminalGroupId: string, merchantId: string, serviceUrl: string): void =>
  NativeModules.MasterpassManager?.mpInit(terminalGroupId, merchantId, serviceUrl);
