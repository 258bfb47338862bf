import boundaries from 'eslint-plugin-boundaries';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** The layers of `src`, highest first. A file may import what stands below it; types may come from anywhere. */
const layers = [
  ['app', 'src/app'],
  ['surfaces', 'src/surfaces'],
  ['stacks', 'src/navigation/stacks'],
  ['feature', 'src/features/*'],
  ['components', 'src/components'],
  ['design', 'src/design'],
  ['hooks', 'src/hooks'],
  ['api', 'src/api'],
  ['i18n', 'src/i18n'],
  ['navigation', 'src/navigation'],
  ['stores', 'src/stores'],
  ['native', 'src/native'],
  ['platform', 'src/platform'],
];
const names = layers.map(([name]) => name);
const above = (name) => names.slice(0, names.indexOf(name));

/** Where the wanted thing belongs when a file of the layer reaches up for it. */
const hints = {
  surfaces: 'these files only list by its name what stands elsewhere',
  stacks: 'what only the start-up needs belongs in src/app',
  feature: 'hand it in from src/app or src/navigation/stacks',
  components: 'what two features share belongs here in src/components, in src/hooks or in src/stores; the rest stays in the feature and is handed in',
  design: 'a component that knows server records belongs in src/components',
  hooks: 'a hook stands in the layer of what it calls',
  api: 'announce an event in src/stores and let the higher layer listen',
  i18n: 'texts know no screens: pass what they need as an argument',
  navigation: 'only route names, buses, stores and hooks stand here; screens are joined in src/navigation/stacks',
  stores: 'a store that needs the server belongs in src/api or in its feature',
  native: 'native bridges report by events; listen to them in the higher layer',
  platform: 'src/platform knows nothing of the application',
};

/** The features, highest first. Each may import what stands below it; types may come from anywhere. */
const features = [
  'debug',
  'browse',
  'account',
  'channel',
  'live',
  'vod',
  'broadcast',
  'comments',
  'player',
  'billing',
  'chat',
  'auth',
];

const policies = [
  ...names.slice(1).map((name) => ({
    from: { element: { type: name } },
    disallow: { to: { element: { types: above(name) } } },
    message: `src/${name === 'stacks' ? 'navigation/stacks' : name} imports from lower layers only: ${hints[name]}`,
  })),
  {
    from: { element: { type: 'feature' } },
    disallow: { to: { element: { type: 'feature' }, file: { categories: 'inner' } } },
    message: "take it from a file at the top of the other feature's folder; its inner folders are its own",
  },
  ...features.map((feature, index) => ({
    from: { element: { captured: { feature } } },
    disallow: { to: { element: { captured: { feature: features.slice(0, index) } } } },
    message: `src/features/${feature} imports from lower features only: let the higher one hand it in; what both need belongs in a lower one or in src/components`,
  })),
  {
    from: { element: { captured: { feature: `!(${features.join('|')})` } } },
    disallow: { to: { element: { type: '*' } } },
    message: 'give this feature its place in the order of features in eslint.config.mjs',
  },
  { allow: { dependency: { kind: 'type' } } },
];

/**
 * The rooms of the local service, highest first; `server.ts` and below it `api.ts` stand above them all. Each may import
 * what stands below it, types included: what answers knows the world, and the world knows nobody who asks. `hint` says
 * where the wanted thing belongs when a file reaches up.
 */
const serviceRooms = [
  { type: 'routes', hint: 'what all endpoints share belongs in service/http; what surrounds them, in service/api.ts' },
  { type: 'control', hint: 'what both the controls and an endpoint do belongs in service/world or service/relay' },
  { type: 'phone', hint: 'hand it in from service/server.ts' },
  { type: 'pages', hint: 'hand it in from service/server.ts' },
  { type: 'website', hint: 'hand it in from service/server.ts' },
  { type: 'ingest', hint: 'hand it in from service/server.ts' },
  { type: 'records', hint: 'a rule belongs in service/world; a record only shows what is there' },
  { type: 'media', hint: 'name it in MediaOptions and hand it in' },
  { type: 'relay', hint: 'whoever changes the world tells the relay, from service/routes or service/control' },
  { type: 'push', hint: 'whoever has news sends it, from service/routes or service/control' },
  { type: 'http', hint: 'what only some endpoints need belongs with them, in service/routes' },
  { type: 'world', hint: 'throw a Refusal, and let what turns the world into answers stand with whom it serves' },
  { type: 'texts', hint: 'texts know nobody: pass what they need as an argument' },
];

const servicePolicies = [
  ...serviceRooms.map(({ type, hint }, index) => ({
    from: { element: { type } },
    disallow: { to: { element: { types: ['top', ...serviceRooms.slice(0, index).map((room) => room.type)] } } },
    message: `service/${type} imports from lower rooms only: ${hint}`,
  })),
  {
    from: { file: { categories: 'api' } },
    disallow: { to: { element: { type: 'top' } } },
    message: 'service/api.ts imports from the rooms only: hand it in from service/server.ts',
  },
];

/** What React Native tells of the phone, and the folder of `src/platform` that tells it in a browser too. */
const phoneModules = {
  Platform: 'system',
  Dimensions: 'window',
  useWindowDimensions: 'window',
  AppState: 'appState',
  BackHandler: 'backKey',
  Keyboard: 'keyboard',
  Linking: 'linking',
};

const noWindow = {
  name: 'window',
  message: 'A phone has no page: take it from src/platform, or add it there with a side for each',
};
const noFetch = {
  name: 'fetch',
  message: 'The server is asked through src/api/http; what players and phones load belongs in src/platform',
};

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.expo', '.cache', 'test-results'] },
  ...tseslint.configs.recommended,
  { files: ['*.js', 'plugins/*.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks },
    rules: { 'react-hooks/rules-of-hooks': 'error', 'react-hooks/exhaustive-deps': 'error' },
  },
  {
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'separate-type-imports', disallowTypeAnnotations: false }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
    },
  },
  {
    files: ['src/**/*.tsx'],
    ignores: ['src/design/gallery/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: "JSXAttribute[name.name='aria-label'] > Literal[value!='KIVO']",
          message: 'This would be said in English everywhere: give the control a `spokenName`, or a text of `t`.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/{platform,native}/**', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-globals': ['error', noWindow, noFetch],
      'no-restricted-imports': [
        'error',
        ...Object.entries(phoneModules).map(([name, folder]) => ({
          name: 'react-native',
          importNames: [name],
          message: `Take it from src/platform/${folder}`,
        })),
      ],
    },
  },
  { files: ['src/api/http/*.ts'], rules: { 'no-restricted-globals': ['error', noWindow] } },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { boundaries },
    settings: {
      'import/resolver': { typescript: { project: './tsconfig.json' } },
      'boundaries/include': ['src/**/*'],
      'boundaries/elements': layers.map(([type, pattern]) => ({
        type,
        pattern,
        ...(type === 'feature' && { capture: ['feature'] }),
      })),
      'boundaries/files': [
        { pattern: 'src/features/*/*/**', category: 'inner' },
        { pattern: '**/*.test.{ts,tsx}', category: 'test' },
      ],
    },
    rules: {
      'boundaries/dependencies': [
        'error',
        {
          default: 'allow',
          policies,
        },
      ],
    },
  },
  {
    files: ['service/**/*.{ts,tsx}'],
    ignores: ['**/*.test.ts'],
    plugins: { boundaries },
    settings: {
      'import/resolver': { typescript: { project: './tsconfig.json' } },
      'boundaries/include': ['service/**/*'],
      'boundaries/elements': [
        ...serviceRooms.map(({ type }) => ({ type, pattern: `service/${type}` })),
        { type: 'top', pattern: 'service' },
      ],
      'boundaries/files': [{ pattern: 'service/api.ts', category: 'api' }],
    },
    rules: {
      'boundaries/dependencies': ['error', { default: 'allow', checkInternals: true, policies: servicePolicies }],
    },
  },
);
