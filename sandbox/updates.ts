import type { FastifyInstance } from 'fastify';
import app from '../app.json';
import type { VersionRecord } from '../app/services/updates/updater';
import { attachHotUpdates } from './hotUpdates';
import { perWorld, type World } from './world';

/** What the newest native package is, for every channel and platform. */
export const nativeVersion = perWorld(() => ({
  record: { versionName: app.expo.version, releaseInfo: '全新的塔弗罗·云', deleteApp: '1' } as VersionRecord,
}));

/** Native update records and signed hot updates. */
export function updates(server: FastifyInstance, world: World) {
  server.get('/velku/:channel/:file', () => ({ versionCode: null, link: null, ...nativeVersion(world).record }));
  attachHotUpdates(server, world);
}
