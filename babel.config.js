module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const expo = (lazyImports) => ['babel-preset-expo', { reanimated: false, lazyImports }];
  return {
    /** Loads each icon when it is first drawn: one file names them all, and a screen draws few of them. */
    presets: [expo((name) => name.startsWith('lucide-react-native/icons/'))],
    // In a browser the animations' code runs on the page's own thread. The copies of it as text, which a phone needs
    // for a second thread, would be a good part of the first load.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isWeb, substituteWebPlatformChecks: isWeb }]],
    /** An import from a library's index file loads only what it names, not everything that the file lists. */
    overrides: [{ test: (file) => /node_modules\/.*\/index(\.web)?\.js$/.test(file), presets: [expo(() => true)] }],
  };
};
