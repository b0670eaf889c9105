import { clientState } from '#/services/query/clientState';

/** Whether the app may use the phone's position and the phone has one. Absent while nobody has looked yet. */
export const locationPermission = clientState<boolean | undefined>(['permission'], undefined);
export const useGetLocationPermissionStatus = locationPermission.useValue;
