/** Lets the preset turn `import('x')` into a promise of the required module, since Jest can't load it otherwise. */
const requireLate = { pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true) };

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.caller((caller) => caller?.bundler === 'jest');
  const expo = (lazyImports) => ['babel-preset-expo', { reanimated: false, lazyImports }];

  // A browser runs all code on one thread. Copies of it as text, for another, would be a good part of the first load.
  const worklets = { omitNativeOnlyData: isWeb, substituteWebPlatformChecks: isWeb };
  // The plugin makes this longer with each file. Where Jest could see it, it would compile every file anew at each run.
  Object.defineProperty(worklets, 'importForwarding', { writable: true, enumerable: false });

  return {
    /** The icons stand in one file, and a screen draws few of them. */
    presets: [expo((name) => name.startsWith('lucide-react-native/icons/'))],
    plugins: [['react-native-worklets/plugin', worklets], ...(isTest ? [requireLate] : [])],
    /** Whoever takes one thing from a library's list shall not load all that it names. */
    overrides: [{ test: (file) => /node_modules\/.*\/index(\.web)?\.js$/.test(file), presets: [expo(() => true)] }],
  };
};
