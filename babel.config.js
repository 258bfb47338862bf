/**
 * Lets the preset turn `import('x')` into a promise of the required module. Jest can't load it otherwise. On a phone each
 * `import()` of a debug build would be a bundle of its own, which brings nearly the whole application once more.
 */
const requireLate = { pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true) };

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  const expo = (lazyImports) => ['babel-preset-expo', { reanimated: false, lazyImports }];

  // In a browser the animations' code runs on the page's own thread. The copies of it as text, which a phone needs for a
  // second thread, would be a good part of the first load.
  const worklets = { omitNativeOnlyData: isWeb, substituteWebPlatformChecks: isWeb };
  // The plugin makes this longer with each file. Where Jest could see it, it would compile every file anew at each run.
  Object.defineProperty(worklets, 'importForwarding', { writable: true, enumerable: false });

  return {
    /** Loads each icon when it is first drawn: one file names them all, and a screen draws few of them. */
    presets: [expo((name) => name.startsWith('lucide-react-native/icons/'))],
    plugins: [['react-native-worklets/plugin', worklets], ...(isWeb && !isTest ? [] : [requireLate])],
    /** An import from a library's index file loads only what it names, not everything that the file lists. */
    overrides: [{ test: (file) => /node_modules[\\/].*[\\/]index(\.web)?\.js$/.test(file), presets: [expo(() => true)] }],
  };
};
