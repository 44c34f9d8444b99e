const { existsSync } = require('node:fs');
const { updateKey } = require('./scripts/updateKey');

const PUSH_SERVICES = './google-services.json';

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
    updates: { ...config.updates, url: `${process.env.EXPO_PUBLIC_SERVER || 'http://localhost:4000'}/hot-updates` },
    android: { ...config.android, ...(existsSync(PUSH_SERVICES) && { googleServicesFile: PUSH_SERVICES }) },
  };
};
