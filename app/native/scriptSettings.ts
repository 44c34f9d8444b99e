declare global {
  /** What the installed app was built as; the sandbox, which reads the settings as well, is none. */
  var installedApp: typeof scriptSettings | undefined;
}

/** What this script was made with; the values are fixed when the bundle is made. */
export const scriptSettings = {
  BUILD_TYPE: process.env.EXPO_PUBLIC_BUILD_TYPE || 'debug',
  BUILD_TIME: process.env.EXPO_PUBLIC_BUILD_TIME || '',
  SERVER: process.env.EXPO_PUBLIC_SERVER || '',
};
