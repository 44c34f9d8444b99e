import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WebPage } from '../../native/WebPage';

const sourceObj = Platform.select({
  android: { uri: 'file:///android_asset/charts.html' },
  default: { html: require('./chartPage') as string },
});

const handOver = (props: string) => `(function () {
  var event = new Event('webviewMessage');
  event.data = ${props};
  window.dispatchEvent(event);
})();
true;`;

/** A view that runs a script in the chart page, with the chart library at hand, and hands its own props to it as they change. */
export function createChat<Props extends object>(pageScript: string) {
  return function Chat({ style, ...props }: Props & { style?: StyleProp<ViewStyle> }) {
    const page = useRef<ComponentRef<typeof WebPage>>(null);
    const [script, setScript] = useState<string>();
    const [lives, setLives] = useState(1);
    /** Counted, as every load begins without props. */
    const [loads, setLoads] = useState(0);
    const message = JSON.stringify(props);

    useEffect(() => {
      void import('./chartLibrary').then(({ chartLibrary }) => setScript(`${chartLibrary}\n${pageScript}\ntrue;`));
    }, []);

    useEffect(() => {
      if (loads) page.current?.injectJavaScript(handOver(message));
    }, [loads, message]);

    /** The phone ends pages in the background when memory is short. Such a web view cannot load again. */
    const revive = () => {
      setLoads(0);
      setLives((count) => count + 1);
    };

    return (
      <View style={[styles.page, style]}>
        {script && (
          <WebPage
            key={lives}
            ref={page}
            source={sourceObj}
            injectedJavaScript={script}
            scalesPageToFit
            domStorageEnabled
            onLoadEnd={() => setLoads((count) => count + 1)}
            onContentProcessDidTerminate={revive}
            onRenderProcessGone={revive}
          />
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
});
