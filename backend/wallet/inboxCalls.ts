import { call, refuse } from '../core/call';

const INBOX = 'pay/api/v1/notification';

export const inboxCalls = [
  call('GET', `${INBOX}/list`, 'user', ({ session, world }) =>
    (world.wallets.find(session.userId)?.inbox ?? []).map(({ deepLink: _, ...entry }) => entry),
  ),

  call('GET', `${INBOX}/get-unviewed-count`, 'user', ({ session, world }) => ({
    result:
      world.wallets.find(session.userId)?.inbox.filter(({ isViewed }) => !isViewed).length ?? 0,
  })),

  call('GET', `${INBOX}/get`, 'user', ({ query, session, world }) => {
    const { inbox } = world.wallets.of(session);
    const message = inbox.find(({ id }) => id === query.text('id')) ?? refuse(404, 'NotFound');
    message.isViewed = true;
    return { id: message.id, title: message.title, deepLink: message.deepLink };
  }),

  call('DELETE', `${INBOX}/delete`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    const ids = body.texts('ids');
    wallet.inbox = wallet.inbox.filter(({ id }) => !ids.includes(id));
    return null;
  }),
];
