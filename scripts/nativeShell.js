const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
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

/** Android would replace the window at each of these changes, and an open form with it. The template names the other changes. */
const keepWindow = (config) =>
  withAndroidManifest(config, (shell) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(shell.modResults);
    $['android:configChanges'] += '|fontScale|density|locale|layoutDirection|fontWeightAdjustment';
    return shell;
  });

/** React Native tells the script when Android's keyboard comes and goes. From Android 11 on it does not tell when the keyboard grows. */
const FOLLOW_KEYBOARD = `
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) {
      val view = window.decorView
      val keyboard = android.view.WindowInsets.Type.ime()
      var lastHeight = 0
      view.viewTreeObserver.addOnGlobalLayoutListener {
        val insets = view.rootWindowInsets
        val height = if (insets != null && insets.isVisible(keyboard)) insets.getInsets(keyboard).bottom else 0
        if (lastHeight > 0 && height > 0 && height != lastHeight) {
          val density = resources.displayMetrics.density.toDouble()
          val place = com.facebook.react.bridge.Arguments.createMap()
          place.putDouble("screenX", 0.0)
          place.putDouble("screenY", (view.height - height) / density)
          place.putDouble("width", view.width / density)
          place.putDouble("height", height / density)
          val event = com.facebook.react.bridge.Arguments.createMap()
          event.putMap("endCoordinates", place)
          event.putString("easing", "keyboard")
          event.putDouble("duration", 0.0)
          reactHost?.currentReactContext?.emitDeviceEvent("keyboardDidShow", event)
        }
        lastHeight = height
      }
    }
`;

const followKeyboard = (config) =>
  withMainActivity(config, (shell) => {
    shell.modResults.contents = shell.modResults.contents.replace('super.onCreate(null)\n', `$&${FOLLOW_KEYBOARD}`);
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

/** Anybody can sign with the key of the template, and so replace an installed app with their own. */
const sign = (config) =>
  withAppBuildGradle(config, (shell) => {
    const { ANDROID_KEYSTORE } = process.env;
    if (isRelease && !ANDROID_KEYSTORE) throw new Error('ANDROID_KEYSTORE must name the file with the key that signs releases.');
    if (!ANDROID_KEYSTORE) return shell;
    const key = `signingConfigs {
        release {
            storeFile file(${JSON.stringify(resolve(ANDROID_KEYSTORE))})
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
        }`;
    const release = /(buildTypes \{[\s\S]*\n {8}release \{[\s\S]*?signingConfig signingConfigs\.)debug/;
    if (!release.test(shell.modResults.contents)) throw new Error('The template no longer says how releases are signed.');
    shell.modResults.contents = shell.modResults.contents.replace(release, '$1release').replace('signingConfigs {', () => key);
    return shell;
  });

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

module.exports = (config) => {
  const named = withAppDelegate(withMainActivity(config, rename), rename);
  return [followKeyboard, keepWindow, allowPlainHttp, addChartPage, stayLight, sign, needReleaseSettings].reduce(
    (shell, change) => change(shell),
    named,
  );
};
