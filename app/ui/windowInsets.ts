import { createContext, useContext } from 'react';

/**
 * How much of the window the phone's bars and the keyboard cover. Screens and the kit's dialogs already keep clear of them; only what opens
 * its own window needs these numbers.
 */
export const WindowInsets = createContext({ top: 0, bottom: 0, keyboard: 0 });

export const useWindowInsets = () => useContext(WindowInsets);
