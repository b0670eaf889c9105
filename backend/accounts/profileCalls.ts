import type { UserProfile } from '../../src/features/auth/data/profile';
import { call, refuse } from '../core/call';
import type { World } from '../world';
import { faultInNames } from './profileRules';
import { TEAMS } from './teams';
import type { User } from './users';

const USER = 'mv/user/api/v1';

/** Which of the profile's marks a kind of permission stands for. The first kind has none. */
const PERMISSIONS: Record<number, keyof UserProfile | undefined> = {
  1: 'isSmsPermitted',
  2: 'isEmailPermitted',
  3: 'isPushNotificationPermitted',
};

export const profileCalls = [
  call('GET', `${USER}/users`, 'user', ({ session, world }) => userOf(session.userId, world)),

  // The app shows what this call refuses as it comes, so the refusals are sentences.
  call('PUT', `${USER}/users`, 'user', ({ body, session, world }) => {
    const user = userOf(session.userId, world);
    const [firstname, lastname] = [body.text('firstname').trim(), body.text('lastname').trim()];
    if (faultInNames(firstname, lastname)) refuse(400, 'Adını ve soyadını kontrol et.');
    const email = body.text('email').trim();
    if (email && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) {
      refuse(400, 'E-mail uygun formatta değil.');
    }
    if (email && email !== user.email) {
      const holder = world.users.withEmail(email).find(({ isEmailVerified }) => isEmailVerified);
      if (holder) refuse(400, 'Bu e-mail adresi kullanılmaktadır.');
    }

    if (email !== user.email) {
      user.email = email;
      user.emailUpdatedDate = new Date(world.clock.now()).toISOString();
      user.isEmailVerified = false;
      user.isApproved = false;
      user.isDuplicatedEmail = false;
    }
    return Object.assign(user, {
      firstname,
      lastname,
      birthDate: body.text('birthDate') || user.birthDate,
      gender: body.number('gender') ?? user.gender,
      teamId: body.number('teamId') ?? user.teamId,
    });
  }),

  call('DELETE', `${USER}/users`, 'user', ({ session, world }) => {
    // Its money would be lost: the wallet is closed first, by its own call.
    if (world.wallets.find(session.userId)) refuse(400, 'UnableToContinueTransaction');
    world.users.remove(session.userId);
    world.externalAccounts.unlink(session.userId);
    world.sessions.closeUser(session.userId);
    return null;
  }),

  call('POST', `${USER}/feedback`, 'user', ({ body, session, world }) => {
    world.users.feedback.push({ userId: session.userId, text: body.text('feedbackText') });
    return null;
  }),

  call('GET', `${USER}/teams`, 'user', () => TEAMS),

  call('POST', `${USER}/users/resend-email`, 'user', ({ session, world }) => {
    const user = userOf(session.userId, world);
    if (!user.email) refuse(400, 'EmailFieldCannotBeNullOrEmpty');
    world.emailLinks.send(user);
    return null;
  }),

  call('GET', `${USER}/users/confirm-email`, 'user', ({ query, session, world }) => {
    const user = userOf(session.userId, world);
    const verdict = world.emailLinks.check(query.text('verifiedKey'), user);
    if (verdict === 'confirmed') confirmEmail(user, world);
    return { isSuccess: verdict === 'confirmed', isExpired: verdict === 'expired' };
  }),

  call('POST', `${USER}/user/update-user-permission`, 'user', ({ body, session, world }) => {
    const permission = PERMISSIONS[body.number('permissionType') ?? 0];
    const isPermitted = body.number('permissionValue') === 1;
    if (permission) Object.assign(userOf(session.userId, world), { [permission]: isPermitted });
    return null;
  }),

  call('GET', 'mv/merchant/api/v1/tenant/settings/mv-membership-text', 'guest', ({ world }) => {
    const contracts = world.tenant.appSettings.contract?.contracts;
    return contracts?.find(({ title }) => title === 'mv-membership-text')?.description;
  }),
];

/** Whoever else has entered the address, and not confirmed it, needs another one. */
function confirmEmail(user: User, world: World) {
  world.users.withEmail(user.email ?? '').forEach((other) => {
    other.isDuplicatedEmail = other !== user;
  });
  user.isEmailVerified = true;
  user.isApproved = true;
}

const userOf = (userId: string, world: World): User =>
  world.users.find(userId) ?? refuse(401, 'UserCouldNotBeFound');
