// The test runner has no `import()`: with this mark, Babel makes it a `require` that answers a promise. The
// doors of the platform stay as they are; what they load needs a real browser.
module.exports = () => ({
  pre(file) {
    if (file.opts.filename?.includes('/src/platform/')) return;
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});
