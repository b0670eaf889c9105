import { adjustEventForLogin, adjustEventForSignUp } from '#/analytics/adjust';
import { fullstoryEvent } from '#/analytics/fullstory';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { EventParameters } from '#/platform/eventParameters';

import type { ExternalLoginInfo } from './data/externalLogin';
import type { NewUser } from './rules/newUser';

/** A provider is told by its number. Its absence stands for a telephone number, which sign-ups write apart. */
type LoginType = ExternalLoginInfo['externalLoginType'] | undefined;

const BY_PHONE = { method: 'mobile_number' };
const signInMethod = (type: LoginType) => ({ method: type ?? 'mobile_number' });
const signUpMethod = (type: LoginType) => ({ method: type ?? 'mobile number' });

/** For the recording and for the analytics service. */
function reportStep(name: string, parameters?: EventParameters) {
  fullstoryEvent(name, parameters);
  logEvent(name, parameters);
}

// The telephone number

export function viewLoginScreenEvent(): void {
  reportStep('view_login_screen');
  tagEngagementEvent('view_login_screen');
}

export const loginPhoneFilledEvent = (): void => reportStep('login_phone_filled');

export function loginConfirmEvent(countryCode: string, phoneNumber: string): void {
  fullstoryEvent('login_confirm', { country_code: countryCode, user_phone: phoneNumber });
  logEvent('login_confirm', BY_PHONE);
  tagEngagementEvent('login_start', { login_type: BY_PHONE.method });
}

// The code

export function loginPhoneAuthEvent(): void {
  reportStep('login_phone_auth');
  tagEngagementEvent('login_phone_auth');
}

/** The analytics service alone learns the method. */
function reportCodeButton(name: string) {
  fullstoryEvent(name);
  logEvent(name, BY_PHONE);
}

export const confirmOtpButtonClickEvent = (): void => reportCodeButton('confirm_otp_button_click');
export const cancelOtpButtonClickEvent = (): void => reportCodeButton('cancel_otp_button_click');
export const resendOtpButtonClickEvent = (): void => reportCodeButton('resend_otp_button_click');

export function loginSuccessFullEvent(type: LoginType, userId?: string): void {
  reportStep('login_successful', signInMethod(type));
  tagEngagementEvent('login_successful');
  adjustEventForLogin(userId);
}

// The new user

export const signupScreenViewEvent = (type: LoginType): void =>
  reportStep('signup_screen_view', signUpMethod(type));

export function signupEvent(
  user: NewUser & { telephoneNumber: string },
  type: LoginType,
  countryCode: string | undefined,
  userId?: string,
): void {
  const parameters = {
    ...signUpMethod(type),
    invite_code: user.referralCode,
    sms_confirmed: user.isSmsPermitted,
    country_code: countryCode,
  };
  fullstoryEvent('signup', {
    ...parameters,
    user_first_name: user.firstname,
    user_surname: user.lastname,
    user_phone: user.telephoneNumber,
  });
  logEvent('signup', parameters);
  adjustEventForSignUp(userId);
}
