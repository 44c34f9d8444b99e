import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { initialRoutes, routesOfStack } from './routeTable';
import type { ScreenProps, StackName } from './routeTypes';
import { ScreenFrame } from './ScreenFrame';
import { defaultStackConfig, screenOptions } from './stackOptions';

/** One of the app's stacks, with the routes that the business areas give it. */
export function createAppStack(name: StackName, ownOptions: StackNavigationOptions = {}) {
  const Stack = createStackNavigator<Record<string, any>>();
  const screens = Object.entries(routesOfStack(name)).map(([route, entry]) => (
    <Stack.Screen
      key={route}
      name={route}
      getComponent={entry.load}
      options={(props) => screenOptions(entry, props as ScreenProps)}
      layout={({ children, navigation, route: record }) => (
        <ScreenFrame entry={entry} navigation={navigation as ScreenProps['navigation']} route={record}>
          {children}
        </ScreenFrame>
      )}
    />
  ));
  const screenDefaults = { ...defaultStackConfig, ...ownOptions };

  return function AppStack() {
    return (
      <Stack.Navigator initialRouteName={initialRoutes[name]} screenOptions={screenDefaults}>
        {screens}
      </Stack.Navigator>
    );
  };
}
