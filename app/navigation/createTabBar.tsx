import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, type NavigationState, type Route } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import type { ScreenProps } from './routeTypes';

export interface BarTab {
  name: string;
  label: string;
  /** The first screen of a tab that holds a stack. */
  first?: string;
  picture: (props: { focused: boolean }) => ReactNode;
  getComponent: () => ComponentType<any>;
  layout?: (props: any) => React.JSX.Element;
}

const isCurrent = ({ routes, index }: NavigationState, { key }: { key: string }) => routes[index].key === key;

/** The tab bar lays the picture of the current tab over that of the others, and hides one: only the other is drawn. */
const iconOf = (tab: BarTab, isFocused: boolean) => (props: { focused: boolean }) =>
  props.focused === isFocused ? tab.picture(props) : null;

/** A screen opened on top of a tab's first one has the whole window, unless the tab's parameter says otherwise. */
function isBarVisible(route: Partial<Route<string>>, first?: string) {
  const { tabBarVisible } = (route.params ?? {}) as { tabBarVisible?: boolean | '' };
  return typeof tabBarVisible === 'boolean' ? tabBarVisible : (getFocusedRouteNameFromRoute(route) ?? first) === first;
}

const commonLook: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarAllowFontScaling: false,
  tabBarLabelPosition: 'below-icon',
  tabBarIconStyle: { height: 25 },
  tabBarLabelStyle: { fontSize: 10, lineHeight: 14 },
};

export function createTabBar(tabs: BarTab[], look: BottomTabNavigationOptions, initialRouteName = tabs[0].name) {
  const Tab = createBottomTabNavigator<Record<string, any>>();
  const screenOptions = { ...commonLook, ...look };

  return function TabBar({ route: { params } }: Pick<ScreenProps, 'route'>) {
    return (
      // Going back closes screens. Tabs are left by hand: a tab bar that lies above a form leads back to the form.
      <Tab.Navigator initialRouteName={initialRouteName} backBehavior="none" screenOptions={screenOptions}>
        {tabs.map((tab) => (
          <Tab.Screen
            key={tab.name}
            name={tab.name}
            getComponent={tab.getComponent}
            layout={tab.layout}
            initialParams={params}
            options={({ route, navigation }) => ({
              tabBarLabel: tab.label,
              tabBarIcon: iconOf(tab, isCurrent(navigation.getState(), route)),
              tabBarStyle: isBarVisible(route, tab.first) ? undefined : { display: 'none' },
            })}
          />
        ))}
      </Tab.Navigator>
    );
  };
}
