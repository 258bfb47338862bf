import config from '../../metro.config.js';

const { resolveRequest } = config.resolver;

/** The application's own build, with the scenes in place of its entry. */
config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(context, name === './src/app/entry.ts' ? './e2e/mount/entry.tsx' : name, platform);

export default config;
