/** One thing that the app told an outside service. */
export interface RecordedCall {
  service: string;
  operation: string;
  values: unknown[];
}

const calls: RecordedCall[] = [];

/** In the browser the outside services are stand-ins: they keep what they were told, and tests read it. */
export function record(service: string, operation: string, ...values: unknown[]): void {
  calls.push({ service, operation, values });
}

export const recorded = (service: string, operation?: string): RecordedCall[] =>
  calls.filter(
    (call) => call.service === service && (operation === undefined || call.operation === operation),
  );

export function forgetRecorded(): void {
  calls.length = 0;
}

// Journeys run outside the page and reach the list through the window.
Object.assign(globalThis, { recordedCalls: calls });
