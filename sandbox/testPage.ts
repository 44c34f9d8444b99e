import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import type { PushPayload } from '../app/native/pushInstallation';
import { deploymentKeys } from '../app/services/settings';
import type { VersionRecord } from '../app/services/updates/updater';
import { control, type Failure } from './control';
import { receivedReports } from './errorReports';
import { hotUpdates, type Publication } from './hotUpdates';
import { sendPush } from './push';
import { scannedForms } from './school/approvals/formTemplates';
import { smsCodes } from './smsCodes';
import { testActions } from './testActions';
import { nativeVersion } from './updates';
import type { World } from './world';

const { toString: drawQrCode } = require('qrcode') as { toString(text: string, options: object): Promise<string> };

const PAGE = join(__dirname, 'testPage.html');

/** The script that the app's page loads. While the app runs from its sources, the script that would be shipped. */
async function currentScript(origin: string) {
  const page = await (await fetch(origin)).text();
  const [, address] = /<script src="([^"]+)"/.exec(page)!;
  const script = await fetch(new URL(address.replaceAll('&amp;', '&').replace('dev=true', 'dev=false'), origin));
  return script.text();
}

/** A page for developers and testers: what the sandbox has seen, and what it shall do next. */
export function testPage(server: FastifyInstance, world: World) {
  server.get('/sandbox', (_request, reply) => reply.type('text/html').send(readFileSync(PAGE)));
  server.get('/sandbox/sms-codes', () => smsCodes(world).sent);
  server.get('/sandbox/error-reports', () => receivedReports(world));
  server.get('/sandbox/form-codes', () =>
    Promise.all(
      world.school.formTemplates
        .filter(({ id }) => scannedForms.includes(id))
        .map(async ({ id, name }) => ({
          name,
          picture: await drawQrCode(JSON.stringify({ formId: id, QRcode: `code-${id}` }), { type: 'svg', margin: 4 }),
        })),
    ),
  );
  server.get('/sandbox/deployments', () =>
    Object.entries(deploymentKeys).flatMap(([platform, keys]) =>
      Object.entries(keys).map(([buildType, key]) => ({ name: `${platform} ${buildType}`, key })),
    ),
  );

  server.get('/sandbox/actions', () =>
    testActions.map(({ run: _run, fields, ...action }) => ({
      ...action,
      fields: fields.map(({ options, ...field }) => ({ ...field, options: options?.(world) })),
    })),
  );
  server.post('/sandbox/actions/:name', async ({ params, body }, reply) => {
    const action = testActions.find(({ name }) => name === (params as { name: string }).name);
    if (!action) return reply.code(404).send({ message: 'There is no such action' });
    return { message: (await action.run(world, body as Record<string, string>)) ?? 'done' };
  });

  const post = <Body>(name: string, act: (body: Body, origin: string) => unknown) =>
    server.post(`/sandbox/${name}`, async ({ body, headers }, reply) => {
      await act(body as Body, `http://${headers.host}`);
      return reply.code(204).send();
    });

  post<Failure>('failures', (failure) => control(world).failures.push(failure));
  post<{ delay: number }>('network', ({ delay }) => (control(world).delay = delay));
  post<PushPayload>('push', (notice) => sendPush(world, notice));
  post<VersionRecord>('native-version', (record) => (nativeVersion(world).record = record));
  post<Publication & { platform: 'web' | 'android' | 'ios' }>('hot-updates', async ({ platform, ...publication }, origin) => {
    if (platform === 'web') hotUpdates(world).publish(publication, await currentScript(origin));
    else hotUpdates(world).publishBuild(publication, platform);
  });
}
