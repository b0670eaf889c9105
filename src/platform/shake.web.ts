/** The key that stands in for shaking the phone. */
const SHAKE_KEY = 'F2';

export function onShake(listener: () => void): () => void {
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === SHAKE_KEY) listener();
  };
  window.addEventListener('keydown', onKeyDown);
  return () => window.removeEventListener('keydown', onKeyDown);
}
