import { hostHolder } from '#/ui/overlayHosts';

interface ChatBotHandle {
  show: () => void;
}

export const { get: getChatBotRef, set: setChatBotRef } = hostHolder<ChatBotHandle>();
