import { type EventParameters, presentOnly } from './eventParameters';
import { record } from './recorder';

export const setRecording = (isWanted: boolean): void =>
  record('sessionRecording', isWanted ? 'start' : 'stop');

export const hiddenFromRecording = { dataSet: { recording: 'hidden' } };

export const setRecordedUserVariables = (variables: EventParameters): void =>
  record('sessionRecording', 'setUserVariables', presentOnly(variables));

export const recordSessionEvent = (name: string, properties: EventParameters): void =>
  record('sessionRecording', 'event', name, presentOnly(properties));

export const startRecordedPage = (name: string, properties: EventParameters): void =>
  record('sessionRecording', 'startPage', name, presentOnly(properties));

export const logToRecording = (level: 'Log' | 'Error', text: string): void =>
  record('sessionRecording', 'log', level, text);
