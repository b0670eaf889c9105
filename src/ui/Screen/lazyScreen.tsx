import { HeaderShownContext } from '@react-navigation/elements';
import { type ComponentType, useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '../Header/Header';
import { FailedPage } from '../TroublePage/FailedPage';
import { Boundary } from './Boundary';
import { lateCode, loadInSight } from './lazyPart';

interface LazyScreenProps {
  /** As the navigator hands it over. Some screens tell whoever has opened them when people leave: `onBackPress`. */
  route?: { params?: { onBackPress?: () => void } };
}

/** How the code of each screen is loaded. */
const loaders = new WeakMap<ComponentType, () => Promise<unknown>>();

/**
 * A screen whose code is loaded when it is first opened; until then the page stays blank. Code that could not
 * be loaded is asked for again with the next try, by the page's button or by opening the route anew. The screen is
 * all that its module exports.
 */
export function lazyScreen(load: () => Promise<Record<string, ComponentType>>): ComponentType {
  const code = lateCode(async () => {
    const [Screen, ...others] = Object.values(await load());
    if (others.length > 0) throw new Error('Which of these is the screen?');
    return Screen;
  });

  function Content({ route }: LazyScreenProps) {
    const [Screen, setScreen] = useState(code.read);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Screen) return;
      return loadInSight(
        code.load,
        () => setScreen(code.read),
        (error) => setFailure({ error }),
      );
    }, [Screen]);

    // A screen that was never there can't tell.
    const leave = useEffectEvent(() => {
      if (!Screen) route?.params?.onBackPress?.();
    });
    useEffect(() => () => leave(), []);

    // For the boundary, which offers another try.
    if (failure) throw failure.error;
    return Screen ? <Screen /> : <View style={styles.blank} />;
  }

  function LazyScreen({ route }: LazyScreenProps) {
    return (
      <Boundary fallback={(retry) => <FailedScreen onRetry={retry} />}>
        <Content route={route} />
      </Boundary>
    );
  }
  loaders.set(LazyScreen, code.load);
  return LazyScreen;
}

/** With a way back, also where the screen would have brought its own header. */
function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const hasHeader = useContext(HeaderShownContext);
  return (
    <>
      {!hasHeader && <Header />}
      <FailedPage onRetry={onRetry} />
    </>
  );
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
  blank: { flex: 1 },
});
