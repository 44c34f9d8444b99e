/** In a browser the file's address is one of the page's own blob addresses. */
export async function readText(uri: string) {
  const reply = await fetch(uri);
  if (!reply.ok) throw new Error(`${reply.status} ${uri}`);
  return reply.text();
}
