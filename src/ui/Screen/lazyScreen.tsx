import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { raiseVeil } from '../Loading/veil';
import { Boundary } from './Boundary';

// React's own way to load components late holds each back for 300 milliseconds, also when its code is there.

/** How the code of each screen is loaded. */
const loaders = new WeakMap<ComponentType, () => Promise<unknown>>();

/**
 * A screen whose code is loaded when it is first opened; until then the page stays blank. Code that could not
 * be loaded is asked for again with the next try, by the page's button or by opening the route anew.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  const code = lateCode<ComponentType>(async () => (await load())[name]);

  function Content() {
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
  loaders.set(LazyScreen, code.load);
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

const parts: (() => Promise<unknown>)[] = [];

/**
 * A component that the start page does without. Its code is loaded when it is first drawn, unless `loadParts`
 * was quicker; until then its place is empty.
 */
export function lazyPart<Module extends Record<Name, ComponentType<never>>, Name extends string>(
  load: () => Promise<Module>,
  name: Name,
): Module[Name] {
  const code = lateCode(async () => (await load())[name] as ComponentType<object>);
  parts.push(code.load);

  function LazyPart(properties: object) {
    const [Part, setPart] = useState(code.read);

    useEffect(() => {
      if (Part) return;
      let stop: () => void;
      const load = () => {
        stop = loadInSight(code.load, () => setPart(code.read), tryAgain);
      };
      const tryAgain = () => {
        const waiting = setTimeout(load, NEXT_TRY);
        stop = () => clearTimeout(waiting);
      };
      load();
      return () => stop();
    }, [Part]);

    return Part ? <Part {...properties} /> : null;
  }
  return LazyPart as ComponentType<never> as Module[Name];
}

/** Loads the code of all parts that may be drawn soon. */
export const loadParts = () => Promise.allSettled(parts.map((load) => load()));

/** In milliseconds. Somebody waits for the part. */
const NEXT_TRY = 1000;

/** Loads what somebody waits for, behind the veil if it takes a while. What it returns ends the waiting. */
function loadInSight(
  load: () => Promise<unknown>,
  onLoad: () => void,
  onFailure: (error: unknown) => void,
): () => void {
  let isOver = false;
  let lowerVeil = () => {};
  const moment = setTimeout(() => (lowerVeil = raiseVeil()), SHORT_WAIT);
  const stop = () => {
    isOver = true;
    clearTimeout(moment);
    lowerVeil();
  };
  const unlessOver =
    <Result,>(go: (result: Result) => void) =>
    (result: Result) => {
      if (isOver) return;
      // First, so that the veil gives the focus back before the new part takes it.
      stop();
      go(result);
    };
  load().then(unlessOver(onLoad), unlessOver(onFailure));
  return stop;
}

/** In milliseconds. A veil that is gone at once would only flash. */
const SHORT_WAIT = 300;

/** `read` is a state's updater: it never calls the component that it hands out. */
function lateCode<Loaded>(load: () => Promise<Loaded>) {
  let loaded: Loaded | undefined;
  return { read: () => loaded, load: async () => void (loaded = await load()) };
}

const styles = StyleSheet.create({
  blank: { flex: 1 },
});
