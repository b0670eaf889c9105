import { useEffect, useState, useSyncExternalStore } from 'react';

import { liveSupportPageViewEvent } from '#/features/profile/events';
import { currentMerchant } from '#/services/channel/merchant';

import { createChat } from './chat';
import { ChatWindow } from './ChatWindow';

interface ConversationProps {
  /** How often it has been opened. Each time more shows its window. */
  openings: number;
  isPrivate?: boolean;
}

/** It lasts from its first opening on, whether its window shows or not. */
export function Conversation({ openings, isPrivate }: ConversationProps) {
  const [chat] = useState(createChat);
  const { connection } = useSyncExternalStore(chat.subscribe, chat.read);

  useEffect(() => {
    chat.show();
    liveSupportPageViewEvent(currentMerchant.read());
  }, [chat, openings]);
  useEffect(() => () => chat.drop(), [chat]);

  return connection === 'none' ? null : <ChatWindow chat={chat} isPrivate={isPrivate} />;
}
