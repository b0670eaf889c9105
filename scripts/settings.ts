/** The settings of a development build that speaks to a back end at the given address. */
export const developmentSettings = (backend: string): Record<string, string | undefined> => ({
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_PUBLIC_ENV: 'DEV',
  EXPO_PUBLIC_BASE_URL: backend,
  EXPO_PUBLIC_TENANT_ID: 'morvanta',
  EXPO_PUBLIC_MASTERPASS_URL: `${backend.replace(/\/$/, '')}/network/`,
  EXPO_PUBLIC_CHAT_BOT_URL: `${backend.replace(/\/$/, '')}/chathub`,
  EXPO_PUBLIC_CHAT_BOT_CHANNEL: 'mobile-web-chat',
  EXPO_PUBLIC_APP_PREFIX_URL: 'https://app.morvanta.example/',
  EXPO_PUBLIC_CONTENT_URL: `${backend.replace(/\/$/, '')}/pictures/`,
  EXPO_PUBLIC_DIRECTIONS_URL: 'https://www.google.com/maps/dir/',
  ...Object.fromEntries(
    Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
  ),
});
