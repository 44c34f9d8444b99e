import { WebPage } from './WebPage';

export interface FilePageProps {
  uri: string;
  /** True if an online viewer shows the file, false if the page is the file itself. */
  isViewer: boolean;
  userAgent: string;
  /** Whether the page may go to this address. */
  mayLoad: (address: string) => boolean;
  onProgress: (percent: number) => void;
  onError: (description: string) => void;
}

/**
 * If the server doesn't name a text's encoding, an iPhone guesses wrong and shows Chinese as gibberish. This script decodes the text as
 * UTF-8, or as GB 18030 if it comes from an older Windows program.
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

/** On iPhones the script runs only if there is a message listener. */
const ignore = () => {};

/** Shows a stored file in the phone's browser view. */
export const FilePage = ({ uri, isViewer, userAgent, mayLoad, onProgress, onError }: FilePageProps) => (
  <WebPage
    source={{ uri }}
    userAgent={userAgent}
    thirdPartyCookiesEnabled
    mixedContentMode="always"
    androidLayerType="software"
    // Android would fit a plain text to the screen by making it tiny.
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
