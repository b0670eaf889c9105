/**
 * What a test tells the browser's stand-ins: values that they read ("remoteFlags"), and things that happen
 * to them ("pushMessage"). Journeys reach both through the page's window.
 */
const values: Record<string, unknown> = Reflect.get(globalThis, 'feed') ?? { ...ladders() };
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

/** What the operator has set from outside, for whoever only looks at the app: rewards that grow with each order. */
function ladders() {
  const steps = ['yedikce_kazan', 'g_yedikce_kazan'].flatMap((stem) =>
    [5, 10, 15, 20].flatMap((reward, index) => [
      [`${stem}_text_${index + 1}`, reward],
      [`${stem}_active_${index + 1}`, index < 2],
    ]),
  );
  return Object.fromEntries(steps);
}
