import { currentSettings as given } from '../native/currentSettings';
import { origin } from '../native/origin';

/** Base address of the platform's API for each build type. */
export const BaseUrlMap: Record<string, string> = {
  release: origin,
  prerelease: `${origin}/prerelease/v1/`,
  staging: `${origin}/staging/v1/`,
  releasestaging: `${origin}/staging/v1/`,
  debug: `${origin}/debug/v1/`,
};

/** The Socket.IO server of the live channels. It doesn't change with the API server chosen in the developer helper. */
export const CHANNEL_SERVER = given.CHANNEL_SERVER || origin;

/** The messaging application at the realtime service. */
export const LeanCloudMessage = {
  APP_ID: given.IM_APP_ID || 'zavine-messaging',
  APP_KEY: given.IM_APP_KEY || 'zavine-messaging-key',
  SERVER: given.IM_SERVER || `${origin}/messaging`,
  /** Only of a private installation. The hosted service is asked where its links go. */
  RTM_SERVER: given.IM_RTM_SERVER,
};

/** The page of the test server on which parents enter themselves. A code is appended. */
export const SELF_ENTRY_TEST_ADDRESS = given.SELF_ENTRY || `${origin}/family/entry`;

export const ERROR_REPORT_SERVER = given.REPORT_SERVER || `${origin}/error-reports`;

export const NATIVE_UPDATE_SERVER = given.APP_UPDATE_SERVER || origin;

/** The deployment key of the hot-update service for each platform and build type. Where none is given, there are no updates. */
export const deploymentKeys: Record<'ios' | 'android', Record<string, string | undefined>> = {
  ios: {
    debug: '',
    staging: given.IOS_STAGING_DEPLOYMENT || 'IosStaging000000000000000000000000001',
    release: given.IOS_RELEASE_DEPLOYMENT || 'IosRelease000000000000000000000000001',
    prerelease: given.IOS_PRERELEASE_DEPLOYMENT || 'IosPrerelease000000000000000000000001',
  },
  android: {
    debug: '',
    releasestaging: given.ANDROID_RELEASESTAGING_DEPLOYMENT || 'AndroidReleasestaging0000000000000001',
    release: given.ANDROID_RELEASE_DEPLOYMENT || 'AndroidRelease00000000000000000000001',
    prerelease: given.ANDROID_PRERELEASE_DEPLOYMENT || 'AndroidPrerelease00000000000000000001',
  },
};

/** The app's key at the map service, the same on both platforms: one for web services, because no other is taken there. */
const MAP_KEY = given.MAP_KEY || '0000000000000000000000000000003b';

/** For the location field of forms. */
export const FormMapKeys = { androidKey: MAP_KEY, iosKey: MAP_KEY };

/** For the punches of the attendance. */
export const AMapKeys = { ANDROID_KEY: MAP_KEY, IOS_KEY: MAP_KEY };

/** Object storage: a stored file's address is this base followed by its key. */
export const STORAGE_DOWNLOAD_BASE = `${given.DOWNLOAD_SERVER || `${origin}/files`}/`;

/** The picture of a form that has none of its own. */
export const DEFAULT_FORM_ICON = `${STORAGE_DOWNLOAD_BASE}icons/form.png`;

/** Sent with the requests for the workbench's pictures. */
export const ICON_AUTHORIZATION = given.ICON_AUTHORIZATION || 'functionpicture';

/** The host of private files. A page that shows such a file may not lead anywhere else. */
export const FILE_HOST = given.FILE_HOST || STORAGE_DOWNLOAD_BASE;

export const STORAGE_UPLOAD_REGIONS: Record<string, string> = {
  huabei: given.UPLOAD_HUABEI || `${origin}/storage/huabei`,
  huadong: given.UPLOAD_HUADONG || `${origin}/storage/huadong`,
  huanan: given.UPLOAD_HUANAN || `${origin}/storage/huanan`,
};

/** Online viewers of office documents; the document's address follows. */
export const OFFICE_VIEWERS = {
  microsoft: `${given.OFFICE_VIEWER || origin}/op/view.aspx?src=`,
  google: `${given.DOCUMENT_VIEWER || origin}/viewer?url=`,
};
