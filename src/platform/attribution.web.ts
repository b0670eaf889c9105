/*
 * Puts on the record what the app tells the attribution service, and sends nothing. A start is
 * recorded with all its settings, onDeferredLink among them, which nothing here calls.
 */
import type { AttributionEvent, AttributionSettings } from './attribution.types';
import { record } from './recorder';

export const startAttribution = (settings: AttributionSettings): void =>
  record('attribution', 'start', settings);

export const setAttributionPushToken = (token: string): void =>
  record('attribution', 'setPushToken', token);

export const trackAttributionEvent = (event: AttributionEvent): void =>
  record('attribution', 'trackEvent', event);

export const releaseAttributionListeners = (): void => record('attribution', 'releaseListeners');
