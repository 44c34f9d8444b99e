import type { WebPageProps } from './WebPage';

/** A frame takes an address alone: a browser gives it neither headers nor scripts. */
export function WebPage({ source }: WebPageProps) {
  const address = source && 'uri' in source ? source.uri : undefined;
  // The app's page admits only frames that bring no cookies of their own.
  const isolated = { credentialless: 'true' };
  return <iframe {...isolated} title="网页" src={address || undefined} style={{ flex: 1, border: 0 }} />;
}
