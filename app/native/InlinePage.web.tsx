import { useEffect, useImperativeHandle, useRef } from 'react';
import type { WebPageProps } from './WebPage';

interface InlinePageProps extends Pick<WebPageProps, 'injectedJavaScript' | 'onLoadEnd' | 'onMessage'> {
  html: string;
  ref?: React.Ref<{ injectJavaScript: (script: string) => void; postMessage: (text: string) => void }>;
}

/**
 * Lets the app run scripts in the page and exchange messages with it, as a web view does. Messages from the app are plain texts, scripts
 * come in an object.
 */
const LISTENER = `<script>
  addEventListener('message', ({ source, data }) => source === parent && data.script && (0, eval)(data.script));
  ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
</script>`;

/** Shows the app's own HTML in a frame. As on phones it has no origin, so it can't reach the app's data. */
export function InlinePage({ html, injectedJavaScript, onLoadEnd, onMessage, ref }: InlinePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const send = (data: unknown) => frame.current?.contentWindow?.postMessage(data, '*');
  const injectJavaScript = (script: string) => send({ script });
  useImperativeHandle(ref, () => ({ injectJavaScript, postMessage: send }));

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      onMessage?.({ nativeEvent: { data } } as Parameters<NonNullable<typeof onMessage>>[0]);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  return (
    <iframe
      ref={frame}
      title="网页"
      sandbox="allow-scripts"
      srcDoc={html + LISTENER}
      style={{ flex: 1, border: 0 }}
      onLoad={() => {
        if (injectedJavaScript) injectJavaScript(injectedJavaScript);
        onLoadEnd?.({} as Parameters<NonNullable<typeof onLoadEnd>>[0]);
      }}
    />
  );
}
