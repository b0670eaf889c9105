import { getConfig } from 'expo/config';
import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { randomUUID } from 'node:crypto';
import path from 'node:path';

import { part } from './kitParts';
import type { Phone } from './startOnPhone';

const addListener = () => ({ remove: () => undefined });

/** The same for Expo's libraries, which look for their native parts in a place of their own. */
export function expoParts({ platform, isUpdated }: Phone): object {
  const secrets = new Map<string, string>();
  const { exp } = getConfig(path.join(__dirname, '../..'), { isPublicConfig: true });
  const known: Record<string, unknown> = {
    ExpoApplication: part({ androidId: 'phone', nativeApplicationVersion: exp.version }),
    ExpoCrypto: part({ randomUUID }),
    ExpoGo: undefined,
    ExpoObserve: undefined,
    ExponentFileSystem: part({
      documentDirectory: null,
      cacheDirectory: null,
      bundleDirectory: null,
    }),
    ExpoSecureStore: part({
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      setValueWithKeySync: (value: string, key: string) => secrets.set(key, value),
    }),
    ExpoUpdates: {
      isEnabled: isUpdated,
      isEmbeddedLaunch: !isUpdated,
      manifest: isUpdated ? { id: randomUUID(), metadata: {} } : {},
      addListener,
    },
    ExponentConstants: { manifest: platform === 'android' ? JSON.stringify(exp) : exp },
  };

  installExpoGlobalPolyfill();
  return {
    ...globalThis.expo,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy(known, {
      get: (_, name: string) => (name in known ? known[name] : part({ addListener })),
    }),
  };
}
