const { existsSync } = require('node:fs');
const { updateKey } = require('./scripts/updateKey');

const PUSH_SERVICES = './google-services.json';

/** Stores take an app only if its number is higher than the last one's: the minutes since 1970 always are. */
const buildNumber = () => Number(process.env.BUILD_NUMBER) || Math.floor(Date.now() / 60_000);

const PREFIX = 'EXPO_PUBLIC_';
const settings = Object.fromEntries(
  Object.entries(process.env).flatMap(([name, value]) => (name.startsWith(PREFIX) ? [[name.slice(PREFIX.length), value]] : [])),
);

/** What app.json cannot say: the parts that differ from build to build. */
module.exports = ({ config }) => {
  updateKey();
  return {
    ...config,
    // Stored in the installed app itself, so that a hot update cannot change which kind of build it is.
    extra: settings,
    updates: {
      ...config.updates,
      ...(process.env.UPDATE_CERTIFICATE && { codeSigningCertificate: process.env.UPDATE_CERTIFICATE }),
      url: settings.HOT_UPDATE_SERVER || `${settings.SERVER || 'http://localhost:4000'}/hot-updates`,
    },
    ios: { ...config.ios, buildNumber: String(buildNumber()) },
    android: {
      ...config.android,
      versionCode: buildNumber(),
      ...(existsSync(PUSH_SERVICES) && { googleServicesFile: PUSH_SERVICES }),
    },
  };
};
