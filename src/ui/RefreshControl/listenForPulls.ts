const PULL_DISTANCE = 80;
/** Wheel events that follow each other faster than this belong to one movement. */
const WHEEL_PAUSE_MS = 150;

/**
 * Reports a pull from the top with a finger, a wheel or a trackpad. The movement has to begin at the top: one
 * that only arrives there is an ordinary scroll.
 */
export function listenForPulls(host: HTMLElement, onPull: () => void): () => void {
  const listeners = new AbortController();
  const listen = { passive: true, signal: listeners.signal };
  const isAtTop = () => (host.lastElementChild?.scrollTop ?? 0) <= 0;

  let touchStart: number | undefined;
  host.addEventListener(
    'touchstart',
    ({ touches }) => {
      touchStart = isAtTop() ? touches[0]?.pageY : undefined;
    },
    listen,
  );
  host.addEventListener(
    'touchmove',
    ({ touches }) => {
      const distance = (touches[0]?.pageY ?? 0) - (touchStart ?? Infinity);
      if (distance < PULL_DISTANCE) return;
      touchStart = undefined;
      onPull();
    },
    listen,
  );

  let wheel = { last: -Infinity, beganAtTop: false, distance: 0 };
  host.addEventListener(
    'wheel',
    ({ deltaY, timeStamp }) => {
      const isNew = timeStamp - wheel.last > WHEEL_PAUSE_MS;
      const before = isNew ? { beganAtTop: isAtTop(), distance: 0 } : wheel;
      wheel = { ...before, last: timeStamp, distance: before.distance - deltaY };
      if (!wheel.beganAtTop || wheel.distance < PULL_DISTANCE) return;
      wheel.beganAtTop = false;
      onPull();
    },
    listen,
  );
  return () => listeners.abort();
}
