import { fullstoryEvent } from '#/analytics/fullstory';
import { logEvent } from '#/platform/eventAnalytics';

export const onboardingViewEvent = (): void => fullstoryEvent('w_onboarding_view');

/** `step` counts the pages from 1. */
export function onboardingNextEvent(step: number): void {
  fullstoryEvent('w_onboarding_next', { step });
  logEvent('wallet_onboarding_next', { step });
}

export function onboardingSkipEvent(step: number): void {
  fullstoryEvent('w_onboarding_skip', { step });
  logEvent('wallet_onboarding_skip', { step });
}

export function onboardingSuccessEvent(): void {
  fullstoryEvent('w_onboarding_success');
  logEvent('wallet_onboarding_success');
}
