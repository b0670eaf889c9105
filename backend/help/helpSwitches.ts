import type { Backend } from '../createBackend';
import type { Fields } from '../core/fields';

export const helpSwitches = {
  /** Says something in every open chat: {"text", "language"}. Without a text all connections break. */
  chat: ({ world }: Backend, body: Fields) =>
    world.chats.broadcast(
      body.has('text')
        ? { text: body.text('text'), language: body.text('language') || undefined }
        : undefined,
    ),
};
