import { type ComponentType, lazy, type LazyExoticComponent, Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../theme/colors';
import { Boundary } from './Boundary';

/**
 * A screen whose code is loaded when it is first opened; until then the page stays blank. Code that could not
 * be loaded is asked for again with the next try, by the page's button or by opening the route anew.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  const begin = (): LazyExoticComponent<ComponentType> =>
    lazy(async () => {
      try {
        return { default: (await load())[name] };
      } catch (error) {
        latest = begin();
        throw error;
      }
    });
  let latest = begin();

  return function LazyScreen() {
    const [Screen, setScreen] = useState(() => latest);
    return (
      <Boundary onRetry={() => setScreen(() => latest)}>
        <Suspense fallback={<View style={styles.blank} />}>
          <Screen />
        </Suspense>
      </Boundary>
    );
  };
}

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: colors['BW-white'] },
});
