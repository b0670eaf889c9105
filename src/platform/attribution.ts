import type * as Library from 'react-native-adjust';

import { attempt, report } from './attempt';
import type { AttributionEvent, AttributionSettings } from './attribution.types';

// The library cannot be imported: where its native part is missing, that alone ends the app.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const library = attempt((): typeof Library => require('react-native-adjust'));

const withLibrary = (call: (sdk: typeof Library) => void) => report(() => library && call(library));

export const startAttribution = (settings: AttributionSettings): void =>
  withLibrary(({ Adjust, AdjustConfig }) => {
    if (!settings.appToken) return;
    const config = new AdjustConfig(settings.appToken, AdjustConfig.EnvironmentProduction);
    if (settings.isVerbose) config.setLogLevel(AdjustConfig.LogLevelVerbose);
    // The service would open the link a second time, as if it came from outside.
    config.disableDeferredDeeplinkOpening();
    config.setDeferredDeeplinkCallback(({ deeplink }) => settings.onDeferredLink(deeplink));
    Adjust.initSdk(config);
  });

export const setAttributionPushToken = (token: string): void =>
  withLibrary(({ Adjust }) => Adjust.setPushToken(token));

export const trackAttributionEvent = ({ token, parameters, revenue }: AttributionEvent): void =>
  withLibrary(({ Adjust, AdjustEvent }) => {
    const event = new AdjustEvent(token);
    parameters.forEach(([key, value]) => event.addPartnerParameter(key, value));
    if (revenue) event.setRevenue(revenue.amount, revenue.currency);
    Adjust.trackEvent(event);
  });

/** Ends the wait for a deferred link. */
export const releaseAttributionListeners = (): void =>
  withLibrary(({ Adjust }) => Adjust.componentWillUnmount());
