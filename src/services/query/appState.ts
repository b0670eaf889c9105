import { appKeyFactory } from './appKeyFactory';
import { clientState } from './clientState';

/** Whether session recording receives events. The operator's settings switch it on. */
export const fullStoryEnabled = clientState<boolean>(appKeyFactory.fullStoryEnabled, false);
export const useGetFullStoryEnabled = fullStoryEnabled.useValue;

/** Whether the home and start screens found anything to show once their lists had loaded. */
export const contentAvailable = clientState<boolean>(['is-content-available'], true);
export const useGetIsContentAvailable = contentAvailable.useValue;
