import { useImperativeHandle, useRef } from 'react';
import type { WebPageProps } from './WebPage';

interface InlinePageProps extends Pick<WebPageProps, 'injectedJavaScript' | 'onLoadEnd'> {
  html: string;
  ref?: React.Ref<{ injectJavaScript: (script: string) => void }>;
}

/** Runs what the app sends, as a web view does. */
const LISTENER = `<script>
  addEventListener('message', ({ source, data }) => source === parent && (0, eval)(data));
</script>`;

/** A document of the app's own in a frame. It has no origin, as on phones, and so reaches nothing of the app. */
export function InlinePage({ html, injectedJavaScript, onLoadEnd, ref }: InlinePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const injectJavaScript = (script: string) => frame.current?.contentWindow?.postMessage(script, '*');
  useImperativeHandle(ref, () => ({ injectJavaScript }));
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
