/** Leaves this camera out for iPhones: today's Xcode can't build it, and it crashes where an older one has built it. */
module.exports = {
  dependencies: { '@api.video/react-native-livestream': { platforms: { ios: null } } },
};
