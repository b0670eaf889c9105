// The test runner has no `import()`: with this mark, Babel makes it a `require` that answers a promise.
module.exports = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});
