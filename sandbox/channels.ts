import type { FastifyInstance } from 'fastify';
import { Server, type Socket } from 'socket.io';
import { attendanceChannel } from './api/lessons/attendanceChannel';
import { seatChannel } from './callCentre';
import { pushChannel } from './push';
import type { Person } from './school';
import { sessions } from './sessions';
import { webLoginChannel } from './webLogin';
import type { World } from './world';

/** `user` is the person to whom the login token in the query belongs. A web page that waits for its login has nobody. */
export type Channel = (socket: Socket, call: { world: World; user?: Person }) => void;

/** One entry for each live channel: an area adds its own. */
const namespaces: Record<string, Channel> = {
  '/push': pushChannel,
  '/qrcode/login': webLoginChannel,
  '/call-centre': seatChannel,
  '/student-group/attendance': attendanceChannel,
};

/** The live channels of the platform. The app speaks the older protocol of Socket.IO's 2.x clients. */
export function channels(server: FastifyInstance, world: World) {
  const io = new Server(server.server, { path: '/v1/api/ws', allowEIO3: true, serveClient: false, destroyUpgrade: false });
  for (const [name, join] of Object.entries(namespaces)) {
    io.of(name).on('connection', (socket) => {
      const session = sessions(world).find(String(socket.handshake.query.token));
      join(socket, { world, user: world.school.people.find(({ userId }) => userId === session?.userId) });
    });
  }
  server.addHook('preClose', async () => void io.disconnectSockets(true));
}
