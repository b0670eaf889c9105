import type * as Library from '@fullstory/react-native';

import { attempt, report } from './attempt';
import { type EventParameters, presentOnly } from './eventParameters';

// The library cannot be imported: where its native part is missing, that alone ends the app.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const library = attempt((): typeof Library => require('@fullstory/react-native'));
const recorder = library?.default;

/** The build's settings keep the recorder from starting by itself. */
let isRecording = false;

export function setRecording(isWanted: boolean): void {
  if (isWanted === isRecording) return;
  isRecording = isWanted;
  report(() => (isWanted ? recorder?.restart() : recorder?.shutdown()));
}

/** Properties of a view that recordings show as an empty box. */
export const hiddenFromRecording = {
  fsClass: 'fs-exclude',
  // Without these the view itself may be left out of the native page.
  nativeID: 'hidden-from-recording',
  collapsable: false,
};

/** Variables by which recorded sessions are found. */
export const setRecordedUserVariables = (variables: EventParameters): void =>
  report(() => recorder?.setUserVars(presentOnly(variables)));

export const recordSessionEvent = (name: string, properties: EventParameters): void =>
  report(() => recorder?.event(name, presentOnly(properties)));

/** What follows happened on this page, until the next one starts. */
export const startRecordedPage = (name: string, properties: EventParameters): void =>
  report(() => library && new library.FSPage(name, presentOnly(properties)).start());

/** Writes a line into the recording's own log. */
export const logToRecording = (level: 'Log' | 'Error', text: string): void =>
  report(() => recorder?.log(recorder.LogLevel[level], text));
