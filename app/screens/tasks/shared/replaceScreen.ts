import { StackActions } from '@react-navigation/native';
import type { ScreenProperties } from '../../../navigation/BaseScreen';
import type { RouteKey } from '../../../navigation/routeTypes';

/** The next step takes the place of this screen, also when others lie above it. */
export const replaceScreen = ({ navigation, route }: ScreenProperties<any>, name: RouteKey, params: object) =>
  navigation.dispatch({ ...StackActions.replace(name, params), source: route.key, target: navigation.getState().key });
