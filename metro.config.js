const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { numberLateModules } = require('./scripts/lateModules');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');

/**
 * All checkouts on a machine share one cache. What it keeps of pages within the application names their folder, and what
 * it keeps of the settings is those of the build that came first.
 */
config.cacheVersion = JSON.stringify([__dirname, getConfig(__dirname).exp.extra]);

/**
 * A module runs when something of it is first used, so that the start costs what the first screen needs, however many
 * there are. Modules that must listen from the beginning are named by `src/app/listeners.ts`.
 */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

config.serializer.createModuleIdFactory = numberLateModules(config.serializer.createModuleIdFactory);

/**
 * The browser plays a phone: links reach the navigation as they do on one, and the page's address stays as it is. The
 * navigation library's own browser form would write every screen into the address and take over the browser's history.
 */
const playPhone = (platform, from, name) =>
  platform === 'web' && name === './useLinking' && from.includes('@react-navigation') ? './useLinking.native' : name;

/**
 * The stack asks there for something that present phones no longer have, and can do without. In a browser it would bring
 * every component of the toolkit to the start.
 */
const isGone = (platform, from, name) =>
  platform === 'web' && name === '../InteractionManager' && from.includes('@react-navigation');

config.resolver.resolveRequest = (context, name, platform) =>
  isGone(platform, context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, playPhone(platform, context.originModulePath, name), platform);

module.exports = config;
