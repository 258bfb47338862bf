module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const expo = (lazyImports) => ['babel-preset-expo', { reanimated: false, lazyImports }];
  return {
    /** The icons stand in one file, and a screen draws few of them. */
    presets: [expo((name) => name.startsWith('lucide-react-native/icons/'))],
    // A browser runs all code on one thread. Copies of it as text, for another, would be a good part of the first load.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isWeb, substituteWebPlatformChecks: isWeb }]],
    /** Whoever takes one thing from a library's list shall not load all that it names. */
    overrides: [{ test: (file) => /node_modules\/.*\/index(\.web)?\.js$/.test(file), presets: [expo(() => true)] }],
  };
};
