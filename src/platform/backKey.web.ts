import { record } from './recorder';

export type BackKeyHandler = () => boolean;

let handlers: BackKeyHandler[] = [];

export function onBackKey(handler: BackKeyHandler): () => void {
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}

export const leaveApp = (): void => record('phone', 'leaveApp');

// The escape key stands in for the back key. An open window takes it first, as it does on phones.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape' && !handlers.toReversed().some((handler) => handler())) leaveApp();
});
