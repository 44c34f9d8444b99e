import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import manifest from '../../app.json';
import { installedApp } from './installedApp';

/** The build type, build time and version of the installed app. */
export const buildConfig = {
  BUILD_TYPE: installedApp.BUILD_TYPE,
  BUILD_TIME: installedApp.BUILD_TIME,
  VERSION_NAME: nativeApplicationVersion ?? process.env.EXPO_PUBLIC_VERSION_NAME ?? manifest.expo.version,
  BUILD_NUMBER: nativeBuildVersion ?? '1',
};
