const { existsSync } = require('node:fs');
const { updateKey } = require('./scripts/updateKey');

const PUSH_SERVICES = './google-services.json';

/** Stores take an app only if its number is higher than the last one's: the minutes since 1970 always are. */
const buildNumber = () => Number(process.env.BUILD_NUMBER) || Math.floor(Date.now() / 60_000);

/** What app.json cannot say: the parts that differ from build to build. */
module.exports = ({ config }) => {
  updateKey();
  return {
    ...config,
    // Written into the installed app. What a build is stays so, whatever script a hot update brings later.
    extra: {
      BUILD_TYPE: process.env.EXPO_PUBLIC_BUILD_TYPE,
      BUILD_TIME: process.env.EXPO_PUBLIC_BUILD_TIME,
      SERVER: process.env.EXPO_PUBLIC_SERVER,
    },
    updates: {
      ...config.updates,
      ...(process.env.UPDATE_CERTIFICATE && { codeSigningCertificate: process.env.UPDATE_CERTIFICATE }),
      url: `${process.env.EXPO_PUBLIC_SERVER || 'http://localhost:4000'}/hot-updates`,
    },
    ios: { ...config.ios, buildNumber: String(buildNumber()) },
    android: {
      ...config.android,
      versionCode: buildNumber(),
      ...(existsSync(PUSH_SERVICES) && { googleServicesFile: PUSH_SERVICES }),
    },
  };
};
