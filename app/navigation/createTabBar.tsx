import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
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

/** The tab bar draws the pictures of both states on top of each other and hides one, so only the visible one gets a picture. */
const iconOf = (tab: BarTab, isFocused: boolean) => (props: { focused: boolean }) =>
  props.focused === isFocused ? tab.picture(props) : null;

/** The tab bar is hidden above a tab's second screen, unless the tab's parameter says otherwise. */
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
      // The back key closes screens but does not switch tabs: below tabs that were opened above a form it leads back to the form.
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
