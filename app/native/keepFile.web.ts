/** Saves a fetched file in the browser's downloads. */
export async function keepFile(uri: string, name: string) {
  const link = Object.assign(document.createElement('a'), { href: uri, download: name });
  link.click();
  URL.revokeObjectURL(uri);
  return true;
}
