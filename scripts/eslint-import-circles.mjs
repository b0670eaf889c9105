import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const SOURCES = path.resolve(import.meta.dirname ?? '', '../src');

/** What is loaded together with a module: neither types nor screens that load when they are first opened. */
const IMPORT = /^(?:import|export)\s+(?!type\s)(?:([^'";]*?)\sfrom\s+)?'([^']+)'/gm;
const ONLY_TYPES = /^\{(\s*type\s[^,}]+,?)+\s*\}$/;

const isRun = (file) => /\.tsx?$/.test(file) && !/\.(test|stories|d)\.tsx?$/.test(file);

/** By module, those that import it. A module and its twins for single phones are one. */
let importers;

const moduleOf = (file) => file.replace(/\.tsx?$/, '').replace(/\.(web|ios|android)$/, '');

function resolve(file, source) {
  if (source.startsWith('#/')) return moduleOf(path.join(SOURCES, source.slice(2)));
  return source.startsWith('.') ? moduleOf(path.resolve(path.dirname(file), source)) : undefined;
}

function readImporters() {
  const found = new Map();
  for (const name of readdirSync(SOURCES, { recursive: true }).filter(isRun)) {
    const file = path.join(SOURCES, name);
    for (const [, names = '', source] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
      const target = ONLY_TYPES.test(names) ? undefined : resolve(file, source);
      if (target) found.set(target, [...(found.get(target) ?? []), moduleOf(file)]);
    }
  }
  return found;
}

/** Each module that leads to this one, with the next step on the way. */
function waysTo(module) {
  importers ??= readImporters();
  const next = new Map();
  const open = [module];
  for (const one of open) {
    for (const importer of importers.get(one) ?? []) {
      if (next.has(importer)) continue;
      next.set(importer, one);
      open.push(importer);
    }
  }
  return next;
}

/** Of two modules that import each other one runs too early, and finds nothing in the other. */
export const importCircles = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const { filename } = context;
    if (!filename.startsWith(SOURCES + path.sep) || !isRun(filename)) return {};
    const module = moduleOf(filename);
    const next = waysTo(module);

    const check = (node) => {
      if (!node.source || node.importKind === 'type' || node.exportKind === 'type') return;
      if (
        node.specifiers?.length > 0 &&
        node.specifiers.every((one) => one.importKind === 'type')
      ) {
        return;
      }
      const target = resolve(filename, String(node.source.value));
      if (!next.has(target)) return;
      const way = [target];
      while (way.at(-1) !== module) way.push(next.get(way.at(-1)));
      const names = way.map((one) => path.relative(SOURCES, one)).join(' → ');
      context.report({ node, message: `This closes a circle: ${names}.` });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
