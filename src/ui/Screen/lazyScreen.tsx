import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../theme/colors';
import { Boundary } from './Boundary';

/** How the code of each screen is loaded. */
const loaders = new WeakMap<ComponentType, () => Promise<ComponentType>>();

/**
 * A screen whose code is loaded when it is first opened; until then the page stays blank. Code that could not
 * be loaded is asked for again with the next try, by the page's button or by opening the route anew.
 *
 * React's own way to do this holds each page back for 300 milliseconds, also when its code is there.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  let loaded: ComponentType | undefined;
  const loadScreen = async () => (loaded = (await load())[name]);

  function Content() {
    const [Screen, setScreen] = useState(() => loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Screen) return;
      loadScreen().then(
        (screen) => setScreen(() => screen),
        (error: unknown) => setFailure({ error }),
      );
    }, [Screen]);

    // For the boundary, which offers another try.
    if (failure) throw failure.error;
    return Screen ? <Screen /> : <View style={styles.blank} />;
  }

  function LazyScreen() {
    return (
      <Boundary>
        <Content />
      </Boundary>
    );
  }
  loaders.set(LazyScreen, loadScreen);
  return LazyScreen;
}

/** Loads the code of screens that people are likely to open soon. Whatever fails is tried again when they do. */
export function loadAhead(screens: (ComponentType | undefined)[]): void {
  for (const screen of screens) {
    if (screen)
      loaders
        .get(screen)?.()
        .catch(() => undefined);
  }
}

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: colors['BW-white'] },
});
