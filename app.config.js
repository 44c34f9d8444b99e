/** Written into the installed app. What a build is stays so, whatever script a hot update brings later. */
module.exports = ({ config }) => ({
  ...config,
  extra: {
    BUILD_TYPE: process.env.EXPO_PUBLIC_BUILD_TYPE,
    BUILD_TIME: process.env.EXPO_PUBLIC_BUILD_TIME,
    SERVER: process.env.EXPO_PUBLIC_SERVER,
  },
});
