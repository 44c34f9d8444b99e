import { StackActions } from '@react-navigation/native';
import type { RouteKey } from '../../../navigation/routeTypes';
import type { ScreenProperties } from '../../../navigation/BaseScreen';

/** The next step takes the place of this screen, also when others lie above it. */
export const replaceScreen = ({ navigation, route }: ScreenProperties<any>, name: RouteKey, params: object) =>
  navigation.dispatch({ ...StackActions.replace(name, params), source: route.key, target: navigation.getState().key });
