import { useEffect, useState, type ComponentRef, type Ref } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WebPage, type WebPageProps } from '../../native/WebPage';

const builtIn = Platform.select({
  android: { uri: 'file:///android_asset/charts.html' },
  default: { html: require('./chartPage') as string },
});

interface ChartPageProps extends Omit<WebPageProps, 'style' | 'injectedJavaScript' | 'key'> {
  ref: Ref<ComponentRef<typeof WebPage>>;
  /** Runs in the page, with the chart library at hand. */
  script: string;
  style?: StyleProp<ViewStyle>;
  /** The page has ended and is loading anew. */
  onRestart?: () => void;
}

export function ChartPage({ script, style, source = builtIn, onRestart, ...rest }: ChartPageProps) {
  const [library, setLibrary] = useState<string>();
  const [lives, setLives] = useState(1);

  useEffect(() => {
    void import('./chartLibrary').then(({ chartLibrary }) => setLibrary(chartLibrary));
  }, []);

  /** The phone ends pages in the background when memory is short. Such a web view cannot load again. */
  const revive = () => {
    onRestart?.();
    setLives((count) => count + 1);
  };

  return (
    <View style={[styles.page, style]}>
      {library && (
        <WebPage
          {...rest}
          key={lives}
          source={source}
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
