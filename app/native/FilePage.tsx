import { WebPage } from './WebPage';

export interface FilePageProps {
  uri: string;
  /** Another service draws the file; otherwise the page is the file itself. */
  isViewer: boolean;
  userAgent: string;
  /** Whether the page may go to this address. */
  mayLoad: (address: string) => boolean;
  onProgress: (percent: number) => void;
  onError: (description: string) => void;
}

/**
 * Where the server does not name a text's encoding, an iPhone guesses one, and shows Chinese as gibberish. People write in UTF-8, and
 * with older Windows programs in GB 18030.
 */
const READ_TEXT = `
  document.contentType === 'text/plain' && fetch(location.href).then(async (reply) => {
    if (/charset/i.test(reply.headers.get('content-type'))) return;
    const bytes = await reply.arrayBuffer();
    const read = (encoding, fatal) => new TextDecoder(encoding, { fatal }).decode(bytes);
    let text;
    try { text = read('utf-8', true); } catch { text = read('gb18030', false); }
    document.querySelector('pre').textContent = text;
  });
  true;`;

/** Without a listener an iPhone's browser runs no script. */
const ignore = () => {};

/** A stored file as the phone's browser shows it. */
export const FilePage = ({ uri, isViewer, userAgent, mayLoad, onProgress, onError }: FilePageProps) => (
  <WebPage
    source={{ uri }}
    userAgent={userAgent}
    thirdPartyCookiesEnabled
    mixedContentMode="always"
    androidLayerType="software"
    // A text has no width of its own: fitted in, Android would show it tiny.
    scalesPageToFit={isViewer}
    injectedJavaScript={READ_TEXT}
    onMessage={ignore}
    onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
    onLoadProgress={({ nativeEvent }) => onProgress(100 * nativeEvent.progress)}
    onError={({ nativeEvent }) => onError(nativeEvent.description)}
    onHttpError={({ nativeEvent }) => onError(nativeEvent.description)}
    style={{ flex: 1 }}
  />
);
