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
    onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
    onLoadProgress={({ nativeEvent }) => onProgress(100 * nativeEvent.progress)}
    onError={({ nativeEvent }) => onError(nativeEvent.description)}
    onHttpError={({ nativeEvent }) => onError(nativeEvent.description)}
    style={{ flex: 1 }}
  />
);
