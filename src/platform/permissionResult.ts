/**
 * How the system answers when the app asks for something. "denied": it may be asked again, or has not been
 * asked yet. "blocked": the system shows no question any more, only its settings help.
 */
export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable';
