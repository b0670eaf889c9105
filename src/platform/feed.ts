/**
 * What a test tells the browser's stand-ins: values that they read ("remoteFlags"), and things that happen
 * to them ("pushMessage"). Journeys reach both through the page's window.
 */
const values: Record<string, unknown> = Reflect.get(globalThis, 'feed') ?? {};
Object.assign(globalThis, { feed: values });

export const fed = (name: string): unknown => values[name];

export function feed(name: string, value: unknown): void {
  values[name] = value;
}

export function onHappening(name: string, listener: (detail: unknown) => void): () => void {
  const handle = (event: Event) =>
    listener(event instanceof CustomEvent ? event.detail : undefined);
  window.addEventListener(name, handle);
  return () => window.removeEventListener(name, handle);
}
