import {
  getAnalytics,
  setDefaultEventParameters as setDefaults,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';

/** A build without the service's settings reports nothing. */
const isSetUp = () => getApps().length > 0;

/** Parameters that go out with every event from now on. */
export function setDefaultEventParameters(parameters: Record<string, string>): void {
  if (isSetUp()) void setDefaults(getAnalytics(), parameters);
}
