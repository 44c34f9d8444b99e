import { buildConfig } from '../../native/buildConfig';
import { readDeviceDetails } from '../../native/deviceDetails';

export async function collectPhone() {
  const deviceInfo = await readDeviceDetails();
  return {
    platform: 'App',
    crashAt: new Date().toISOString(),
    device: DeviceInfo.systemName,
    deviceInfo,
    appName: DeviceInfo.appName,
    appVersion: DeviceInfo.version,
    appId: DeviceInfo.bundleId,
    routeInfo: {},
    screenName: 'index or App',
    env: buildConfig.BUILD_TYPE,
  };
}

function stored(key: string) {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** Serves the platform's desktop clients, which report to the same server. */
export async function collectBrowser() {
  const { userAgent } = navigator;
  const [appName, appVersion] = (userAgent.split(' ')[9] ?? '').split('/');
  const facts: Record<string, unknown> = {};
  for (const key in navigator) {
    const value = (navigator as unknown as Record<string, unknown>)[key];
    if (typeof value !== 'function') facts[key] = value;
  }
  return {
    platform: 'PC',
    deviceInfo: JSON.parse(JSON.stringify(facts)),
    crashAt: new Date().toISOString(),
    routeInfo: stored('routeInfo'),
    user: stored('data'),
    appName,
    appVersion,
    appId: 'com.velku.brontal',
    screenName: location.href,
    device: userAgent.includes('Windows') ? 'windows' : 'mac',
  };
}
