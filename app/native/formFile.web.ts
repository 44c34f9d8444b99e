/** What was picked in a browser has an address that only this page can read. */
export const formFile = async (path: string, name: string) =>
  new File([await (await fetch(path)).blob()], name, { type: 'application/octet-stream' });
