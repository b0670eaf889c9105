import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { env } from '#/services/env';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { connectAsGuest, connectAsUser, type ConnectedBackend } from '#test/connect';
import { press } from '#test/press';
import { renderWithApp } from '#test/render';
import { sentEvents } from '#test/sentEvents';

import { createChat } from './chat';
import { ChatBot } from './ChatBot';
import { type ChatRequest, chatSender } from './data/chat';

/** What has been sent, and the lines that are open. */
let requests: ChatRequest[] = [];
let lines: ChatLine[] = [];

/** A connection to the back end without a network between. */
class ChatLine {
  static OPEN = 1;
  static backend: ConnectedBackend;
  /** The next messages get lost on the way. */
  static isDeaf = false;
  readyState = 0;
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;

  constructor(readonly address: string) {
    lines.push(this);
    queueMicrotask(() =>
      act(() => {
        this.readyState = 1;
        this.onopen?.();
      }),
    );
  }

  send(text: string) {
    if (ChatLine.isDeaf) return;
    requests.push(JSON.parse(text));
    ChatLine.backend.world.chats.hear(text, {
      say: (answer) => this.onmessage?.({ data: JSON.stringify(answer) }),
      hangUp: () => this.close(),
    });
  }

  close() {
    this.readyState = 3;
    this.onclose?.();
  }
}

const realWebSocket = globalThis.WebSocket;
beforeEach(() => {
  requests = [];
  lines = [];
  ChatLine.isDeaf = false;
  Object.assign(globalThis, { WebSocket: ChatLine });
  Object.assign(env, { CHAT_BOT_URL: 'https://chat.test/chathub', CHAT_BOT_CHANNEL: 'mobile' });
});
afterEach(() => {
  jest.useRealTimers();
  Object.assign(globalThis, { WebSocket: realWebSocket });
});

async function open(backend: ConnectedBackend, isLoggedIn: boolean) {
  ChatLine.backend = backend;
  const App = () => {
    const session = useAuthContext();
    return (
      <AuthContext value={{ ...session, isLoggedIn }}>
        <Start isLoggedIn={isLoggedIn} />
        <ChatBot />
      </AuthContext>
    );
  };
  const view = renderWithApp(<App />);
  if (isLoggedIn) await screen.findByText('Deniz');
  act(() => ChatBot.show());
  await screen.findByText('Siparişim nerede?');
  return view;
}

const Start = ({ isLoggedIn }: { isLoggedIn: boolean }) =>
  useProfileQuery(isLoggedIn).data?.firstname ?? null;

async function write(text: string) {
  const field = screen.getByRole('textbox');
  fireEvent.change(field, { target: { value: text } });
  await press('Gönder');
}

const ids = () => [...new Set(requests.map(({ conversationId }) => conversationId))];

it('goes on with the conversation until its user ends it', async () => {
  await open(connectAsUser(), true);
  await press('Temsilciye bağlan');
  await screen.findByText(/ben Selin/);
  expect(screen.queryByText('Siparişim nerede?')).toBeNull();

  await press('Geri');
  const { recording } = await sentEvents(() => act(() => ChatBot.show()));
  expect(recording).toEqual([
    ['live_support_page_view', { page: 'Live Support Page', usage_type: 'Split' }],
  ]);
  screen.getByText(/ben Selin/);
  expect(lines).toHaveLength(1);

  await press('Kapat');
  await press('Hayır');
  await press('Kapat');
  await press('Evet');
  expect(requests.map(({ type }) => type)).toEqual(['start', 'message', 'end']);
  act(() => ChatBot.show());
  await screen.findByText('Siparişim nerede?');
  expect(screen.queryByText(/ben Selin/)).toBeNull();
  expect(ids()).toHaveLength(2);
});

it('begins the conversation also when its window comes later than the connection', async () => {
  ChatLine.backend = connectAsUser();
  const chat = createChat();
  chat.show();
  await waitFor(() => expect(chat.read().connection).toBe('open'));
  chat.setSender(chatSender('mobile', '1', undefined));
  expect(requests.map(({ type }) => type)).toEqual(['start']);
  chat.drop();
});

it('says with every message who writes, and from where', async () => {
  await open(connectAsUser(), true);
  await waitFor(() => expect(screen.getByRole('textbox')).toBeTruthy());
  await write('Merhaba');
  expect(requests.at(-1)).toMatchObject({
    tenant: 'vevozuroro',
    projectName: 'MorvantaV2',
    channel: 'mobile',
    clientId: '1',
    type: 'message',
    text: 'Merhaba',
  });
  expect(JSON.parse(requests.at(-1)?.customActionData ?? '')).toEqual({
    user_id: '1',
    lat: 39.9208,
    long: 32.8541,
    language: 'TR',
  });
});

it('sends of a guest without a place nothing but the language', async () => {
  await open(connectAsGuest(), false);
  expect(requests[0]).not.toHaveProperty('clientId');
  expect(requests[0]?.customActionData).toBe('{"language":"TR"}');
});

it('sends again what got lost with the connection', async () => {
  await open(connectAsUser(), true);
  jest.useFakeTimers();
  ChatLine.isDeaf = true;
  await write('Temsilci lütfen');
  act(() => lines[0]?.close());
  expect(screen.getByRole('alert').textContent).toBe('İnternet Bağlantısı Yok');

  ChatLine.isDeaf = false;
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(requests.map(({ type }) => type)).toEqual(['start', 'continue', 'message']);
  expect(screen.getAllByText(/ben Selin/)).toHaveLength(1);
});

it('ends with the app’s splash, and leaves no line open', async () => {
  const { unmount } = await open(connectAsUser(), true);
  unmount();
  expect(lines.map(({ readyState }) => readyState)).toEqual([3]);
  expect(() => ChatBot.show()).not.toThrow();
});
