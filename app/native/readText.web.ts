/** A browser's temporary files are addresses that it made itself. */
export async function readText(uri: string) {
  const reply = await fetch(uri);
  if (!reply.ok) throw new Error(`${reply.status} ${uri}`);
  return reply.text();
}
