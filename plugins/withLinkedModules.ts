import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

import { dependencies } from '../react-native.config';

/**
 * Some libraries bring a second part, which the iPhone project links by a list of its own. What is left out of the
 * first list stays out of this one.
 */
const withLinkedModules: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const leftOut = Object.entries<{ platforms: { ios?: null } }>(dependencies)
      .filter(([, { platforms }]) => platforms.ios === null)
      .map(([name]) => name);
    mod.modResults.contents = mod.modResults.contents.replace(
      /use_expo_modules!(\(.*\))?/,
      `use_expo_modules!(exclude: ${JSON.stringify(leftOut)})`,
    );
    return mod;
  });

export default withLinkedModules;
