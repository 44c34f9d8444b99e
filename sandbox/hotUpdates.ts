import { createHash, createSign, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import app from '../app.json';
import type { UpdateMetadata } from '../app/native/hotUpdateClient';
import { perWorld, type World } from './world';

const BUILDS = join(__dirname, '../dist');
const PRIVATE_KEY = join(__dirname, '../.keys/private-key.pem');

type UpdatePlatform = 'web' | 'android' | 'ios';

interface Asset {
  key: string;
  hash: string;
  contentType: string;
  fileExtension?: string;
}

interface Update {
  id: string;
  platform: UpdatePlatform;
  deploymentKey: string;
  runtimeVersion: string;
  createdAt: string;
  metadata: UpdateMetadata;
  launchAsset: Asset;
  assets: Asset[];
  /** Signs the update with a foreign key, so that every app must refuse it. */
  forged?: boolean;
}

export type Publication = Pick<Update, 'deploymentKey' | 'metadata' | 'forged'>;

const sign = (text: string) => createSign('RSA-SHA256').update(text).sign(readFileSync(PRIVATE_KEY), 'base64');

/** Published script bundles, newest first. */
export const hotUpdates = perWorld(() => {
  const published: Update[] = [];
  const files = new Map<string, Buffer>();

  /** The app's script finds its pictures by this key. */
  function keep(content: Buffer, contentType: string, fileExtension?: string): Asset {
    const hash = createHash('sha256').update(content).digest('base64url');
    files.set(hash, content);
    return { key: createHash('md5').update(content).digest('hex'), hash, contentType, fileExtension };
  }

  function add(update: Omit<Update, 'id' | 'createdAt' | 'runtimeVersion'>) {
    published.unshift({ id: randomUUID(), createdAt: new Date().toISOString(), runtimeVersion: app.expo.version, ...update });
  }

  return {
    published,
    files,

    publish(publication: Publication, script: string) {
      add({ ...publication, platform: 'web', launchAsset: keep(Buffer.from(script), 'text/javascript'), assets: [] });
    },

    /** Publishes what `expo export` made for a phone. */
    publishBuild(publication: Publication, platform: 'android' | 'ios') {
      const read = (path: string) => readFileSync(join(BUILDS, platform, path));
      const { bundle, assets } = JSON.parse(read('metadata.json').toString()).fileMetadata[platform];
      add({
        ...publication,
        platform,
        launchAsset: keep(read(bundle), 'application/javascript'),
        assets: assets.map(({ path, ext }: { path: string; ext: string }) => keep(read(path), 'application/octet-stream', `.${ext}`)),
      });
    },
  };
});

/** The phones' update client and the browser read the same signed manifests. */
export function attachHotUpdates(server: FastifyInstance, world: World) {
  server.get('/hot-updates', ({ headers }, reply) => {
    reply.headers({ 'expo-protocol-version': '1', 'expo-sfv-version': '0', 'cache-control': 'private, max-age=0' });
    const newest = hotUpdates(world).published.find(
      (update) =>
        update.platform === headers['expo-platform'] &&
        update.deploymentKey === headers['expo-channel-name'] &&
        update.runtimeVersion === headers['expo-runtime-version'],
    );
    if (!newest || newest.id === headers['expo-current-update-id']) return reply.code(204).send();
    const { deploymentKey: _key, platform: _platform, forged, launchAsset, assets, ...rest } = newest;
    const locate = (asset: Asset) => ({ ...asset, url: `http://${headers.host}/hot-updates/${asset.hash}` });
    const manifest = JSON.stringify({ ...rest, launchAsset: locate(launchAsset), assets: assets.map(locate), extra: {} });
    return reply
      .header('expo-signature', `sig="${sign(forged ? 'something else' : manifest)}", keyid="main", alg="rsa-v1_5-sha256"`)
      .type('application/expo+json')
      .send(manifest);
  });

  server.get<{ Params: { hash: string } }>('/hot-updates/:hash', ({ params }, reply) => {
    const file = hotUpdates(world).files.get(params.hash);
    return file ? reply.type('application/octet-stream').send(file) : reply.code(404).send();
  });
}
