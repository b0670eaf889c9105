import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';

export const accountSwitches = {
  /** Somebody had a wallet under earlier terms, and has to agree to the new ones: {"userId": "3"}. */
  'old-wallet': ({ world }: Backend, body: Fields) => {
    const user = world.users.find(body.text('userId')) ?? refuse(404, 'UserNotFound');
    user.oldWallet = true;
  },
};
