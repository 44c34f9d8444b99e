import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { initialRoutes, routesOfStack } from './routeTable';
import type { Routes, ScreenProps, StackName } from './routeTypes';
import { frameOf } from './ScreenFrame';
import { defaultStackConfig, screenOptions } from './stackOptions';

export function createStack(routes: Routes, first: string, ownOptions: StackNavigationOptions = {}) {
  const Stack = createStackNavigator<Record<string, any>>();
  const screens = Object.entries(routes).map(([route, entry]) => (
    <Stack.Screen
      key={route}
      name={route}
      getComponent={entry.load}
      options={(props) => screenOptions(entry, props as ScreenProps)}
      layout={frameOf(entry)}
    />
  ));
  const screenDefaults = { ...defaultStackConfig, ...ownOptions };

  return function AppStack() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={screenDefaults}>
        {screens}
      </Stack.Navigator>
    );
  };
}

/** One of the app's stacks, with the routes that the business areas give it. */
export const createAppStack = (name: StackName, ownOptions?: StackNavigationOptions) =>
  createStack(routesOfStack(name), initialRoutes[name], ownOptions);
