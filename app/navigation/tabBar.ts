import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { RouteEntry, RouteKey, ScreenComponent, ScreenProps, TabEntry } from './routeTypes';

/**
 * Makes a route of the main stack that is itself a tab bar. All tabs get its parameters. A tab with a stack draws its own header; a tab
 * with a single screen uses the main stack's.
 */
export function tabBar(tabs: Partial<Record<RouteKey, TabEntry>>, look: BottomTabNavigationOptions = {}): RouteEntry {
  const entries = tabs as Record<string, TabEntry>;
  let component: ScreenComponent | undefined;
  return {
    tabs: entries,
    load: () => (component ??= (require('./InnerTabBar') as typeof import('./InnerTabBar')).createInnerTabBar(entries, look)),
    header: (props: ScreenProps) => {
      const { screen } = entries[getFocusedRouteNameFromRoute(props.route) ?? Object.keys(entries)[0]];
      if (!screen) return { headerShown: false };
      return (typeof screen.header === 'function' ? screen.header(props) : screen.header) ?? {};
    },
  };
}
