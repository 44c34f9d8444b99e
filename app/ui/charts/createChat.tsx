import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebPage } from '../../native/WebPage';
import { ChartPage } from './ChartPage';
import { inScript } from './messages';

const handOver = (props: object) => `(function () {
  var event = new Event('webviewMessage');
  event.data = ${inScript(props)};
  window.dispatchEvent(event);
})();
true;`;

/** Makes a view that runs a script in the chart page and sends its props to it whenever they change. */
export function createChat<Props extends object>(pageScript: string) {
  return function Chat({ style, ...props }: Props & { style?: StyleProp<ViewStyle> }) {
    const page = useRef<ComponentRef<typeof WebPage>>(null);
    /** Counts how often the page has loaded: it needs the props again each time. */
    const [loads, setLoads] = useState(0);
    const message = handOver(props);

    useEffect(() => {
      if (loads) page.current?.injectJavaScript(message);
    }, [loads, message]);

    return (
      <ChartPage
        ref={page}
        script={pageScript}
        style={style}
        scalesPageToFit
        domStorageEnabled
        onLoadEnd={() => setLoads((count) => count + 1)}
        onRestart={() => setLoads(0)}
      />
    );
  };
}
