import { useEffect, useState } from 'react';

import { env } from '#/services/env';
import { lazyPart } from '#/ui/Screen/lazyPart';

import { getChatBotRef, setChatBotRef } from './chatBotRef';

const Conversation = lazyPart(() => import('./Conversation'), 'Conversation');

interface ChatBotProps {
  /** Recordings leave the window out. */
  isPrivate?: boolean;
}

/** Live support: one conversation for the whole app, in a window above its pages. */
export function ChatBot({ isPrivate }: ChatBotProps) {
  const [openings, setOpenings] = useState(0);

  useEffect(() => {
    const show = () => {
      if (env.CHAT_BOT_URL) setOpenings((count) => count + 1);
    };
    setChatBotRef({ show });
    return () => setChatBotRef(null);
  }, []);

  return openings > 0 && <Conversation openings={openings} isPrivate={isPrivate} />;
}

ChatBot.show = () => getChatBotRef()?.show();
