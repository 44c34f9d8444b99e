import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { RouteKey } from '../services/RouteNames';
import type { IconName } from '../ui/icons';

export type ScreenProps = StackScreenProps<Record<string, any>>;

export type HeaderOptions = StackNavigationOptions | ((props: ScreenProps) => StackNavigationOptions);

/** A screen may bring header options of its own in the static field `options`. */
export type ScreenComponent = ComponentType<any> & { options?: HeaderOptions };

/** A null title leaves the title to the screen. */
export type TableHeader = Omit<StackNavigationOptions, 'title'> & { title?: string | null };

export interface RouteEntry {
  /** Loads the screen's module when the route is first opened. */
  load: () => ScreenComponent;
  /** Header options that win over the screen's own. */
  header?: TableHeader | ((props: ScreenProps) => TableHeader);
  /** The screen handles new parameters itself when it is opened again, so that what was typed in it stays. */
  takesParams?: boolean;
  /** The route is a tab bar, made with `tabBar`. */
  tabs?: Record<string, TabEntry>;
}

export type Routes = Partial<Record<RouteKey, RouteEntry>>;

/** A tab shows one screen, or a stack that begins with the first of its routes. */
export type TabEntry = {
  label: string;
  /** The tab's picture while it is selected, and otherwise. */
  pictures: [current: TabPicture, other: TabPicture];
  size?: number;
} & ({ screen: RouteEntry; stack?: undefined } | { stack: Routes; screen?: undefined });

export type TabPicture = IconName | ImageSourcePropType;

export type StackName = 'AccountStack' | 'MainStack' | 'ChatStack' | 'ContactsStack' | 'WorkBenchStack' | 'CloudDiskStack' | 'MineStack';

export type { RouteKey };

/** The routes that one business area adds to each stack. */
export type AreaRoutes = Partial<Record<StackName, Routes>>;
