import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The native apps look for the root component under this name. */
export const mount = (Root: ComponentType) => void AppRegistry.registerComponent('zavine', () => Root);
