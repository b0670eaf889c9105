import path from 'node:path';

const SOURCES = path.resolve(import.meta.dirname ?? '', '../src');

/** From the lowest layer up. A module may import from its own layer and from those below. */
const LAYERS = [
  ['platform'],
  ['i18n', 'services'],
  ['analytics'],
  ['ui'],
  ['features', 'devtools'],
  ['app'],
];

/**
 * From the lowest up. A feature may use the components and hooks of those before it, and everybody's open files.
 * The README explains the order.
 */
const FEATURES = [
  'address',
  'support',
  'auth',
  'walletActivation',
  'discovery',
  'basket',
  'checkout',
  'wallet',
  'orders',
  'restaurant',
  'profile',
  'campaigns',
  'home',
];

/** What every feature may read, wherever it stands. */
const isOpen = (parts) => ['data', 'rules'].includes(parts[2]) || /events$/i.test(parts.at(-1));

const layerOf = (parts) => LAYERS.findIndex((names) => names.includes(parts[0]));

const isScreen = (parts) => /Screen(\.\w+)?$/.test(parts.at(-1));

/** What is wrong with this import, or nothing. Both are lists of path segments below src/. */
function faultOf(from, to) {
  if (layerOf(from) >= 0 && layerOf(to) > layerOf(from)) {
    return `${from[0]}/ must not import from ${to[0]}/: hand it in from above instead.`;
  }
  const otherFeature = from[0] === 'features' && to[0] === 'features' && from[1] !== to[1];
  if (otherFeature && isScreen(to)) return 'Open the screen of another feature by its route name.';
  if (otherFeature && isOpen(from) && !isOpen(to)) {
    return 'Every feature may read this file: of others it takes only data/, rules/ and events.';
  }
  if (otherFeature && !isOpen(to) && FEATURES.indexOf(to[1]) > FEATURES.indexOf(from[1])) {
    return `${from[1]}/ stands below ${to[1]}/.`;
  }
  const pure = from[0] === 'features' && ['data', 'rules'].includes(from[2]);
  if (pure && isComponent(to)) {
    return 'data/ and rules/ import no component.';
  }
  return undefined;
}

const isComponent = (parts) => /^[A-Z][a-z]/.test(parts.at(-1));

/** Holds the directions in which code may look. Types may be imported from anywhere. */
export const importDirections = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const from = path.relative(SOURCES, context.filename).split(path.sep);
    if (from[0] === '..' || /\.(test|stories)\.tsx?$/.test(context.filename)) return {};

    const check = (node) => {
      if (!node.source || node.importKind === 'type' || node.exportKind === 'type') return;
      const source = String(node.source.value);
      const target = source.startsWith('#/')
        ? path.join(SOURCES, source.slice(2))
        : source.startsWith('.') && path.resolve(path.dirname(context.filename), source);
      if (!target) return;
      const to = path.relative(SOURCES, target).split(path.sep);
      const onlyTypes =
        node.specifiers?.length > 0 && node.specifiers.every((one) => one.importKind === 'type');
      const message = onlyTypes ? undefined : faultOf(from, to);
      if (message) context.report({ node, message });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
