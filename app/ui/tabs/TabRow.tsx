import type { ReactNode } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons';
import type { TabBarLook, TabPages } from './tabBar';
import type { TabFollower } from './TabFollower';

interface TabRowProps extends TabPages, Omit<TabBarLook, 'style' | 'backgroundColor'> {
  follower: TabFollower;
  icons?: (IconName | undefined)[];
  rowStyle: StyleProp<ViewStyle>;
  /** Drawn inside the underline. */
  children?: ReactNode;
  onOffset?: (offset: number) => void;
}

/** The tabs themselves, in a row that scrolls, with what slides along behind the active one. */
export function TabRow({ follower, icons = [], rowStyle, children, onOffset, tabs, activeTab, goToPage, renderTab, ...look }: TabRowProps) {
  return (
    <ScrollView
      ref={(row) => void (follower.row = row)}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onOffset?.(nativeEvent.contentOffset.x)}
    >
      <View
        style={[styles.row, rowStyle, look.tabsContainerStyle]}
        onLayout={(event) => {
          follower.onRowLayout(event);
          onOffset?.(0);
        }}
      >
        <Animated.View style={[styles.underline, look.underlineStyle, { left: follower.left, width: follower.width }]}>
          {children}
        </Animated.View>
        {tabs.map((title, index) => {
          const active = index === activeTab;
          const measure = follower.measureTab(index);
          if (renderTab) return renderTab(title, index, active, goToPage, measure);
          const icon = icons[Math.min(index, icons.length - 1)];
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              accessibilityLabel={title}
              aria-selected={active}
              style={[styles.tab, look.tabStyle]}
              onPress={() => goToPage(index)}
              onLayout={measure}
            >
              {icon && <Icon name={icon} size={21} />}
              <Text
                numberOfLines={1}
                style={[
                  styles.title,
                  { color: active ? look.activeTextColor : look.inactiveTextColor },
                  look.textStyle,
                  active && styles.active,
                ]}
              >
                {title}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', justifyContent: 'space-around' },
  underline: { position: 'absolute' },
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  title: { fontSize: 15 },
  active: { fontWeight: 'bold' },
});
