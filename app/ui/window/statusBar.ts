import { observable } from 'mobx';
import { theme } from '../theme';

/** On Android the app is drawn below the status bar. The root view colours that strip, or leaves it to the screen. */
export const statusBar = observable({ backgroundColor: theme.fill_base as string, translucent: false });
