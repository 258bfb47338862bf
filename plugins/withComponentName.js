const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { name } = require('../src/app/application.json');

/** For the native host of each phone: a line of its code, and what takes that line's place. */
const hosts = [
  [withMainActivity, 'getMainComponentName(): String = "main"', `getMainComponentName(): String = "${name}"`],
  [
    withAppDelegate,
    '  var reactNativeFactory: RCTReactNativeFactory?\n',
    `  var reactNativeFactory: RCTReactNativeFactory?\n  let reactNativeFactoryModuleName = "${name}"\n`,
  ],
];

/** The native hosts start the root component by the name under which `src/app/entry.ts` registers it. */
module.exports = (config) =>
  hosts.reduce(
    (result, [withHost, known, wanted]) =>
      withHost(result, (native) => {
        const { contents, path } = native.modResults;
        if (contents.includes(wanted)) return native;
        if (!contents.includes(known)) {
          throw new Error(`${path} starts the application in another way now: see plugins/withComponentName.js.`);
        }
        native.modResults.contents = contents.replace(known, wanted);
        return native;
      }),
    config,
  );
