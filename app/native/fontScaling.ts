import type { ComponentType } from 'react';
import { createElement } from 'react';

/**
 * No text follows the system's font size. Default properties no longer reach function components, so the two
 * components are replaced where everybody takes them from, the installed kits included.
 */
export function turnOffFontScaling(reactNative = require('react-native')) {
  for (const name of ['Text', 'TextInput'] as const) {
    const Original = reactNative[name] as ComponentType<{ allowFontScaling?: boolean }> & { State?: unknown };
    const Unscaled = (props: object) => createElement(Original, { allowFontScaling: false, ...props });
    Unscaled.displayName = name;
    // `TextInput.State` tells which input has the focus.
    Unscaled.State = Original.State;
    Object.defineProperty(reactNative, name, { configurable: true, get: () => Unscaled });
  }
}
