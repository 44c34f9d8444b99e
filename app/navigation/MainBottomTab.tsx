import { theme } from '../ui/theme';
import { createAppStack } from './createAppStack';
import { createTabBar } from './createTabBar';
import { initialRoutes } from './routeTable';
import { tabIcons } from './tabIcons';
import { type TabKey, TABS } from './tabs';

const tabs = (Object.keys(TABS) as TabKey[]).map((tab) => {
  const Stack = createAppStack(TABS[tab]);
  return { name: tab, label: tab, first: initialRoutes[TABS[tab]], picture: tabIcons[tab], getComponent: () => Stack };
});

export const MainBottomTab = createTabBar(tabs, { tabBarActiveTintColor: theme.brand_primary, tabBarInactiveTintColor: 'gray' }, '通讯录');
