import { origin } from '../native/origin';

const socketOrigin = origin.replace(/^http/, 'ws');

/** Base address of the platform's API for each build type. */
export const BaseUrlMap: Record<string, string> = {
  release: origin,
  prerelease: `${origin}/prerelease/v1/`,
  staging: `${origin}/staging/v1/`,
  releasestaging: `${origin}/staging/v1/`,
  debug: `${origin}/debug/v1/`,
};

/** The Socket.IO server of the live channels. It doesn't change with the API server chosen in the developer helper. */
export const SocketUrlMap: Record<string, string> = {
  release: origin,
  prerelease: origin,
  staging: origin,
  releasestaging: origin,
  debug: origin,
};

/** The messaging application at the realtime service. */
export const LeanCloudMessage = {
  APP_ID: process.env.EXPO_PUBLIC_IM_APP_ID || 'zavine-messaging',
  APP_KEY: process.env.EXPO_PUBLIC_IM_APP_KEY || 'zavine-messaging-key',
  SERVER: process.env.EXPO_PUBLIC_IM_SERVER || `${origin}/messaging`,
  RTM_SERVER: process.env.EXPO_PUBLIC_IM_RTM_SERVER || `${socketOrigin}/messaging/rtm`,
};

/** The page of the test server on which parents enter themselves. A code is appended. */
export const SELF_ENTRY_TEST_ADDRESS = process.env.EXPO_PUBLIC_SELF_ENTRY || `${origin}/family/entry`;

export const ERROR_REPORT_SERVER = `${origin}/error-reports`;

export const NATIVE_UPDATE_SERVER = origin;

/** The deployment key of the hot-update service for each platform and build type. Where none is given, there are no updates. */
export const deploymentKeys: Record<'ios' | 'android', Record<string, string | undefined>> = {
  ios: {
    debug: '',
    staging: process.env.EXPO_PUBLIC_IOS_STAGING_DEPLOYMENT || 'IosStaging000000000000000000000000001',
    release: process.env.EXPO_PUBLIC_IOS_RELEASE_DEPLOYMENT || 'IosRelease000000000000000000000000001',
    prerelease: process.env.EXPO_PUBLIC_IOS_PRERELEASE_DEPLOYMENT || 'IosPrerelease000000000000000000000001',
  },
  android: {
    debug: '',
    releasestaging: process.env.EXPO_PUBLIC_ANDROID_RELEASESTAGING_DEPLOYMENT || 'AndroidReleasestaging0000000000000001',
    release: process.env.EXPO_PUBLIC_ANDROID_RELEASE_DEPLOYMENT || 'AndroidRelease00000000000000000000001',
    prerelease: process.env.EXPO_PUBLIC_ANDROID_PRERELEASE_DEPLOYMENT || 'AndroidPrerelease00000000000000000001',
  },
};

/** The app's keys for the map service, used by the location field of forms. */
export const FormMapKeys = {
  androidKey: process.env.EXPO_PUBLIC_ANDROID_MAP_KEY || '00000000000000000000000000a0d01d',
  iosKey: process.env.EXPO_PUBLIC_IOS_MAP_KEY || '000000000000000000000000000001e5',
};

/** The same keys for the punches of the attendance. */
export const AMapKeys = { ANDROID_KEY: FormMapKeys.androidKey, IOS_KEY: FormMapKeys.iosKey };

/** Object storage: a stored file's address is this base followed by its key. */
export const STORAGE_DOWNLOAD_BASE = `${origin}/files/`;

/** The picture of a form that has none of its own. */
export const DEFAULT_FORM_ICON = `${STORAGE_DOWNLOAD_BASE}icons/form.png`;

/** Sent with the requests for the workbench's pictures. */
export const ICON_AUTHORIZATION = process.env.EXPO_PUBLIC_ICON_AUTHORIZATION || 'functionpicture';

/** The host of private files. A page that shows such a file may not lead anywhere else. */
export const FILE_HOST = process.env.EXPO_PUBLIC_FILE_HOST || origin;

export const STORAGE_UPLOAD_REGIONS: Record<string, string> = {
  huabei: `${origin}/storage/huabei`,
  huadong: `${origin}/storage/huadong`,
  huanan: `${origin}/storage/huanan`,
};

/** Online viewers of office documents; the document's address follows. */
export const OFFICE_VIEWERS = {
  microsoft: `${process.env.EXPO_PUBLIC_OFFICE_VIEWER || origin}/op/view.aspx?src=`,
  google: `${process.env.EXPO_PUBLIC_DOCUMENT_VIEWER || origin}/viewer?url=`,
};
