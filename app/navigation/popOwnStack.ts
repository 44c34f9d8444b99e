import { StackActions } from '@react-navigation/native';
import type { ScreenProperties } from './BaseScreen';

/**
 * Back to the first screen of the stack that this one lies in. `popToTop` would go on with the stacks around it when there is
 * nothing to close, and one of them may hold a half-filled form.
 */
export const popOwnStack = (navigation: ScreenProperties<object>['navigation']) =>
  navigation.dispatch({ ...StackActions.popToTop(), target: navigation.getState().key });
