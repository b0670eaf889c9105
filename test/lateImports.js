// The test runner has no `import()`: with this mark, Babel makes it a `require` that answers a promise. Animations
// stay as they are: their player needs a real browser.
module.exports = () => ({
  pre(file) {
    if (file.opts.filename?.includes('/src/platform/Animation')) return;
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});
