/** What the accelerometer measures, in multiples of gravity; the time in seconds. */
interface Acceleration {
  x: number;
  y: number;
  z: number;
  timestamp: number;
}

/** A phone at rest measures 1, a walk stays below this. */
const STRONG_FORCE = 2;
const STRONG_MOVEMENTS = 3;
const LONGEST_PAUSE = 0.5;

/** Calls back once for each shake: strong movements that follow each other closely. */
export function shakeDetector(onShake: () => void): (measured: Acceleration) => void {
  let movements = 0;
  let lastMovement = 0;

  return ({ x, y, z, timestamp }) => {
    if (Math.hypot(x, y, z) < STRONG_FORCE) return;
    if (timestamp - lastMovement > LONGEST_PAUSE) movements = 0;
    lastMovement = timestamp;
    movements += 1;
    if (movements === STRONG_MOVEMENTS) onShake();
  };
}
