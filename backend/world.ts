import { Sessions } from './accounts/sessions';
import { Users, addTestUsers } from './accounts/users';
import { Clock } from './core/clock';
import { createTenant, type Tenant } from './tenant/tenant';

/** Everything that this back end remembers. Each area keeps its own part and its own rules. */
export interface World {
  clock: Clock;
  sessions: Sessions;
  users: Users;
  tenant: Tenant;
}

export interface WorldOptions {
  /** The time at which the world begins; it runs on from there. Without it, the machine's time. */
  now?: Date;
}

export function createWorld({ now }: WorldOptions = {}): World {
  const clock = new Clock(() => Date.now());
  if (now) clock.set(now.getTime());

  const users = new Users(clock);
  addTestUsers(users);
  return { clock, sessions: new Sessions(), users, tenant: createTenant() };
}
