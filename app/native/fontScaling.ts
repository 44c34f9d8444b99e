import type { ComponentType } from 'react';
import { createElement } from 'react';

/**
 * No text follows the system's font size. Default properties no longer reach function components, so the two
 * components are replaced where everybody takes them from, the installed kits included.
 */
export function turnOffFontScaling() {
  const reactNative = require('react-native');
  for (const name of ['Text', 'TextInput'] as const) {
    const Original = reactNative[name] as ComponentType<{ allowFontScaling?: boolean }>;
    const Unscaled = (props: object) => createElement(Original, { allowFontScaling: false, ...props });
    Unscaled.displayName = name;
    Object.assign(Unscaled, Original);
    Object.defineProperty(reactNative, name, { configurable: true, get: () => Unscaled });
  }
}
