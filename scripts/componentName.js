const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const NAME = '"zavine"';

const rename = (config) => {
  config.modResults.contents = config.modResults.contents.replace(
    /(getMainComponentName\(\): String = |withModuleName: )"main"/,
    `$1${NAME}`,
  );
  return config;
};

/** The native shells mount the root component under the name that the script registers. */
module.exports = (config) => withAppDelegate(withMainActivity(config, rename), rename);
