import { call, type CallContext, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import type { World } from '../world';
import { WAIT_SECONDS } from './oneTimeCodes';
import { faultInNames } from './profileRules';
import type { TokenPair } from './sessions';

const USER = 'mv/user/api/v1';

export const signInCalls = [
  call('POST', `${USER}/auth/generate-otp`, 'guest', ({ body, world }) => {
    const isSent = world.oneTimeCodes.send(phoneIn(body), body.text('AndroidHashCode'));
    if (!isSent) refuse(400, 'RequestInWaitingTime');
    return { maxTrySeconds: WAIT_SECONDS };
  }),

  call('POST', `${USER}/auth/validate-otp`, 'guest', (context) => {
    const { body, world } = context;
    const phone = phoneIn(body);
    const person = personIn(body, world);
    const verdict = world.oneTimeCodes.check(phone, body.text('otpCode'));
    if (verdict !== 'correct') refuse(400, verdict);

    const user = world.users.findByPhone(phone);
    if (!user) {
      const userId = world.users.newId();
      const validateSecretKey = world.signUps.start(phone, userId);
      return { userId, isUserExist: false, isWallet: false, validateSecretKey };
    }
    if (person) world.externalAccounts.link(person, user.uid);
    const tokens = openSession(context, user.uid);
    return { userId: user.uid, isUserExist: true, isWallet: user.isWallet, ...tokens };
  }),

  call('POST', `${USER}/save-profile`, 'guest', (context) => {
    const { body, world } = context;
    const phone = body.text('telephoneNumber');
    const key = body.text('validateSecretKey');
    const person = personIn(body, world);
    const signUp = world.signUps.find(key, phone) ?? refuse(400, 'UnableToContinueTransaction');
    if (world.users.findByPhone(phone)) refuse(400, 'UserAlreadyExist');
    const fault = faultInNames(body.text('firstname'), body.text('lastname'));
    if (fault) refuse(400, fault);
    if (!body.flag('userContract')) refuse(400, 'SaveProfileError');
    const code = body.text('referralCode');
    const friend = world.users.findByReferralCode(code);
    if (code && !friend) refuse(400, 'ReferenceUserNotFound');

    world.signUps.finish(key);
    world.users.add({
      uid: signUp.userId,
      firstname: body.text('firstname').trim(),
      lastname: body.text('lastname').trim(),
      telephoneNumber: phone,
      countryShortCode: body.text('countryShortCode'),
      isSmsPermitted: body.flag('isSmsPermitted'),
    });
    if (friend) world.users.invitedBy.set(signUp.userId, friend.uid);
    if (person) world.externalAccounts.link(person, signUp.userId);
    return openSession(context, signUp.userId);
  }),

  call('GET', `${USER}/user/check-external-login`, 'guest', (context) => {
    const { query, world } = context;
    const person = world.externalAccounts.recognise(query) ?? refuse(401, 'TokenNotBeCompleted');
    const userId = world.externalAccounts.userOf(person);
    if (!userId) return { isLogin: false };
    return { isLogin: true, token: openSession(context, userId) };
  }),

  call('GET', `${USER}/user/external-login-permission`, 'guest', ({ world }) => {
    const { apple, google, facebook } =
      world.tenant.appSettings.generalSettings?.externalLoginInfo ?? {};
    return {
      externalLoginPermissionDetail: [apple, google, facebook].map((isActive = false, type) => ({
        type,
        isActive,
      })),
    };
  }),
];

/** What a guest has put together goes with the person who signs in, unless their own basket is newer. */
function openSession({ session, world }: CallContext, userId: string): TokenPair {
  if (session.kind === 'guest') world.carts.hand(session, userId);
  return world.sessions.openUser(userId, session.deviceId);
}

function phoneIn(body: Fields): string {
  const phone = body.text('countryCode') + body.text('phoneNumber');
  return /^\+\d{7,15}$/.test(phone) ? phone : refuse(400, 'PhoneNumberNotValid');
}

/** Whom Apple, Google or Facebook has recognised, where the sign-in began there. */
function personIn(body: Fields, world: World): string | undefined {
  if (!body.has('externalLoginInfo')) return undefined;
  const info = body.record('externalLoginInfo');
  return world.externalAccounts.recognise(info) ?? refuse(401, 'TokenNotBeCompleted');
}
