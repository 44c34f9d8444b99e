import type { ComponentProps } from 'react';
import { InlinePage } from './InlinePage.web';
import type { WebPageProps } from './WebPage';

/** A frame takes an address alone, or a document of the app's own: a browser gives other pages neither headers nor scripts. */
export function WebPage({ source, ref, ...rest }: WebPageProps & Pick<ComponentProps<typeof InlinePage>, 'ref'>) {
  if (source && 'html' in source) return <InlinePage {...rest} ref={ref} html={source.html} />;
  const address = source && 'uri' in source ? source.uri : undefined;
  // The app's page admits only frames that bring no cookies of their own.
  const isolated = { credentialless: 'true' };
  return <iframe {...isolated} title="网页" src={address || undefined} style={{ flex: 1, border: 0 }} />;
}
