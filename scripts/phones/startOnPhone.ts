import { readFileSync } from 'node:fs';
import { format } from 'node:util';
import vm from 'node:vm';

import { pageDrawer } from './drawnPage';
import { expoParts } from './expoParts';
import { kitParts, type Part, part } from './kitParts';

export interface Phone {
  platform: 'android' | 'ios';
  /** An update runs, not the code of the package. */
  isUpdated: boolean;
  /** Sends an event to the app. */
  tell: (event: string, values: unknown[]) => void;
  fail: (error: Error) => void;
}

interface Start {
  platform: Phone['platform'];
  isUpdated?: boolean;
  bundle: string;
  /** What earlier starts have left in the plain store. */
  kept?: Record<string, unknown>;
  /** The page stands when this text is on it. */
  text: string;
}

interface Started {
  /** How many modules had run before the page stood. */
  modules: number;
  /** What the code has found of the settings that are built into the package, as JSON. */
  settings: string;
}

/** How many modules may run before the start page stands: each makes people wait. */
export const MOST_MODULES = 1400;

/** In milliseconds. A busy machine takes its time. */
const PATIENCE = 60_000;

/** The next pages' code is loaded a second after the first page stands. It has to start, too. */
const REST = 2000;

/**
 * Starts the app as a phone does whose build has none of the outside services. The phone's own parts are stand-ins:
 * this shows that the code starts, not how it looks.
 */
export function startOnPhone({
  platform,
  isUpdated = false,
  bundle,
  kept = {},
  text,
}: Start): Promise<Started> {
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
      setTimeout(() => resolve({ modules: needed, settings: readSettings() }), REST);
    });

    /** What the app offers the phone to call. */
    const callables: Record<string, () => Record<string, (...values: unknown[]) => void>> = {};
    const phone: Phone = {
      platform,
      isUpdated,
      tell: (event, values) => callables.RCTDeviceEventEmitter?.().emit?.(event, values),
      fail: reject,
    };
    const world = vm.createContext({
      ...nativeWorld(phone, kept),
      console: part({ error: (...values: unknown[]) => complaints.push(format(...values)) }),
      nativeFabricUIManager: drawer,
      RN$registerCallableModule: (name: string, load: (typeof callables)[string]) => {
        callables[name] = load;
      },
    });
    world.noteRun = () => (modules += 1);
    vm.runInContext(WORLD, world);
    const code = readFileSync(bundle, 'utf8');
    const settings = `JSON.stringify(__r(${numberOf(code, 'builtInSettings')}).builtInSettings)`;
    const readSettings = (): string => vm.runInContext(settings, world);
    const noted = code.replace(/^__d\(/gm, 'defineNoted(');
    vm.runInContext(noted, world, { filename: bundle });
    callables.AppRegistry?.().runApplication?.('main', { rootTag: 1, initialProps: {} });
  });
}

/** Under which number a bundle has the module that exports this. */
function numberOf(code: string, name: string): string {
  const [, rest = ''] = code.split(`Object.defineProperty(exports, "${name}"`);
  const [, number] = rest.match(/^},(\d+),\[/m) ?? [];
  if (!number) throw new Error(`No module exports ${name}.`);
  return number;
}

/** Each module tells when it runs. */
const WORLD = `
  var global = globalThis;
  var defineNoted = (module, ...rest) =>
    __d((...given) => (noteRun(), module(...given)), ...rest);
`;

/** What lies around the app's code on a phone. */
const nativeWorld = (phone: Phone, kept: Record<string, unknown>) => ({
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  TextEncoder,
  TextDecoder,
  RN$Bridgeless: true,
  nativeModuleProxy: kitParts(phone),
  __nativeComponentRegistry__hasComponent: () => false,
  __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
  __reanimatedModuleProxy: part(),
  NitroModulesProxy: part({ version: '0.37.2', createHybridObject: () => plainStore(kept) }),
  expo: expoParts(phone),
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
