import type { Fields } from '../core/fields';

/** The accounts at Apple, Google and Facebook with which users sign in. */
export class ExternalAccounts {
  private readonly userIds = new Map<string, string>();

  /**
   * Who the provider says that this is; nothing when its token is missing or false. Where a real back end
   * asks the provider, this one takes the token "<id>-token" for the person with that id.
   */
  recognise(info: Fields): string | undefined {
    const type = info.number('externalLoginType');
    const id = info.text('externalLoginId');
    const isGenuine = id !== '' && info.text('externalLoginToken') === `${id}-token`;
    return isGenuine && type !== undefined ? `${type}:${id}` : undefined;
  }

  link(person: string, userId: string): void {
    this.userIds.set(person, userId);
  }

  userOf(person: string): string | undefined {
    return this.userIds.get(person);
  }

  unlink(userId: string): void {
    for (const [person, linked] of this.userIds) {
      if (linked === userId) this.userIds.delete(person);
    }
  }
}
