const PATIENCE = 10_000;

let latest: WebSocket | undefined;

/** A phone tells nothing of a socket that is closed before it was open, and may open it all the same. */
function giveUp(socket: WebSocket) {
  socket.onclose = socket.onerror = socket.onmessage = null;
  socket.onopen = () => socket.close();
  socket.close();
}

/**
 * The client forgets a socket that was still opening when the link was paused. Once open, it would take the place of the next
 * one, and there would be no session on it.
 */
export function dropSocket() {
  if (latest) giveUp(latest);
  latest = undefined;
}

/**
 * Some networks swallow the question for a socket: it neither opens nor fails, and whoever waits for it would never try again.
 * To be called with `new`, as the messaging clients do. There is one link, so that each socket ends the one before it.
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
