import { GradientTabBar } from '../../ui/tabs/GradientTabBar';
import type { TabPages } from '../../ui/tabs/tabBar';
import { theme } from '../../ui/theme';

const tabBarOn = (backgroundColor: string) => (pages: TabPages) => (
  <GradientTabBar
    {...pages}
    backgroundColor={backgroundColor}
    activeTextColor="#17AAFF"
    inactiveTextColor={theme.color_text_caption}
    textStyle={{ fontSize: 14 }}
    gradientLineStyle={{ height: 3, borderRadius: 1.5 }}
  />
);

/** The tab bar of a parent's detail. */
export const renderParentTabBar = tabBarOn(theme.fill_body);

/** The tab bar of a student's detail. */
export const renderStuTabBar = tabBarOn(theme.fill_base);
