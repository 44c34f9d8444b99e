import { createContext, useContext } from 'react';

/**
 * How much of the window the phone's bars and the keyboard cover. Screens and the kit's dialogs already keep clear of them; only what covers
 * the whole window needs these numbers.
 */
export const WindowInsets = createContext({
  top: 0,
  bottom: 0,
  keyboard: 0,
  /** What of it the app as a whole keeps clear of. */
  padding: { paddingTop: 0, paddingBottom: 0 },
});

export const useWindowInsets = () => useContext(WindowInsets);
