const PATIENCE = 10_000;

/**
 * Some networks swallow the question for a socket: it neither opens nor fails, and whoever waits for it would never try again.
 * To be called with `new`, as the messaging clients do.
 */
export function openSocket(url: string, protocols?: string | string[]) {
  const socket = new WebSocket(url, protocols);
  const timer = setTimeout(() => {
    const { onclose } = socket;
    // A phone tells nothing of a socket that is closed before it was open, and may open it all the same.
    socket.onclose = socket.onerror = null;
    socket.onopen = () => socket.close();
    socket.close();
    onclose?.call(socket, new Error(`No answer from ${url}`) as unknown as CloseEvent);
  }, PATIENCE);
  for (const event of ['open', 'close', 'error']) socket.addEventListener(event, () => clearTimeout(timer));
  return socket;
}
