import { readFileSync } from 'node:fs';
import { format } from 'node:util';
import vm from 'node:vm';

import { pageDrawer } from './drawnPage';
import { expoParts } from './expoParts';
import { kitParts, type Part, part } from './kitParts';

export interface Phone {
  platform: 'android' | 'ios';
  /** Sends an event to the app. */
  tell: (event: string, values: unknown[]) => void;
  fail: (error: Error) => void;
}

interface Start {
  platform: Phone['platform'];
  bundle: string;
  /** What earlier starts have left in the plain store. */
  kept?: Record<string, unknown>;
  /** The page stands when this text is on it. */
  text: string;
}

/** How many modules may run before the start page stands: each makes people wait. */
export const MOST_MODULES = 1400;

/** In milliseconds. A busy machine takes its time. */
const PATIENCE = 60_000;

/** The next pages' code is loaded a second after the first page stands. It has to start, too. */
const REST = 2000;

/**
 * Starts the app as a phone does whose build has none of the outside services. The phone's own parts are stand-ins:
 * this shows that the code starts, not how it looks. Resolves to how many modules have run before the page stood.
 */
export function startOnPhone({ platform, bundle, kept = {}, text }: Start): Promise<number> {
  return new Promise((resolve, reject) => {
    let modules = 0;
    let shown: string[] = [];
    const complaints: string[] = [];
    const giveUp = () =>
      reject(new Error([`${platform}: no "${text}", only`, ...shown, ...complaints].join('\n')));
    const timer = setTimeout(giveUp, PATIENCE);
    const drawer = pageDrawer((texts) => {
      shown = texts;
      if (!texts.includes(text)) return;
      clearTimeout(timer);
      const needed = modules;
      setTimeout(() => resolve(needed), REST);
    });

    /** What the app offers the phone to call. */
    const callables: Record<string, () => Record<string, (...values: unknown[]) => void>> = {};
    const parts = kitParts({
      platform,
      tell: (event, values) => callables.RCTDeviceEventEmitter?.().emit?.(event, values),
      fail: reject,
    });
    const world = vm.createContext({
      ...nativeWorld(parts, kept),
      console: part({ error: (...values: unknown[]) => complaints.push(format(...values)) }),
      nativeFabricUIManager: drawer,
      RN$registerCallableModule: (name: string, load: (typeof callables)[string]) => {
        callables[name] = load;
      },
    });
    world.noteRun = () => (modules += 1);
    vm.runInContext(WORLD, world);
    const code = readFileSync(bundle, 'utf8').replace(/^__d\(/gm, 'defineNoted(');
    vm.runInContext(code, world, { filename: bundle });
    callables.AppRegistry?.().runApplication?.('main', { rootTag: 1, initialProps: {} });
  });
}

/** Each module tells when it runs. */
const WORLD = `
  var global = globalThis;
  var defineNoted = (module, ...rest) =>
    __d((...given) => (noteRun(), module(...given)), ...rest);
`;

/** What lies around the app's code on a phone. */
const nativeWorld = (parts: Record<string, Part>, kept: Record<string, unknown>) => ({
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  TextEncoder,
  TextDecoder,
  RN$Bridgeless: true,
  nativeModuleProxy: parts,
  __nativeComponentRegistry__hasComponent: () => false,
  __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
  __reanimatedModuleProxy: part(),
  NitroModulesProxy: part({ version: '0.37.2', createHybridObject: () => plainStore(kept) }),
  expo: expoParts(),
});

/** The library of the plain store asks for all its native parts in the same way. */
function plainStore(kept: Record<string, unknown>): Part {
  const read = (key: string) => kept[key];
  const store: Part = part({
    createMMKV: () => store,
    set: (key: string, value: unknown) => {
      kept[key] = value;
    },
    getString: read,
    getNumber: read,
    getBoolean: read,
    getAllKeys: () => Object.keys(kept),
  });
  return store;
}
