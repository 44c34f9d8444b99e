/** A local file as a part of an upload form. */
export const formFile = async (path: string, name: string) =>
  ({ uri: path.startsWith('/') ? `file://${path}` : path, name, type: 'application/octet-stream' }) as unknown as Blob;
