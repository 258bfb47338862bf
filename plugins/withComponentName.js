const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { name } = require('../src/app/application.json');

/** The native hosts start the root component by the name under which `src/app/entry.ts` registers it. */
module.exports = (config) =>
  withAppDelegate(
    withMainActivity(config, (native) => {
      native.modResults.contents = native.modResults.contents.replace(
        'getMainComponentName(): String = "main"',
        `getMainComponentName(): String = "${name}"`,
      );
      return native;
    }),
    (native) => {
      native.modResults.contents = native.modResults.contents.replace(
        'withModuleName: "main"',
        `withModuleName: "${name}"`,
      );
      return native;
    },
  );
