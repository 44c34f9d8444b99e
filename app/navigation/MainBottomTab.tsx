import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, type NavigationState } from '@react-navigation/native';
import { createAppStack } from './createAppStack';
import { initialRoutes } from './routeTable';
import { tabIcons } from './tabIcons';
import { TABS, type TabKey } from './tabs';
import { theme } from '../ui/theme';

const Tab = createBottomTabNavigator<Record<TabKey, object | undefined>>();

const isCurrent = ({ routes, index }: NavigationState, { key }: { key: string }) => routes[index].key === key;

/** The tab bar lays the picture of the current tab over that of the others, and hides one: only the other is drawn. */
const iconOf = (tab: TabKey, isFocused: boolean) => (props: { focused: boolean }) =>
  props.focused === isFocused ? tabIcons[tab](props) : null;

const screens = (Object.keys(TABS) as TabKey[]).map((tab) => {
  const first = initialRoutes[TABS[tab]];
  return (
    <Tab.Screen
      key={tab}
      name={tab}
      component={createAppStack(TABS[tab])}
      options={({ route, navigation }) => ({
        tabBarIcon: iconOf(tab, isCurrent(navigation.getState(), route)),
        // A screen opened on top of a tab's first one has the whole window.
        tabBarStyle: (getFocusedRouteNameFromRoute(route) ?? first) === first ? undefined : { display: 'none' },
      })}
    />
  );
});

export function MainBottomTab() {
  return (
    <Tab.Navigator
      initialRouteName="通讯录"
      // Going back closes screens. Tabs are left by hand: a tab bar that lies above a form leads back to the form.
      backBehavior="none"
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: theme.brand_primary,
        tabBarInactiveTintColor: 'gray',
        tabBarAllowFontScaling: false,
        tabBarLabelPosition: 'below-icon',
        tabBarIconStyle: { height: 25 },
        tabBarLabelStyle: { fontSize: 10, lineHeight: 14 },
      }}
    >
      {screens}
    </Tab.Navigator>
  );
}
