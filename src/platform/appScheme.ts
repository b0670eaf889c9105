/** Links that begin so belong to the app alone. */
export const APP_SCHEME = 'morvanta://';
