import { buildConfig } from './buildConfig';
import { currentSettings } from './currentSettings';
import { createHotUpdate, type UpdateMetadata } from './hotUpdateClient';
import { keptUpdate } from './keptUpdate.web';
import { origin } from './origin';

const PUBLIC_KEY = process.env.EXPO_PUBLIC_UPDATE_PUBLIC_KEY || '';
const SERVER = currentSettings.HOT_UPDATE_SERVER || `${origin}/hot-updates`;
const SIGNING = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

/** The parts of an update's manifest that a browser needs; the phone's client reads the same manifest. */
interface Manifest {
  id: string;
  launchAsset: { url: string; hash: string };
  metadata: UpdateMetadata;
}

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

async function isSigned(manifest: BufferSource, signature: string) {
  const key = await crypto.subtle.importKey('spki', bytesOf(PUBLIC_KEY), SIGNING, false, ['verify']);
  return crypto.subtle.verify(SIGNING, key, bytesOf(signature), manifest);
}

async function hashOf(content: BufferSource) {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', content));
  return btoa(String.fromCharCode(...digest))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=/g, '');
}

/** The signature covers only the manifest. The manifest contains the script's hash, so the script is checked against that. */
async function keep({ id, launchAsset, metadata }: Manifest) {
  const script = await (await fetch(launchAsset.url)).arrayBuffer();
  if ((await hashOf(script)) !== launchAsset.hash) throw new Error('The update is not what was signed');
  await keptUpdate.keep({ id, ...metadata }, script);
}

export const hotUpdate = createHotUpdate({
  async find(deploymentKey) {
    const newest = keptUpdate.read() ?? globalThis.runningUpdate;
    const reply = await fetch(SERVER, {
      headers: {
        'expo-platform': 'web',
        'expo-runtime-version': buildConfig.VERSION_NAME,
        'expo-channel-name': deploymentKey || 'none',
        'expo-current-update-id': newest?.id ?? '',
      },
    });
    if (reply.status !== 200) return undefined;
    const body = await reply.arrayBuffer();
    const [, signature = ''] = /sig="([^"]*)"/.exec(reply.headers.get('expo-signature') ?? '') ?? [];
    if (!(await isSigned(body, signature))) throw new Error('The update is not signed by us');
    return () => keep(JSON.parse(new TextDecoder().decode(body)));
  },
  running: () => globalThis.runningUpdate,
  pending() {
    const kept = keptUpdate.read();
    return kept && kept.id !== globalThis.runningUpdate?.id ? kept : undefined;
  },
  clear: keptUpdate.drop,
  restart: () => location.reload(),
});
