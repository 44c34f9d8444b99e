import type { ComponentRef } from 'react';
import { WebPage, type WebPageProps } from '../../../native/WebPage';
import { OFFICE_VIEWERS } from '../../../services/settings';

interface OfficeViewerProps extends Omit<WebPageProps, 'source'> {
  /** The document's address. */
  source: string;
  service?: keyof typeof OFFICE_VIEWERS;
  mode?: 'pc' | 'mobile';
  webRef?: (page: ComponentRef<typeof WebPage> | null) => void;
}

const COMPUTER = 'Mozilla/5.0 (Windows NT 10.0; WOW64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/74.0.3724.8 Safari/537.36';

/** Shows an office document through an online viewer. */
export function OfficeViewer({ source, service = 'microsoft', mode = 'pc', webRef, ...rest }: OfficeViewerProps) {
  const headers = service === 'microsoft' && mode === 'pc' ? { 'user-agent': COMPUTER } : undefined;
  return <WebPage {...rest} ref={webRef} source={{ uri: source && OFFICE_VIEWERS[service] + encodeURIComponent(source), headers }} />;
}
