import { observable } from 'mobx';
import { theme } from './theme';

/** Android lets the app draw under its status bar: the root paints that strip, or leaves it to the screen. */
export const statusBar = observable({ backgroundColor: theme.fill_base as string, translucent: false });
