import { type ReactNode, useEffect, useMemo } from 'react';
import type { Animated, LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TabFollower } from './TabFollower';

/** What a tab bar gets from the pages. */
export interface TabPages {
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
  /** Place of the pages: 1.4 is on the way from the second page to the third. */
  scrollValue: Animated.Value;
}

/** What both tab bars can be given. */
export interface TabBarLook {
  activeTextColor?: string;
  inactiveTextColor?: string;
  textStyle?: StyleProp<TextStyle>;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  /** Draws a tab in place of the bar; it passes `onLayout` on to its outer view. */
  renderTab?: (
    title: string,
    index: number,
    isActive: boolean,
    goToPage: (index: number) => void,
    onLayout: (event: LayoutChangeEvent) => void,
  ) => ReactNode;
}

/** With other titles the tabs are measured again. */
export function useTabFollower({ tabs, activeTab, scrollValue }: TabPages) {
  const titles = JSON.stringify(tabs);
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const follower = useMemo(() => new TabFollower(tabs.length, activeTab), [titles]);
  useEffect(() => {
    const id = scrollValue.addListener(follower.moveTo);
    return () => scrollValue.removeListener(id);
  }, [scrollValue, follower]);
  return { follower, titles };
}
