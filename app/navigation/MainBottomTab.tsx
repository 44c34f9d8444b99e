import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { createAppStack } from './createAppStack';
import { initialRoutes } from './routeTable';
import { tabIcons } from './tabIcons';
import { TABS, type TabKey } from './tabs';
import { theme } from '../ui/theme';

const Tab = createBottomTabNavigator<Record<TabKey, object | undefined>>();

const screens = (Object.keys(TABS) as TabKey[]).map((tab) => {
  const first = initialRoutes[TABS[tab]];
  return (
    <Tab.Screen
      key={tab}
      name={tab}
      component={createAppStack(TABS[tab])}
      options={({ route }) => ({
        tabBarIcon: tabIcons[tab],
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
