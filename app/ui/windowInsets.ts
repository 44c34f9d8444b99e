import { createContext, useContext } from 'react';

/**
 * What of the whole window lies under the phone's bars, and under the keyboard where the app gives way to it. Screens and the kit's
 * dialogs stand clear of both; only what opens a window of its own needs to know.
 */
export const WindowInsets = createContext({ top: 0, bottom: 0, keyboard: 0 });

export const useWindowInsets = () => useContext(WindowInsets);
