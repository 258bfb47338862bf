/** This camera can't be built for an iPhone with today's Xcode, and crashes there where an older one has built it. */
module.exports = {
  dependencies: { '@api.video/react-native-livestream': { platforms: { ios: null } } },
};
