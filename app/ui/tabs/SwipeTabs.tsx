import { NavigationContext } from '@react-navigation/native';
import { Children, type ReactElement, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GradientTabBar } from './GradientTabBar';
import { HoldPages, PageInView } from './OnPageView';
import type { TabPages } from './tabBar';

interface SwipeTabsProps {
  /** The pages. Each gives its title as `tabLabel`, and can hold an `OnPageView` to learn when it is shown. */
  children: ReactNode;
  /** `null` for pages without a bar. */
  renderTabBar?: ((pages: TabPages) => ReactNode) | null;
  initialPage?: number;
  /** Turns to this page whenever the number changes. */
  page?: number;
  /** All pages are built at once. */
  isEager?: boolean;
  onChangeTab?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

const SETTLED = 0.01;

/** In milliseconds. After that the pages have been put in place. */
const IN_PLACE = 300;

/** Pages side by side that can be swiped, below a tab bar. A page is created when it is first seen, and then stays. */
export function SwipeTabs({
  children,
  renderTabBar = (pages) => <GradientTabBar {...pages} />,
  page: wanted,
  initialPage = wanted ?? 0,
  isEager = false,
  onChangeTab,
  style,
}: SwipeTabsProps) {
  const pages = Children.toArray(children) as ReactElement<{ tabLabel: string }>[];
  const scrollView = useRef<ScrollView>(null);
  const [scrollValue] = useState(() => new Animated.Value(initialPage));
  const [activeTab, setActiveTab] = useState(initialPage);
  const [built, setBuilt] = useState([initialPage]);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const [isHeld, hold] = useState(false);
  /** The page that a tap on a tab leads to. Pages passed on the way are neither created nor selected. */
  const target = useRef(initialPage || undefined);
  /** The page that fills most of the screen. */
  const nearest = useRef(initialPage);

  const build = (...seen: number[]) => {
    if (seen.some((index) => !built.includes(index))) setBuilt([...new Set([...built, ...seen])]);
  };
  const activate = (index: number) => {
    build(index);
    if (index === activeTab) return;
    setActiveTab(index);
    onChangeTab?.(index);
  };
  const slideTo = (index: number) => scrollView.current?.scrollTo({ x: index * width, animated: true });
  const goToPage = (index: number) => {
    target.current = index;
    activate(index);
    slideTo(index);
  };

  const release = () => (target.current = undefined);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // While another screen covers the pages, or a phone is being unfolded, positions don't match the known width.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) >= 1) return;
    const position = nativeEvent.contentOffset.x / width;
    nearest.current = Math.round(position);
    scrollValue.setValue(position);
    // Within this distance of a page its neighbour cannot be seen.
    const inView = [Math.floor(position + SETTLED), Math.ceil(position - SETTLED)];
    if (target.current === undefined) build(...inView.filter((index) => pages[index]));
    if (Math.abs(position - nearest.current) > SETTLED || (target.current ?? nearest.current) !== nearest.current) return;
    target.current = undefined;
    activate(nearest.current);
  };

  useEffect(() => {
    if (wanted !== undefined && wanted !== activeTab) goToPage(wanted);
    // Only a change of `wanted` counts: the user may have swiped to another page since.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [wanted]);

  useEffect(() => {
    scrollView.current?.scrollTo({ x: activeTab * width, animated: false });
    // A new width moves the pages, so the selected one is scrolled back into place.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [width]);

  /** The page that the user has left, or the one that was just sliding in. */
  const rememberPage = useEffectEvent(() => (target.current ??= nearest.current));

  /**
   * A screen that opened above may have stopped the pages half way, or moved them, so they are put in place again. Until they are there no
   * other page is selected.
   */
  const settle = useEffectEvent(() => {
    // A screen is told that it is in front before its pages have their places.
    if (!width) return;
    const page = rememberPage();
    activate(page);
    requestAnimationFrame(() => scrollView.current?.scrollTo({ x: page * width, animated: false }));
    setTimeout(() => target.current === page && release(), IN_PLACE);
  });
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const stopBlur = navigation?.addListener('blur', () => rememberPage());
    const stopFocus = navigation?.addListener('focus', () => settle());
    return () => {
      stopBlur?.();
      stopFocus?.();
    };
  }, [navigation]);

  return (
    <View style={[styles.tabs, style]}>
      {renderTabBar?.({ tabs: pages.map(({ props }) => props.tabLabel), activeTab, goToPage, scrollValue })}
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        scrollEnabled={!isHeld}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        style={styles.pages}
        // Browsers report a width of 0 while another screen covers the pages.
        onLayout={({ nativeEvent }) => setWidth((before) => nativeEvent.layout.width || before)}
        // A moving finger turns the pages itself. One that only tapped has stopped them on their way, and they go on.
        onTouchMove={release}
        onScrollBeginDrag={release}
        onTouchEnd={() => target.current !== undefined && slideTo(target.current)}
        onScroll={onScroll}
      >
        {/* Android may scroll before new pages are laid out, so every page has its place from the start. */}
        {pages.map((page, index) => (
          <View key={page.key} style={[styles.page, { width: width || window.width }]}>
            {width > 0 && (isEager || built.includes(index)) && (
              <PageInView.Provider value={index === activeTab}>
                <HoldPages.Provider value={hold}>{page}</HoldPages.Provider>
              </PageInView.Provider>
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  pages: { flex: 1 },
  page: { height: '100%' },
});
