import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { Image } from 'react-native';
import { Icon } from '../ui/icons';
import { createStack } from './createAppStack';
import { createTabBar } from './createTabBar';
import type { TabEntry, TabPicture } from './routeTypes';
import { frameOf } from './ScreenFrame';

const SIZE = 25;

const Picture = ({ of, size }: { of: TabPicture; size: number }) =>
  typeof of === 'string' ? <Icon name={of} size={size} /> : <Image source={of} style={{ width: size, height: size }} />;

function contentOf({ screen, stack }: TabEntry) {
  if (screen) return { getComponent: screen.load, layout: frameOf(screen) };
  const [first] = Object.keys(stack);
  const Stack = createStack(stack, first);
  return { first, getComponent: () => Stack };
}

export const createInnerTabBar = (tabs: Record<string, TabEntry>, look: BottomTabNavigationOptions) =>
  createTabBar(
    Object.entries(tabs).map(([name, tab]) => ({
      ...contentOf(tab),
      name,
      label: tab.label,
      picture: ({ focused }) => <Picture of={tab.pictures[focused ? 0 : 1]} size={tab.size ?? SIZE} />,
    })),
    look,
  );
