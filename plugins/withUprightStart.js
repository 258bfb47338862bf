const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * However an Android phone is held, its window is upright when the application measures it. The players turn it later.
 */
module.exports = (config) =>
  withAndroidManifest(config, (native) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(native.modResults).$['android:screenOrientation'] = 'portrait';
    return native;
  });
