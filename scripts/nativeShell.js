const {
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');
const { mkdirSync, writeFileSync } = require('node:fs');
const { join, resolve } = require('node:path');
const chartPage = require('../app/ui/charts/chartPage');

/** True only if the build type is set to a test type: a release built without the setting must not get a test build's permissions. */
const isTestBuild = ['staging', 'releasestaging', 'debug'].includes((process.env.EXPO_PUBLIC_BUILD_TYPE ?? '').toLowerCase());

/** Makes the native apps mount the root component under the name that the script registers. */
const rename = (config) => {
  config.modResults.contents = config.modResults.contents.replace(
    /(getMainComponentName\(\): String = |withModuleName: )"main"/,
    '$1"zavine"',
  );
  return config;
};

/** Turns off Android's dark mode for the app, where inputs would show white text on white. On iPhones it is off by default. */
const stayLight = (config) =>
  withMainApplication(config, (shell) => {
    const theme = 'androidx.appcompat.app.AppCompatDelegate';
    shell.modResults.contents = shell.modResults.contents.replace(
      'super.onCreate()\n',
      `$&    ${theme}.setDefaultNightMode(${theme}.MODE_NIGHT_NO)\n`,
    );
    return shell;
  });

/** Allows plain HTTP in test builds, whose servers stand in the office. */
const allowPlainHttp = (config) => {
  if (!isTestBuild) return config;
  const forAndroid = withAndroidManifest(config, (shell) => {
    shell.modResults.manifest.application[0].$['android:usesCleartextTraffic'] = 'true';
    return shell;
  });
  return withInfoPlist(forAndroid, (shell) => {
    shell.modResults.NSAppTransportSecurity = { NSAllowsArbitraryLoads: true };
    return shell;
  });
};

/** Copies the page of the charts into the Android app, which opens it by its file address. */
const addChartPage = (config) =>
  withDangerousMod(config, [
    'android',
    (shell) => {
      const assets = join(shell.modRequest.platformProjectRoot, 'app/src/main/assets');
      mkdirSync(assets, { recursive: true });
      writeFileSync(join(assets, 'charts.html'), chartPage);
      return shell;
    },
  ]);

const isRelease = /^(pre)?release$/i.test(process.env.EXPO_PUBLIC_BUILD_TYPE ?? '');

/**
 * Without its own settings a release would look for its servers on the phone itself. It would also get the certificate of this machine's
 * sandbox: phones take only the hot updates that are signed with the key of their build, so it would refuse every real one for good.
 */
const needReleaseSettings = (config) => {
  const check = (shell) => {
    if (!isRelease) return shell;
    if (!process.env.EXPO_PUBLIC_SERVER) throw new Error("EXPO_PUBLIC_SERVER must be the address of the platform's servers.");
    if (resolve(shell.updates?.codeSigningCertificate ?? '').startsWith(resolve('.keys')))
      throw new Error('UPDATE_CERTIFICATE must name the certificate of the key that signs the hot updates of releases.');
    return shell;
  };
  return withDangerousMod(withDangerousMod(config, ['android', check]), ['ios', check]);
};

module.exports = (config) =>
  needReleaseSettings(stayLight(addChartPage(allowPlainHttp(withAppDelegate(withMainActivity(config, rename), rename)))));
