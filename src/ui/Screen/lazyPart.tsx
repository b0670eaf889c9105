import { type ComponentType, useEffect, useState } from 'react';

import { raiseVeil } from '../Loading/veil';

// React's own way to load components late holds each back for 300 milliseconds, also when its code is there.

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
export function loadInSight(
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
export function lateCode<Loaded>(load: () => Promise<Loaded>) {
  let loaded: Loaded | undefined;
  return { read: () => loaded, load: async () => void (loaded = await load()) };
}
