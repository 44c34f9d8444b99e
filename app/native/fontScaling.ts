import type { ComponentType } from 'react';
import { createElement } from 'react';

/**
 * Keeps all texts independent of the system's font size. Function components ignore default properties, so the two text components are
 * replaced in React Native itself, which also covers the installed kits.
 */
export function turnOffFontScaling(reactNative = require('react-native')) {
  for (const name of ['Text', 'TextInput'] as const) {
    const Original = reactNative[name] as ComponentType<{ allowFontScaling?: boolean }> & { State?: unknown };
    const Unscaled = (props: object) => createElement(Original, { allowFontScaling: false, ...props });
    Unscaled.displayName = name;
    // `TextInput.State` knows which input has the focus.
    Unscaled.State = Original.State;
    Object.defineProperty(reactNative, name, { configurable: true, get: () => Unscaled });
  }
}
