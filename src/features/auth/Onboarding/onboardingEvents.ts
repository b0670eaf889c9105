import { fullstoryEvent } from '#/analytics/fullstory';

export const onboardingViewEvent = (): void =>
  fullstoryEvent('onboarding_view', { page: 'Onboarding Page' });

export const onboardingNextEvent = (step: number): void =>
  fullstoryEvent('onboarding_next_click', { step });

export const onboardingSkipEvent = (step: number): void =>
  fullstoryEvent('onboarding_skip', { step });

export const onboardingSuccessEvent = (): void => fullstoryEvent('onboarding_success');
