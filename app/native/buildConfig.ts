import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import manifest from '../../app.json';

/** What the build was made as; the values are fixed when the bundle is made. */
export const buildConfig = {
  BUILD_TYPE: process.env.EXPO_PUBLIC_BUILD_TYPE || 'debug',
  BUILD_TIME: process.env.EXPO_PUBLIC_BUILD_TIME || '',
  VERSION_NAME: nativeApplicationVersion ?? process.env.EXPO_PUBLIC_VERSION_NAME ?? manifest.expo.version,
  BUILD_NUMBER: nativeBuildVersion ?? '1',
};
