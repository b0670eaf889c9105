// The session recording's native part stops a build that lacks its settings, so it stays out of such a build.
const left = process.env.FULLSTORY_ORG
  ? {}
  : { '@fullstory/react-native': { platforms: { android: null, ios: null } } };

module.exports = { dependencies: left };
