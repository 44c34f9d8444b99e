import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import type { ConfirmationReply, ConfirmationRequest } from '../../app/screens/account/webLogin/messages';
import { QrCodeType, writeQrCode } from '../../app/services/utils/qrPayload';
import type { Channel } from '../channels';
import { sessions } from '../sessions';
import { perWorld, type World } from '../world';

const { toString: drawQrCode } = require('qrcode') as { toString(text: string, options: object): Promise<string> };

const LIFETIME = 120_000;

interface WebLogin {
  state: 'waiting' | 'scanned' | 'confirmed' | 'refused' | 'expired';
  createdAt: number;
  /** The name of the person who is logged in on the page. */
  name?: string;
}

/** Browsers that wait for somebody to scan their QR code, by the id in it. */
export const webLogins = perWorld(() => {
  const logins = new Map<string, WebLogin>();
  return {
    all: () => logins.values(),

    create() {
      const uid = randomUUID();
      logins.set(uid, { state: 'waiting', createdAt: Date.now() });
      return uid;
    },

    find(uid: string) {
      const login = logins.get(uid);
      const isOpen = login?.state === 'waiting' || login?.state === 'scanned';
      if (isOpen && Date.now() - login.createdAt > LIFETIME) login.state = 'expired';
      return login;
    },
  };
});

/** The web client's login page, as far as it concerns the phone. */
export function webLoginPage(server: FastifyInstance, world: World) {
  server.get('/web-login', async (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(await readFile(join(__dirname, 'page.html'))),
  );

  server.post('/web-login/codes', async () => {
    const uid = webLogins(world).create();
    return { uid, picture: await drawQrCode(writeQrCode(QrCodeType.SCANNER_LOGIN, uid), { type: 'svg', margin: 0 }) };
  });

  server.get<{ Params: { uid: string } }>(
    '/web-login/codes/:uid',
    ({ params }) => webLogins(world).find(params.uid) ?? { state: 'expired' },
  );
}

/** The phone's side: it tells of the scan, then confirms or refuses for its own user and nobody else. */
export const webLoginChannel: Channel = (socket, { world, user }) => {
  const answer = (reply: ConfirmationReply) => socket.emit('QRCODE_LOGIN_CONFIRM', { invalid: null, loginSucceed: null, ...reply });

  socket.on('QRCODE_LOGIN_CONFIRM', ({ uid, userId, isLogin }: ConfirmationRequest) => {
    const login = webLogins(world).find(uid);
    if (login?.state !== 'waiting' && login?.state !== 'scanned') return answer({ invalid: true });
    if (!user || user.userId !== userId) return answer({ loginSucceed: false });
    if (isLogin === undefined) login.state = 'scanned';
    else if (!isLogin) login.state = 'refused';
    else {
      Object.assign(login, { state: 'confirmed', name: user.name });
      sessions(world).start(user.userId, 'web');
      answer({ loginSucceed: true });
    }
  });
};
