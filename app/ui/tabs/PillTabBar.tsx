import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { IconName } from '../icons';
import { theme } from '../theme';
import { ShadowView } from '../views/ShadowView';
import { type TabBarLook, type TabPages, useTabFollower } from './tabBar';
import { TabRow } from './TabRow';

const MARGIN = 15;
/** Beside each of the tabs. */
const SIDE = 10;

interface PillTabBarProps extends TabPages, TabBarLook {
  leftIcon?: IconName;
  rightIcon?: IconName;
}

/** Two tabs in a white pill, with a highlight that slides behind them. */
export function PillTabBar({ leftIcon, rightIcon, backgroundColor = '#fff', style, ...bar }: PillTabBarProps) {
  const row = useWindowDimensions().width - 2 * MARGIN;
  const { follower, titles } = useTabFollower(bar);
  return (
    <ShadowView style={[styles.bar, { backgroundColor }, style]}>
      <View style={styles.clip} onLayout={follower.onBarLayout}>
        <TabRow
          key={titles}
          activeTextColor={theme.brand_primary}
          inactiveTextColor={theme.color_text_base}
          {...bar}
          follower={follower}
          icons={[leftIcon, rightIcon]}
          rowStyle={{ minWidth: row }}
          tabStyle={[styles.tab, { width: row / 2 - SIDE }, bar.tabStyle]}
          underlineStyle={[styles.highlight, bar.underlineStyle]}
        />
      </View>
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
  clip: { flex: 1, borderRadius: 22.5, overflow: 'hidden' },
  highlight: { bottom: 5, height: 35, borderRadius: 17.5, backgroundColor: '#EBF0FB' },
  tab: { height: 45 },
});
