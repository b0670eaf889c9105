/*
 * Sends product views, basket additions, sign-ups and named views to the platform's app events. In
 * the two events with a price, a missing price counts as 0 and the currency is fixed.
 */
import type { UserProfile } from '#/features/auth/data/profile';
import { logAppEvent, logStandardAppEvent } from '#/platform/appEvents';

export const metaEventViewedContent = (price = 0, productId?: string): void =>
  logStandardAppEvent('ViewedContent', price, {
    ContentID: productId,
    Currency: 'TRY',
    ContentType: 'product',
  });

/**
 * The contents travel as JSON text in one parameter, so a missing list is sent as '[]'.
 */
export const metaEventAddtoCart = (
  price = 0,
  contents: { id?: string; quantity?: number }[] = [],
): void =>
  logStandardAppEvent('AddedToCart', price, {
    Content: JSON.stringify(contents),
    Currency: 'TRY',
    ContentType: 'product',
  });

/**
 * The event goes out even without a profile, as each field is read optionally.
 */
export const metaEventSignUp = (profile?: UserProfile): void =>
  logAppEvent('SignUp', {
    em: profile?.email,
    fn: profile?.firstname,
    ln: profile?.lastname,
    ph: profile?.telephoneNumber,
    external_id: profile?.uid,
    ge: profile?.gender,
    db: profile?.birthDate,
    country: profile?.countryCode ?? '',
  });

export const metaTrackEventView = (name: string): void => logAppEvent(name);
