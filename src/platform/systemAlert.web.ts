import type { AlertQuestion } from './systemAlert.types';

/** The browser's dialog words its buttons itself. */
export const confirmInAlert = async ({ title, message }: AlertQuestion): Promise<boolean> =>
  window.confirm(`${title}\n\n${message}`);

export const showInAlert = (text: string): void => window.alert(text);
