import { SELF_ENTRY_TEST_ADDRESS } from '../../../../services/settings';

/** The address in the code. A build for acceptance tests sends parents to the test server, with the code that the platform gave. */
export function selfEntryLink(url: string) {
  const link = BuildType === 'prerelease' ? `${SELF_ENTRY_TEST_ADDRESS}/?${url.slice(Math.max(0, url.indexOf('code=')))}` : url;
  return `${link}&env=${BuildType}`;
}
