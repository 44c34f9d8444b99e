declare global {
  /** The settings of the installed app. Undefined in the sandbox, which reads the settings too. */
  var installedApp: typeof scriptSettings | undefined;
}

/** The settings of this script. Their values are fixed when the bundle is built. */
export const scriptSettings = {
  BUILD_TYPE: process.env.EXPO_PUBLIC_BUILD_TYPE || 'debug',
  BUILD_TIME: process.env.EXPO_PUBLIC_BUILD_TIME || '',
  SERVER: process.env.EXPO_PUBLIC_SERVER || '',
};
