module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { reanimated: false }]],
    // A browser runs all code on one thread. Copies of it as text, for another, would be a good part of the first load.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isWeb, substituteWebPlatformChecks: isWeb }]],
  };
};
