import { type ChatLanguage, isChatLanguage } from '#/i18n/chatTexts';
import { newUuid } from '#/platform/uuid';
import { env } from '#/services/env';

import type { ChatAnswer, ChatButton, ChatRequest, ChatSender } from './data/chat';

export interface ChatMessage {
  id: string;
  text: string;
  isOwn: boolean;
  /** Of one's own: the chat server has it. */
  hasArrived?: boolean;
  buttons?: ChatButton[];
}

interface ChatState {
  isVisible: boolean;
  /** "lost" until the next try succeeds. */
  connection: 'none' | 'connecting' | 'open' | 'lost';
  language: ChatLanguage;
  messages: ChatMessage[];
}

const noConversation: ChatState = {
  isVisible: false,
  connection: 'none',
  language: 'tr',
  messages: [],
};

const RETRY_AFTER = 3000;

type Message = Pick<ChatRequest, 'id' | 'type' | 'text'>;

/**
 * The chat window's one conversation. It goes on while the window is hidden, and over a connection that breaks:
 * what the server has not confirmed is sent again.
 */
export function createChat() {
  let state = noConversation;
  const listeners = new Set<() => void>();
  const change = (changes: Partial<ChatState>) => {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  };

  let sender: ChatSender | undefined;
  let conversationId = '';
  let unconfirmed: Message[] = [];
  let socket: WebSocket | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;

  const send = (message: Message) => {
    if (!sender || socket?.readyState !== WebSocket.OPEN) return;
    const request: ChatRequest = { ...sender, conversationId, ...message };
    socket.send(JSON.stringify(request));
  };

  function connect() {
    // The setting names the hub as a web address.
    const opened = new WebSocket(env.CHAT_BOT_URL.replace(/^http/, 'ws'));
    socket = opened;
    opened.onopen = () => {
      change({ connection: 'open' });
      const isNew = unconfirmed.some(({ type }) => type === 'start');
      if (!isNew) send({ id: newUuid(), type: 'continue' });
      unconfirmed.forEach(send);
    };
    opened.onmessage = ({ data }) => hear(answerIn(data));
    opened.onclose = () => {
      if (opened !== socket) return;
      change({ connection: 'lost' });
      retry = setTimeout(connect, RETRY_AFTER);
    };
  }

  function disconnect() {
    clearTimeout(retry);
    const closed = socket;
    socket = undefined;
    closed?.close();
  }

  function hear(answer: ChatAnswer | undefined) {
    if (answer?.type === 'received') {
      unconfirmed = unconfirmed.filter(({ id }) => id !== answer.id);
      const messages = state.messages.map((message) =>
        message.id === answer.id ? { ...message, hasArrived: true } : message,
      );
      change({ messages });
    }
    if (answer?.type !== 'message') return;
    const { id, text = '', buttons, language } = answer;
    if (isChatLanguage(language)) change({ language });
    if (text) change({ messages: [...state.messages, { id, text, buttons, isOwn: false }] });
  }

  function tell(message: Message) {
    unconfirmed = [...unconfirmed, message];
    send(message);
  }

  return {
    read: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Who writes from now on. What was to be said before anybody was known is said now. */
    setSender(next: ChatSender) {
      const isFirst = !sender;
      sender = next;
      if (isFirst) unconfirmed.forEach(send);
    },

    /** Shows the conversation, or begins one. */
    show() {
      change({ isVisible: true });
      if (state.connection !== 'none') return;
      conversationId = newUuid();
      unconfirmed = [{ id: newUuid(), type: 'start' }];
      change({ connection: 'connecting' });
      connect();
    },

    hide: () => change({ isVisible: false }),

    say(text: string) {
      const id = newUuid();
      change({ messages: [...state.messages, { id, text, isOwn: true }] });
      tell({ id, type: 'message', text });
    },

    /** The next time, a new conversation begins. */
    end() {
      send({ id: newUuid(), type: 'end' });
      disconnect();
      change(noConversation);
    },

    /** The app takes the window away: nobody has ended the conversation, but nobody hears it either. */
    drop() {
      disconnect();
      change(noConversation);
    },
  };
}

export type Chat = ReturnType<typeof createChat>;

/** The server's message, unless it is none. */
function answerIn(data: unknown): ChatAnswer | undefined {
  try {
    const answer: Partial<ChatAnswer> | null = JSON.parse(String(data));
    const isMessage = typeof answer?.id === 'string' && typeof (answer.text ?? '') === 'string';
    const buttons = [answer?.buttons ?? []].flat().filter((button) => Boolean(button?.title));
    return isMessage ? ({ ...answer, buttons } as ChatAnswer) : undefined;
  } catch {
    return undefined;
  }
}
