import { getInstallationTimeAsync, getInstallReferrerAsync, getLastUpdateTimeAsync } from 'expo-application';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { Platform } from 'react-native';

const { timeZone, locale } = Intl.DateTimeFormat().resolvedOptions();

const known = <T>(value: Promise<T>) => value.catch(() => '' as const);

/** Collects what an error report contains about the phone. Values that the system doesn't reveal stay empty. */
export async function readDeviceDetails() {
  const onAndroid = Platform.OS === 'android';
  const [firstInstallTime, lastUpdateTime, referrer, maxMemory, type] = await Promise.all([
    onAndroid ? known(getInstallationTimeAsync()) : '',
    onAndroid ? known(getLastUpdateTimeAsync()) : '',
    onAndroid ? known(getInstallReferrerAsync()) : '',
    onAndroid ? known(Device.getMaxMemoryAsync()) : '',
    known(Device.getDeviceTypeAsync()),
  ]);
  return {
    ...globalThis.DeviceInfo,
    apiLevel: onAndroid ? Device.platformApiLevel : '',
    deviceCountry: /-([A-Z]{2})\b/.exec(locale)?.[1] ?? '',
    deviceLocale: locale,
    firstInstallTime,
    freeDiskStorage: Paths.availableDiskSpace,
    referrer,
    instanceId: onAndroid ? globalThis.DeviceInfo.uniqueId : '',
    lastUpdateTime,
    maxMemory,
    phoneNumber: '',
    readableVersion: `${globalThis.DeviceInfo.version}.${globalThis.DeviceInfo.buildNumber}`,
    serialNumber: '',
    timezone: timeZone,
    storageSize: Paths.totalDiskSpace,
    totalMemory: Device.totalMemory,
    userAgent: '',
    is24Hour: Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hourCycle?.startsWith('h2') ?? true,
    isEmulator: !Device.isDevice,
    isTablet: type === Device.DeviceType.TABLET,
  };
}
