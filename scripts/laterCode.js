const fs = require('fs');
const path = require('path');

/** How a screen or a part says where its code lies: `lazyScreen(() => import('./X/XScreen'), 'XScreen')`. */
const LAZY = /\(\) => import\('(.+?)'\),\s*'(\w+)'/g;

/** What people see first. */
const START = ['OnboardingScreen', 'SplitScreen'];

/**
 * The bundler puts whatever two lazy files share into what the browser loads before the first page. So there
 * all that may come later is one file. This writes the module for it, which runs each part when it is first
 * asked for, and returns the resolver that hands it out in place of the parts.
 */
function withLaterCode(projectRoot) {
  const sources = path.join(projectRoot, 'src');
  const later = path.join(projectRoot, 'build/later.js');
  const parts = new Map();
  for (const name of fs.readdirSync(sources, { recursive: true })) {
    if (!/(?<!\.test)\.tsx?$/.test(name)) continue;
    const file = path.join(sources, name);
    for (const [, from, part] of fs.readFileSync(file, 'utf8').matchAll(LAZY)) {
      if (parts.has(part)) throw new Error(`Two lazy parts are called ${part}.`);
      const folder = from.startsWith('#/') ? sources : path.dirname(file);
      if (!START.includes(part)) parts.set(part, path.resolve(folder, from.replace('#/', '')));
    }
  }
  const getters = Array.from(
    parts,
    ([part, from]) => `  get ${part}() { return require(${JSON.stringify(from)}).${part}; },\n`,
  );
  fs.mkdirSync(path.dirname(later), { recursive: true });
  fs.writeFileSync(later, `module.exports = {\n  __esModule: true,\n${getters.join('')}};\n`);

  const files = new Set(parts.values());
  return (context, moduleName, platform) => {
    const found = context.resolveRequest(context, moduleName, platform);
    const isLazy = context.dependency?.data.asyncType === 'async';
    return platform === 'web' && !context.dev && isLazy && files.has(withoutEnding(found.filePath))
      ? { ...found, filePath: later }
      : found;
  };
}

const withoutEnding = (file = '') => file.replace(/\.tsx?$/, '');

module.exports = { withLaterCode };
