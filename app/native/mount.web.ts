import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

export function mount(Root: ComponentType) {
  AppRegistry.registerComponent('zavine', () => Root);
  AppRegistry.runApplication('zavine', { rootTag: document.getElementById('root') });
}
