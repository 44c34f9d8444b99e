import { type ComponentRef, type Ref, useContext, useEffect, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebPage, type WebPageProps } from '../../native/WebPage';
import { HoldPages } from '../tabs/OnPageView';

const builtIn = Platform.select({
  android: { uri: 'file:///android_asset/charts.html' },
  default: { html: require('./chartPage') as string },
});

interface ChartPageProps extends Omit<WebPageProps, 'style' | 'injectedJavaScript' | 'key'> {
  ref: Ref<ComponentRef<typeof WebPage>>;
  /** The page's script, which can use the chart library. */
  script: string;
  style?: StyleProp<ViewStyle>;
  /** Lets a finger scroll the chart without turning the tabs around it. */
  isSwiped?: boolean;
  /** The phone has ended the page, which now loads again. */
  onRestart?: () => void;
}

export function ChartPage({ script, style, source = builtIn, isSwiped = false, onRestart, ...rest }: ChartPageProps) {
  const [library, setLibrary] = useState<string>();
  const [lives, setLives] = useState(1);
  const hold = useContext(HoldPages);
  const release = () => hold(false);

  useEffect(() => {
    void import('./chartLibrary').then(({ chartLibrary }) => setLibrary(chartLibrary));
  }, []);

  /** Phones short of memory end web views in the background. An ended one cannot load again, so a new one replaces it. */
  const revive = () => {
    onRestart?.();
    setLives((count) => count + 1);
  };

  return (
    <View style={[styles.page, style]} {...(isSwiped && { onTouchStart: () => hold(true), onTouchEnd: release, onTouchCancel: release })}>
      {library && (
        <WebPage
          {...rest}
          key={lives}
          source={source}
          // On Android a quick swipe would turn the tabs before `onTouchStart` can hold them.
          nestedScrollEnabled={isSwiped}
          style={styles.transparent}
          injectedJavaScript={`${library}\n${script}\ntrue;`}
          onContentProcessDidTerminate={revive}
          onRenderProcessGone={revive}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
  transparent: { backgroundColor: 'transparent' },
});
