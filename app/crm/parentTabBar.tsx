import { GradientTabBar } from '../ui/tabs/GradientTabBar';
import type { TabPages } from '../ui/tabs/tabBar';
import { theme } from '../ui/theme';

/** Over the tabs of a parent's detail. */
export const renderParentTabBar = (pages: TabPages) => (
  <GradientTabBar
    {...pages}
    backgroundColor={theme.fill_body}
    activeTextColor="#17AAFF"
    inactiveTextColor={theme.color_text_caption}
    textStyle={{ fontSize: 14 }}
    gradientLineStyle={{ height: 3, borderRadius: 1.5 }}
  />
);
