const worklets = require('react-native-worklets/jest/resolver');

const kit = require('@react-native/jest-preset/jest/resolver');

/** The animations' own, which leaves native code out, before the kit's. */
module.exports = (request, options) =>
  worklets(request, {
    ...options,
    defaultResolver: (path, rest) =>
      kit(path, { ...rest, defaultResolver: options.defaultResolver }),
  });
