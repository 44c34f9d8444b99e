import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { IconName } from '../icons';
import { theme } from '../theme';
import { ShadowView } from '../views/ShadowView';
import { Tab } from './Tab';
import { useTabFollower, type TabBarLook, type TabPages } from './useTabFollower';

const MARGIN = 15;

interface PillTabBarProps extends TabPages, TabBarLook {
  leftIcon?: IconName;
  rightIcon?: IconName;
}

/** Two tabs in a white pill, with a highlight that slides behind them. */
export function PillTabBar({
  leftIcon,
  rightIcon,
  backgroundColor = '#fff',
  activeTextColor = theme.brand_primary,
  inactiveTextColor = theme.color_text_base,
  ...bar
}: PillTabBarProps) {
  const { follower, titles } = useTabFollower(bar);
  return (
    <ShadowView style={[styles.bar, { backgroundColor }, bar.style]} onLayout={follower.onBarLayout}>
      <ScrollView
        key={titles}
        ref={(row) => void (follower.row = row)}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.clip}
      >
        <View style={[styles.row, bar.tabsContainerStyle]} onLayout={follower.onRowLayout}>
          <Animated.View style={[styles.highlight, bar.underlineStyle, { left: follower.left, width: follower.width }]} />
          {bar.tabs.map((title, index) => (
            <Tab
              key={index}
              {...bar}
              title={title}
              index={index}
              color={index === bar.activeTab ? activeTextColor : inactiveTextColor}
              icon={index === 0 ? leftIcon : rightIcon}
              tabStyle={[styles.tab, bar.tabStyle]}
              onLayout={(event) => follower.onTabLayout(index, event)}
            />
          ))}
        </View>
      </ScrollView>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 45,
    marginHorizontal: MARGIN,
    marginVertical: theme.v_spacing_md,
    borderRadius: 22.5,
    shadowColor: '#8A9BB5',
    shadowOpacity: 0.2,
    shadowRadius: 5,
    shadowOffset: { width: 0, height: 2 },
  },
  clip: { borderRadius: 22.5 },
  row: { minWidth: windowWidth - 2 * MARGIN, flexDirection: 'row', justifyContent: 'space-around' },
  highlight: { position: 'absolute', bottom: 5, height: 35, borderRadius: 17.5, backgroundColor: '#EBF0FB' },
  tab: { width: (windowWidth - 50) / 2, height: 45 },
});
