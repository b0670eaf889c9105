import { fed } from './feed';
import { record } from './recorder';

/** A browser gets new code with the page, so only a test has some. */
export const fetchUpdate = async (): Promise<boolean> => fed('newCode') === true;

export const startUpdate = async (): Promise<void> => record('appUpdates', 'start');

export const readUpdateLabel = (): string | undefined => undefined;
