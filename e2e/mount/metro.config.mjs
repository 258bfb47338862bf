import config from '../../metro.config.js';

/** The application's own build, with the scenes in place of its entry. */
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === './src/app/entry.ts' ? './e2e/mount/entry.tsx' : name, platform);

export default config;
