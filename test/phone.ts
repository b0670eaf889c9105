import { act } from '@testing-library/react';

import type { Position } from '#/platform/position.types';

/**
 * Puts the phone somewhere, or nowhere. With the permission "prompt" the user is still to be asked, and says
 * yes.
 */
export function standAt(position?: Position, permission: PermissionState = 'granted'): void {
  let state = permission;
  const geolocation = {
    getCurrentPosition: (found: PositionCallback, failed: (error: Error) => void) => {
      if (state === 'prompt') state = 'granted';
      if (position && state === 'granted') found({ coords: position } as GeolocationPosition);
      else failed(new Error('No position'));
    },
  };
  Object.defineProperties(navigator, {
    geolocation: { configurable: true, value: geolocation },
    permissions: { configurable: true, value: { query: async () => ({ state }) } },
  });
}

/** The phone loses its connection, or has it again. */
export function setOnline(isOnline: boolean): void {
  Object.defineProperty(navigator, 'onLine', { configurable: true, value: isOnline });
  act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
}

/** The user leaves the app, does something elsewhere on the phone, and comes back. */
export function comeBackAfter(elsewhere: () => void): void {
  show('hidden');
  elsewhere();
  show('visible');
}

function show(state: DocumentVisibilityState) {
  Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
  document.dispatchEvent(new Event('visibilitychange'));
}
