import { AppState, type AppStateStatus } from 'react-native';

/** Calls the first listener each time the app comes back to the front, the second each time it leaves it. */
export function onReturnToApp(onReturn: () => void, onLeave?: () => void): () => void {
  let last = AppState.currentState;
  const handle = (next: AppStateStatus) => {
    const wasAway = isAway(last);
    last = next;
    if (wasAway && next === 'active') onReturn();
    if (!wasAway && isAway(next)) onLeave?.();
  };
  const subscription = AppState.addEventListener('change', handle);
  return () => subscription.remove();
}

/** While the system asks the user something, the app isn't in front. */
export const untilInFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

/** Tells whether the app is in view, each time that changes. A notification drawn over it does not count. */
export function onAppInView(listener: (isInView: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) =>
    listener(state !== 'background'),
  );
  return () => subscription.remove();
}
