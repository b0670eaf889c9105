import { hostHolder } from '#/ui/overlayHosts';

export interface ChatBotHandle {
  show: () => void;
}

export const { get: getChatBotRef, set: setChatBotRef } = hostHolder<ChatBotHandle>();
