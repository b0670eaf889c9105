import { Accelerometer } from 'expo-sensors';

import { shakeDetector } from './shakeDetector';

const MILLISECONDS_BETWEEN_MEASUREMENTS = 100;

/** Gives the way to stop listening. */
export function onShake(listener: () => void): () => void {
  Accelerometer.setUpdateInterval(MILLISECONDS_BETWEEN_MEASUREMENTS);
  const subscription = Accelerometer.addListener(shakeDetector(listener));
  return () => subscription.remove();
}
