import { record } from './recorder';

export const setRecordedUserVariables = (variables: Record<string, unknown>): void =>
  record('sessionRecording', 'setUserVariables', variables);
