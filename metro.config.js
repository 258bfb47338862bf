const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { numberLateModules } = require('./scripts/lateModules');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');

/**
 * Gives each checkout and each set of settings a cache of its own. All checkouts on a machine would otherwise share
 * one, which keeps the paths of another folder and the settings of an earlier build.
 */
config.cacheVersion = JSON.stringify([__dirname, getConfig(__dirname).exp]);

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
 * The navigation's stack imports a module here that present versions of React Native no longer have, and can do
 * without. In a browser it would bring every component of React Native to the start.
 */
const isGone = (platform, from, name) =>
  platform === 'web' && name === '../InteractionManager' && from.includes('@react-navigation');

config.resolver.resolveRequest = (context, name, platform) =>
  isGone(platform, context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, playPhone(platform, context.originModulePath, name), platform);

module.exports = config;
