module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  /** The icons stand in one file, and a screen draws few of them. */
  const lazyImports = (name) => name.startsWith('lucide-react-native/icons/');
  return {
    presets: [['babel-preset-expo', { reanimated: false, lazyImports }]],
    // A browser runs all code on one thread. Copies of it as text, for another, would be a good part of the first load.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isWeb, substituteWebPlatformChecks: isWeb }]],
  };
};
