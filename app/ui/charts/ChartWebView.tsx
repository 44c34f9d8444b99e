import type { EChartsOption } from 'echarts';
import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { WebPage } from '../../native/WebPage';
import { ChartPage } from './ChartPage';
import { type ChartStart, decodeMessage, encodeMessage, inScript, type ToChart } from './messages';

const pageScript: string = require('./option.page').default;

export interface Chart {
  setOption: (option: EChartsOption, notMerge?: boolean, lazyUpdate?: boolean) => void;
  /** Reads the chart's option, or only the properties that are named. */
  getOption: (callback: (option: unknown) => void, properties?: string[]) => void;
  setBackgroundColor: (color: string) => void;
  clear: () => void;
}

interface ChartWebViewProps extends Partial<ChartStart> {
  ref?: Ref<Chart>;
  onData?: (payload: unknown) => void;
  onLoadEnd?: () => void;
  /** The address of a page to load instead of the app's own. */
  customTemplatePath?: string;
}

const newId = () => `_${Math.random().toString(36).slice(2, 11).padEnd(9, '0')}`;

/** A chart that is drawn from `option` once its page has loaded; another option reaches it through `ref`. */
export function ChartWebView({ ref, onData, onLoadEnd, customTemplatePath, ...props }: ChartWebViewProps) {
  const page = useRef<ComponentRef<typeof WebPage>>(null);
  const [callbacks] = useState(() => new Map<string, (payload: unknown) => void>());

  useImperativeHandle(ref, () => {
    const post = (message: ToChart) => page.current?.postMessage(encodeMessage(message));
    return {
      setOption: (option, notMerge = false, lazyUpdate = false) => post({ types: 'SET_OPTION', payload: { option, notMerge, lazyUpdate } }),
      getOption(callback, properties) {
        const uuid = newId();
        callbacks.set(uuid, callback);
        post({ types: 'GET_OPTION', uuid, properties });
      },
      setBackgroundColor: (color) => post({ types: 'SET_BACKGROUND_COLOR', color }),
      clear: () => post({ types: 'CLEAR' }),
    };
  }, [callbacks]);

  const start = () => {
    const { option, backgroundColor = 'rgba(0, 0, 0, 0)', legacyMode = false, canvas = false } = props;
    page.current?.injectJavaScript(`startChart(${inScript({ option, backgroundColor, legacyMode, canvas } satisfies ChartStart)}); true;`);
    onLoadEnd?.();
  };

  const receive = (text: string) => {
    const message = decodeMessage(text);
    if (message?.types === 'DATA') onData?.(message.payload);
    if (message?.types === 'CALLBACK') callbacks.get(message.uuid)?.(message.payload);
  };

  return (
    <ChartPage
      ref={page}
      script={pageScript}
      source={customTemplatePath ? { uri: customTemplatePath } : undefined}
      scrollEnabled={false}
      isSwiped={!!props.option?.dataZoom}
      onLoadEnd={start}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
    />
  );
}
