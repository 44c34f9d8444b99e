import { connect, createServer, type Socket } from 'node:net';

/** In milliseconds, one way. */
const LATENCY = 200;
const BYTES_PER_MILLISECOND = 1_500_000 / 8 / 1000;

const until = (time: number) => new Promise((resolve) => setTimeout(resolve, time - performance.now()));

/** A line to a port of this machine that can become as slow as a phone's at the edge of the network. */
export async function weakLine(port: number) {
  const line = { isWeak: false, port: 0 };

  /** All connections share the line. */
  function direction() {
    let freeAt = 0;
    return (from: Socket, to: Socket) => {
      const openedAt = performance.now() + (line.isWeak ? 2 * LATENCY : 0);
      let last = Promise.resolve();
      const pass = (work: () => unknown, bytes = 0) => {
        freeAt = Math.max(freeAt, openedAt, performance.now()) + bytes / BYTES_PER_MILLISECOND;
        const arrivesAt = freeAt + LATENCY;
        last = last.then(async () => {
          if (line.isWeak) await until(arrivesAt);
          work();
        });
      };
      from.on('data', (data) => pass(() => to.writable && to.write(data), data.length));
      from.on('close', () => pass(() => to.destroy()));
      from.on('error', () => {});
    };
  }

  const [up, down] = [direction(), direction()];
  const server = createServer((phone) => {
    const service = connect(port, 'localhost');
    up(phone, service);
    down(service, phone);
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  line.port = (server.address() as { port: number }).port;
  return line;
}
