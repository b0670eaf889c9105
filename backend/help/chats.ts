import { randomUUID } from 'node:crypto';

import type { ChatAnswer, ChatButton, ChatRequest } from '../../src/features/support/data/chat';

/** The hub's path on the server. */
export const CHAT_HUB = 'chathub';

/** One open connection of a phone. */
interface Line {
  say: (answer: ChatAnswer) => void;
  hangUp: () => void;
}

interface Conversation {
  /** A phone that has not heard of a message's arrival sends it again. */
  seen: Set<string>;
  line?: Line;
}

const TOPICS: ChatButton[] = [
  { title: 'Siparişim nerede?' },
  { title: 'Param ne zaman iade edilir?' },
  { title: 'Temsilciye bağlan' },
];

/** What the bot says to what a message contains, in the order in which it looks. */
const ANSWERS: [about: RegExp, ...answers: Partial<ChatAnswer>[]][] = [
  [
    /iade|para/i,
    {
      text: 'İadenin süresi, nasıl ödediğine bağlı:\n- **Kart:** bankana göre 1-7 iş günü\n- **VeskoPay ve VeskoPara:** hemen\n\nAyrıntılar [yardım sayfamızda](https://example.com/yardim).',
    },
  ],
  [
    /sipariş/i,
    {
      text: '<p>Siparişini <b>Siparişlerim</b> sekmesinde adım adım görürsün:</p><ol><li>Hazırlanıyor</li><li>Yolda</li><li>Teslim edildi</li></ol>',
    },
  ],
  [
    /temsilci/i,
    { text: 'Seni hemen bir temsilciye bağlıyorum.' },
    { text: 'Merhaba, ben Selin. Sana nasıl yardımcı olabilirim?' },
  ],
  [/english/i, { text: 'Sure, let’s go on in English.', language: 'en' }],
  [/türkçe/i, { text: 'Elbette, Türkçe devam edelim.', language: 'tr' }],
];

const UNKNOWN = { text: 'Bunu tam anlayamadım. Şunlardan biri mi?', buttons: TOPICS };

/** The live support's hub: a bot that knows a few answers. */
export class Chats {
  private readonly byId = new Map<string, Conversation>();

  /** Answers one message of a phone. */
  hear(message: string, line: Line): void {
    const request = requestIn(message);
    if (!request) return line.hangUp();
    const { conversationId, type, id, text = '' } = request;
    const conversation = this.byId.get(conversationId) ?? { seen: new Set() };
    const isNew = !conversation.seen.has(id);
    conversation.seen.add(id);
    conversation.line = line;
    this.byId.set(conversationId, conversation);

    line.say({ type: 'received', id });
    if (type === 'end') this.byId.delete(conversationId);
    if (isNew) this.answersTo(type, text).forEach((answer) => say(line, answer));
  }

  /** Says the same to everybody who is connected; nothing closes all connections. */
  broadcast(answer: Partial<ChatAnswer> | undefined): void {
    for (const { line } of this.byId.values()) {
      if (line && answer) say(line, answer);
      else line?.hangUp();
    }
  }

  private answersTo(type: ChatRequest['type'], text: string): Partial<ChatAnswer>[] {
    if (type === 'start') {
      return [{ text: 'Merhaba! **Sana nasıl yardımcı olabilirim?**', buttons: TOPICS }];
    }
    if (type !== 'message') return [];
    const [, ...answers] = ANSWERS.find(([about]) => about.test(text)) ?? [undefined, UNKNOWN];
    return answers;
  }
}

function requestIn(message: string): ChatRequest | undefined {
  try {
    const request: Partial<ChatRequest> = JSON.parse(message);
    const isWhole = request.conversationId && request.id && request.tenant && request.channel;
    return isWhole ? (request as ChatRequest) : undefined;
  } catch {
    return undefined;
  }
}

const say = (line: Line, answer: Partial<ChatAnswer>) =>
  line.say({ type: 'message', id: randomUUID(), text: '', ...answer });
