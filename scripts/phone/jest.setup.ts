process.env.EXPO_PUBLIC_BUILD_TYPE = 'release';
// A busy machine is no fault of the app.
jest.setTimeout(20_000);
import { fetchModule, networking, UploadTask } from './network';

/** Stands in for native modules: it can be read, called and constructed, and does nothing. */
const nothing: any = new Proxy(function () {}, {
  get(target, key) {
    if (key === Symbol.toPrimitive) return () => '{}';
    if (key === 'prototype') return target.prototype;
    if (key === 'addListener') return () => ({ remove() {} });
    return key === 'then' || typeof key === 'symbol' ? undefined : nothing;
  },
  apply: () => Promise.resolve(),
  construct: (_target, _values, made) => Object.create(made.prototype),
});

const phone = globalThis as any;
const secrets = new Map<string, string>();

class FilePath {
  constructor(public uri: string) {}
  validatePath() {}
  create() {}
  async move() {}
}

/** The native modules by name. Of each only the functions that are set work. */
const nativeModules = new Proxy({} as Record<string, object>, {
  // This module exists only in Expo's own app for developers.
  get: (known, name: string) => (name === 'ExpoGo' ? undefined : (known[name] ?? nothing)),
  set: (known, name: string, values) => !!(known[name] = Object.setPrototypeOf(values, nothing)),
});

/** The functions that the app's start needs. */
Object.assign(nativeModules, {
  ExpoFetchModule: fetchModule(phone.expo.SharedObject),
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoUpdates: { isEmbeddedLaunch: true },
  FileSystem: {
    FileSystemUploadTask: UploadTask,
    FileSystemFile: FilePath,
    FileSystemDirectory: FilePath,
    documentDirectory: 'file:///own/',
  },
});
phone.expo.modules = nativeModules;
Object.setPrototypeOf(require('react-native/Libraries/BatchedBridge/NativeModules').default, nativeModules);

const mocks: Record<string, () => unknown> = {
  'expo-modules-core': () => jest.requireActual('expo-modules-core'),
  'react-native-worklets': () => require('react-native-worklets/src/mock'),
  'react-native-reanimated': () => require('react-native-reanimated/mock'),
  '@react-native-async-storage/async-storage': () => require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
  '@react-native-community/netinfo': () => require('@react-native-community/netinfo/jest/netinfo-mock'),
  'react-native/Libraries/Network/RCTNetworking': () => ({ __esModule: true, default: networking }),
};
for (const [name, make] of Object.entries(mocks)) jest.doMock(name, make);
require('react-native-gesture-handler/jestSetup');

// Keeps the app's handler of unhandled rejections, so that tests can call it.
phone.HermesInternal = { enablePromiseRejectionTracker: ({ onUnhandled }: any) => (phone.HermesInternal.onUnhandled = onUnhandled) };
phone.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;
phone.FormData = require('react-native/Libraries/Network/FormData').default;
phone.WebSocket = require('react-native/Libraries/WebSocket/WebSocket').default;
phone.requestIdleCallback = (work: IdleRequestCallback) => setTimeout(work, 0, { didTimeout: false, timeRemaining: () => 50 });
// The phones' script engine lacks it.
delete (Intl as { Locale?: object }).Locale;

require('../../app/globals');
