const PATIENCE = 10_000;

let latest: WebSocket | undefined;

/** Closes a socket that may still be opening. Phones can open it all the same, so it is closed again then. */
function giveUp(socket: WebSocket) {
  socket.onclose = socket.onerror = socket.onmessage = null;
  socket.onopen = () => socket.close();
  socket.close();
}

/**
 * Drops a socket that was still opening when the link was paused. The SDK forgets it, but once open it would replace the next socket,
 * without a session on it.
 */
export function dropSocket() {
  if (latest) giveUp(latest);
  latest = undefined;
}

/**
 * Opens a socket, and fails after a while if nothing happens: some networks never answer, and the SDK would wait for ever. There is only
 * one link, so the previous socket is closed. The SDK calls this with `new`.
 */
export function openSocket(url: string, protocols?: string | string[]) {
  dropSocket();
  const socket = new WebSocket(url, protocols);
  latest = socket;
  const timer = setTimeout(() => {
    const { onclose } = socket;
    giveUp(socket);
    onclose?.call(socket, new Error(`No answer from ${url}`) as unknown as CloseEvent);
  }, PATIENCE);
  for (const event of ['open', 'close', 'error']) socket.addEventListener(event, () => clearTimeout(timer));
  return socket;
}
