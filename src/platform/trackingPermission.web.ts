import type { PermissionResult } from './permissionResult';

export const requestTrackingPermission = async (): Promise<PermissionResult> => 'unavailable';
