import { requireOptionalNativeModule } from 'expo';

/** What `app.config.ts` hands to the app in `extra`. */
interface BuiltInSettings {
  hasMapsKey?: boolean;
  hasFacebook?: boolean;
  googleIosClientId?: string;
}

interface AppConfig {
  extra?: BuiltInSettings;
}

/** Android hands it over as a text. */
const config = requireOptionalNativeModule<{ manifest?: AppConfig | string | null }>(
  'ExponentConstants',
)?.manifest;

/**
 * The settings with which the package was built, and so what is in it. `expo-constants` would tell those that came with
 * the code: after an update there are none.
 */
export const builtInSettings: BuiltInSettings =
  (typeof config === 'string' ? (JSON.parse(config) as AppConfig) : config)?.extra ?? {};
