import { applicationId, applicationName } from 'expo-application';
import { brand, deviceName, manufacturer, modelId, modelName, osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import { buildConfig } from './buildConfig';
import { readUniqueId } from './uniqueId';

export const PACKAGE_ID = 'com.vkmobileapp.zavine';

/** Facts about the phone that can be read without waiting. Getters read them only when needed, to keep the start fast. */
export const DeviceInfo = {
  uniqueId: readUniqueId(),
  appName: applicationName ?? 'zavine',
  bundleId: applicationId ?? PACKAGE_ID,
  version: buildConfig.VERSION_NAME,
  buildNumber: buildConfig.BUILD_NUMBER,
  get systemName() {
    return osName ?? Platform.OS;
  },
  get systemVersion() {
    return osVersion ?? '';
  },
  get brand() {
    return brand ?? '';
  },
  get manufacturer() {
    return manufacturer ?? '';
  },
  get model() {
    return modelName ?? '';
  },
  get deviceId() {
    return (modelId as string | null) ?? '';
  },
  get deviceName() {
    return deviceName ?? '';
  },
};

export type DeviceFacts = typeof DeviceInfo;
