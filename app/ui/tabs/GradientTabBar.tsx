import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Animated, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { ShadowView } from '../views/ShadowView';
import { Tab } from './Tab';
import { useTabFollower, type TabBarLook, type TabPages } from './useTabFollower';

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
  activeTextColor = theme.color_text_base,
  inactiveTextColor = theme.color_text_caption,
  ...bar
}: GradientTabBarProps) {
  const { follower, titles } = useTabFollower(bar);
  const fade = useRef(new Animated.Value(1)).current;
  const showFade = (offset: number) => fade.setValue(follower.overflow > 0 ? 1 - offset / follower.overflow : 0);

  return (
    <View style={[styles.bar, { backgroundColor }, bar.style]} onLayout={follower.onBarLayout}>
      <ScrollView
        key={titles}
        ref={(row) => void (follower.row = row)}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => showFade(nativeEvent.contentOffset.x)}
      >
        <View
          style={[styles.row, bar.tabsContainerStyle]}
          onLayout={(event) => {
            follower.onRowLayout(event);
            showFade(0);
          }}
        >
          {bar.tabs.map((title, index) => (
            <Tab
              key={index}
              {...bar}
              title={title}
              index={index}
              color={index === bar.activeTab ? activeTextColor : inactiveTextColor}
              tabStyle={[styles.tab, bar.tabStyle]}
              onLayout={(event) => follower.onTabLayout(index, event)}
            />
          ))}
          <Animated.View
            style={[styles.underline, { backgroundColor }, bar.underlineStyle, { left: follower.left, width: follower.width }]}
          >
            {isShowUnderGradient && (
              <LinearGradient
                colors={underGradientColors}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={[styles.line, gradientLineStyle]}
              />
            )}
          </Animated.View>
        </View>
      </ScrollView>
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
  row: { height: 45, minWidth: windowWidth, flexDirection: 'row', justifyContent: 'space-around' },
  tab: { paddingHorizontal: 20 },
  underline: { position: 'absolute', bottom: 6, height: 4, alignItems: 'center', pointerEvents: 'none' },
  line: { width: 36, height: 4, borderRadius: 2 },
  fade: { position: 'absolute', right: -15, top: 10, pointerEvents: 'none' },
  shadow: { width: 15, height: 25, shadowOpacity: 1, shadowRadius: 8, shadowOffset: { width: -12, height: 0 } },
});
