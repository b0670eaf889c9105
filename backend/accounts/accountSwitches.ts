import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';

export const accountSwitches = {
  /** Signs a test user in, or without "userId" opens a guest's session: {"userId": "1", "deviceId": "phone"}. */
  session: ({ world }: Backend, body: Fields) => {
    const userId = body.text('userId');
    const deviceId = body.text('deviceId') || 'test-phone';
    if (!userId) return { deviceId, token: world.sessions.openGuest(deviceId) };
    if (!world.users.find(userId)) refuse(404, 'UserNotFound');
    return { deviceId, ...world.sessions.openUser(userId, deviceId) };
  },

  /** Somebody had a wallet under earlier terms, and has to agree to the new ones: {"userId": "3"}. */
  'old-wallet': ({ world }: Backend, body: Fields) => {
    const user = world.users.find(body.text('userId')) ?? refuse(404, 'UserNotFound');
    user.oldWallet = true;
  },
};
