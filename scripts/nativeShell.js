const {
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const chartPage = require('../app/ui/charts/chartPage');

/** Only a build that says so is one: without the setting, a release must not end up with a test build's freedoms. */
const isTestBuild = ['staging', 'releasestaging', 'debug'].includes((process.env.EXPO_PUBLIC_BUILD_TYPE ?? '').toLowerCase());

/** The native shells mount the root component under the name that the script registers. */
const rename = (config) => {
  config.modResults.contents = config.modResults.contents.replace(
    /(getMainComponentName\(\): String = |withModuleName: )"main"/,
    '$1"zavine"',
  );
  return config;
};

/** The app is drawn for light alone: in Android's dark mode an input would write white on white. iPhones know without this. */
const stayLight = (config) =>
  withMainApplication(config, (shell) => {
    const theme = 'androidx.appcompat.app.AppCompatDelegate';
    shell.modResults.contents = shell.modResults.contents.replace(
      'super.onCreate()\n',
      `$&    ${theme}.setDefaultNightMode(${theme}.MODE_NIGHT_NO)\n`,
    );
    return shell;
  });

/** The servers of test builds stand in the office and speak plain HTTP. */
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

/** Android opens the page of the charts by its file address. */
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

module.exports = (config) => stayLight(addChartPage(allowPlainHttp(withAppDelegate(withMainActivity(config, rename), rename))));
