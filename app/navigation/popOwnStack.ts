import { StackActions } from '@react-navigation/native';
import type { ScreenProperties } from './BaseScreen';

/**
 * Closes all but the first screen of the stack that this one is in. `popToTop` would close screens of the outer stacks when there is
 * nothing to close here, and one of them may hold a half-filled form.
 */
export const popOwnStack = (navigation: ScreenProperties<object>['navigation']) =>
  navigation.dispatch({ ...StackActions.popToTop(), target: navigation.getState().key });
