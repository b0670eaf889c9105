import type { UserProfile } from '../../src/features/auth/data/profile';
import type { Clock } from '../core/clock';

export type User = UserProfile & { uid: string; telephoneNumber: string };

/** Everybody who has an account, found by id or by telephone number. */
export class Users {
  private readonly byId = new Map<string, User>();
  private nextId = 1000;
  /** Who has invited whom, by the invited one's id. */
  readonly invitedBy = new Map<string, string>();
  /** What people wrote when they left. */
  readonly feedback: { userId: string; text: string }[] = [];

  constructor(private readonly clock: Clock) {}

  add(profile: UserProfile & { telephoneNumber: string }): User {
    const uid = profile.uid ?? this.newId();
    const user: User = {
      email: '',
      birthDate: undefined,
      gender: undefined,
      teamId: undefined,
      isEmailVerified: false,
      isDuplicatedEmail: false,
      isEmailPermitted: false,
      isSmsPermitted: false,
      isPushNotificationPermitted: false,
      countryCode: '+90',
      countryShortCode: 'TR',
      referralCode: `MRV${uid}`,
      isWallet: false,
      oldWallet: false,
      isApproved: false,
      createdAt: new Date(this.clock.now()).toISOString(),
      ...profile,
      uid,
    };
    this.byId.set(uid, user);
    return user;
  }

  newId(): string {
    return String(this.nextId++);
  }

  find(uid: string): User | undefined {
    return this.byId.get(uid);
  }

  findByPhone(telephoneNumber: string): User | undefined {
    return [...this.byId.values()].find((user) => user.telephoneNumber === telephoneNumber);
  }

  findByReferralCode(code: string): User | undefined {
    return [...this.byId.values()].find((user) => user.referralCode === code);
  }

  withEmail(email: string): User[] {
    return [...this.byId.values()].filter((user) => user.email === email);
  }

  remove(uid: string): void {
    this.byId.delete(uid);
  }
}

/** These numbers get the same one-time code every time. The last one belongs to nobody yet. */
export const TEST_CODES = {
  '+905551112233': '123456',
  '+905554445566': '123456',
  '+905557778899': '123456',
  '+4915123456789': '123456',
  '+905550001122': '123456',
};

/** The people that tests and developers sign in as. backend/README.md introduces them. */
export function addTestUsers(users: Users): void {
  users.add({
    uid: '1',
    firstname: 'Deniz',
    lastname: 'Yılmaz',
    telephoneNumber: '+905551112233',
    email: 'deniz@example.com',
    isEmailVerified: true,
    isApproved: true,
    isWallet: true,
    gender: 2,
    birthDate: '1994-05-03T00:00:00.000Z',
    teamId: 2,
    createdAt: '2025-03-04T09:00:00.000Z',
  });
  users.add({
    uid: '2',
    firstname: 'Ekin',
    lastname: 'Şahin',
    telephoneNumber: '+905554445566',
    email: 'ekin@example.com',
    isEmailVerified: true,
    isWallet: true,
    gender: 1,
    createdAt: '2025-06-01T09:00:00.000Z',
  });
  users.add({
    uid: '3',
    firstname: 'Umut',
    lastname: 'Çelik',
    telephoneNumber: '+905557778899',
    createdAt: '2026-01-15T09:00:00.000Z',
  });
  users.add({
    uid: '4',
    firstname: 'Mila',
    lastname: 'Weber',
    telephoneNumber: '+4915123456789',
    countryCode: '+49',
    countryShortCode: 'DE',
    email: 'ekin@example.com',
    isDuplicatedEmail: true,
    createdAt: '2026-05-20T09:00:00.000Z',
  });
}
