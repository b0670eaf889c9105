import { AppState, type AppStateStatus } from 'react-native';

/** Calls the listener each time the app comes back to the front. */
export function onReturnToApp(listener: () => void): () => void {
  let last = AppState.currentState;
  const handle = (next: AppStateStatus) => {
    const isBack = (last === 'inactive' || last === 'background') && next === 'active';
    last = next;
    if (isBack) listener();
  };
  const subscription = AppState.addEventListener('change', handle);
  return () => subscription.remove();
}

/** Tells whether the app is in view, each time that changes. A notification drawn over it does not count. */
export function onAppInView(listener: (isInView: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) =>
    listener(state !== 'background'),
  );
  return () => subscription.remove();
}
