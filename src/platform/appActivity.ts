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
