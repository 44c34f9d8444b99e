import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { ShadowView } from '../views/ShadowView';
import { type TabBarLook, type TabPages, useTabFollower } from './tabBar';
import { TabRow } from './TabRow';

interface GradientTabBarProps extends TabPages, TabBarLook {
  isShowShadow?: boolean;
  isShowUnderGradient?: boolean;
  underGradientColors?: readonly [string, string, ...string[]];
  gradientLineStyle?: StyleProp<ViewStyle>;
}

/** Text tabs with a short line under the active one; a fade says that more lie to the right. */
export function GradientTabBar({
  isShowShadow = true,
  isShowUnderGradient = true,
  underGradientColors = ['#35D4FF', '#18AAFF'],
  gradientLineStyle,
  backgroundColor = theme.fill_base,
  style,
  ...bar
}: GradientTabBarProps) {
  const { width } = useWindowDimensions();
  const { follower, titles } = useTabFollower(bar);
  const fade = useRef(new Animated.Value(0)).current;
  const showFade = (offset: number) => fade.setValue(follower.overflow > 0 ? 1 - offset / follower.overflow : 0);
  return (
    <View
      style={[styles.bar, { backgroundColor }, style]}
      onLayout={(event) => {
        follower.onBarLayout(event);
        // The row inside is usually measured before the bar, when the bar's width is still unknown.
        showFade(0);
      }}
    >
      <TabRow
        key={titles}
        activeTextColor={theme.color_text_base}
        inactiveTextColor={theme.color_text_caption}
        {...bar}
        follower={follower}
        rowStyle={{ minWidth: width }}
        tabStyle={[styles.tab, bar.tabStyle]}
        underlineStyle={[styles.underline, { backgroundColor }, bar.underlineStyle]}
        onOffset={showFade}
      >
        {isShowUnderGradient && (
          <LinearGradient
            colors={underGradientColors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.line, gradientLineStyle]}
          />
        )}
      </TabRow>
      {isShowShadow && (
        <Animated.View style={[styles.fade, { opacity: fade }]}>
          <ShadowView style={[styles.shadow, { backgroundColor, shadowColor: backgroundColor }]} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 45 },
  tab: { paddingHorizontal: 20 },
  underline: { bottom: 6, height: 4, alignItems: 'center' },
  line: { width: 36, height: 4, borderRadius: 2 },
  fade: { position: 'absolute', right: -15, top: 10, pointerEvents: 'none' },
  shadow: { width: 15, height: 25, shadowOpacity: 1, shadowRadius: 8, shadowOffset: { width: -12, height: 0 } },
});
