import type * as Library from '@fullstory/react-native';

import { attempt } from './attempt';
import { type EventParameters, presentOnly } from './eventParameters';

// The library cannot be imported: where its native part is missing, that alone ends the app.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const library = attempt((): typeof Library => require('@fullstory/react-native'));
const recorder = library?.default;

/** Variables by which recorded sessions are found. */
export const setRecordedUserVariables = (variables: EventParameters): void =>
  recorder?.setUserVars(presentOnly(variables));

export const recordSessionEvent = (name: string, properties: EventParameters): void =>
  recorder?.event(name, presentOnly(properties));

/** What follows happened on this page, until the next one starts. */
export function startRecordedPage(name: string, properties: EventParameters): void {
  if (library) new library.FSPage(name, presentOnly(properties)).start();
}

/** Writes a line into the recording's own log. */
export const logToRecording = (level: 'Log' | 'Error', text: string): void =>
  recorder?.log(recorder.LogLevel[level], text);
