import { applicationId, applicationName } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { buildConfig } from './buildConfig';
import { readUniqueId } from './uniqueId';

export const PACKAGE_ID = 'com.vkmobileapp.zavine';

/** Facts about the phone that are known without waiting, collected once at start. */
export const DeviceInfo = {
  uniqueId: readUniqueId(),
  appName: applicationName ?? 'zavine',
  bundleId: applicationId ?? PACKAGE_ID,
  version: buildConfig.VERSION_NAME,
  buildNumber: buildConfig.BUILD_NUMBER,
  systemName: Device.osName ?? Platform.OS,
  systemVersion: Device.osVersion ?? '',
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  deviceId: (Device.modelId as string | null) ?? '',
  deviceName: Device.deviceName ?? '',
};

export type DeviceFacts = typeof DeviceInfo;
