import type { Clock } from '../core/clock';
import { Outbox } from '../core/outbox';
import { EmailLinks } from './emailLinks';
import { ExternalAccounts } from './externalAccounts';
import { OneTimeCodes } from './oneTimeCodes';
import { Sessions } from './sessions';
import { SignUps } from './signUps';
import { addTestUsers, TEST_CODES, Users } from './users';

/** Who people are, and how they prove it. */
export interface Accounts {
  sessions: Sessions;
  users: Users;
  oneTimeCodes: OneTimeCodes;
  signUps: SignUps;
  externalAccounts: ExternalAccounts;
  emailLinks: EmailLinks;
  outbox: Outbox;
}

export function createAccounts(clock: Clock): Accounts {
  const users = new Users(clock);
  addTestUsers(users);

  const outbox = new Outbox();
  const externalAccounts = new ExternalAccounts();
  externalAccounts.link('0:apple-ekin', '2');
  externalAccounts.link('1:google-deniz', '1');
  externalAccounts.link('2:facebook-mila', '4');

  return {
    sessions: new Sessions(clock),
    users,
    oneTimeCodes: new OneTimeCodes(clock, outbox, TEST_CODES),
    signUps: new SignUps(clock),
    externalAccounts,
    emailLinks: new EmailLinks(clock, outbox),
    outbox,
  };
}
