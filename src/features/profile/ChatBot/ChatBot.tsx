import { useEffect, useState, useSyncExternalStore } from 'react';

import { currentMerchant } from '#/services/channel/merchant';
import { env } from '#/services/env';
import { lazyPart } from '#/ui/Screen/lazyScreen';

import { liveSupportPageViewEvent } from '../events';
import { createChat } from './chat';
import { getChatBotRef, setChatBotRef } from './chatBotRef';

const ChatWindow = lazyPart(() => import('./ChatWindow'), 'ChatWindow');

interface ChatBotProps {
  /** Recordings leave the window out. */
  isPrivate?: boolean;
}

/** Live support: one conversation for the whole app, in a window above its pages. */
export function ChatBot({ isPrivate }: ChatBotProps) {
  const [chat] = useState(createChat);
  const { connection } = useSyncExternalStore(chat.subscribe, chat.read);

  useEffect(() => {
    const show = () => {
      if (!env.CHAT_BOT_URL) return;
      chat.show();
      liveSupportPageViewEvent(currentMerchant.read());
    };
    setChatBotRef({ show });
    return () => {
      setChatBotRef(null);
      chat.drop();
    };
  }, [chat]);

  return connection === 'none' ? null : <ChatWindow chat={chat} isPrivate={isPrivate} />;
}

ChatBot.show = () => getChatBotRef()?.show();
