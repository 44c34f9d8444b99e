import type { ComponentProps } from 'react';
import { InlinePage } from './InlinePage.web';
import type { WebPageProps } from './WebPage';

/** Shows an address or the app's own HTML. In a browser other pages take neither headers nor scripts from the app. */
export function WebPage({ source, ref, ...rest }: WebPageProps & Pick<ComponentProps<typeof InlinePage>, 'ref'>) {
  if (source && 'html' in source) return <InlinePage {...rest} ref={ref} html={source.html} />;
  const address = source && 'uri' in source ? source.uri : undefined;
  // The app's page is isolated from others, so it may only hold frames without cookies.
  const isolated = { credentialless: 'true' };
  return <iframe {...isolated} title="网页" src={address || undefined} style={{ flex: 1, border: 0 }} />;
}
