import { getAndroidId } from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { keptId } from './keptId';

/** On iPhones the id is stored in the keychain, where it survives a reinstallation. */
export const readUniqueId = (): string => (Platform.OS === 'android' ? getAndroidId() : keptId(SecureStore));
