import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { updateKey } from './updateKey.js';

export const root = fileURLToPath(new URL('..', import.meta.url));

const run = (command, ...args) => execFileSync(command, args, { cwd: root, stdio: 'inherit' });

/** Installs the packages where they are missing or older than the lock file. */
export function installPackages() {
  const stamp = `${root}node_modules/.installed`;
  const wanted = createHash('sha256')
    .update(readFileSync(`${root}package-lock.json`))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages …');
  run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
  writeFileSync(stamp, wanted);
}

const onPath = (command) => spawnSync('which', [command], { encoding: 'utf8' }).stdout?.trim();

export const findBrowser = () =>
  process.env.CHROMIUM_PATH ||
  ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map(onPath).find(Boolean);

/** A Chromium for the journeys: the system's own, or one installed now. Returns nothing for Playwright's own build. */
export function installBrowser() {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing Chromium …');
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    run('apt-get', 'update', '-qq');
    const packages = ['chromium-headless-shell', 'fonts-noto-cjk', 'fonts-noto-color-emoji'];
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...packages);
    return findBrowser();
  }
  run('npx', 'playwright', 'install', '--only-shell', 'chromium');
}

/** Stops the build tools from contacting their makers. */
export const environment = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_BUILD_TYPE: process.env.EXPO_PUBLIC_BUILD_TYPE || 'releasestaging',
  get EXPO_PUBLIC_UPDATE_PUBLIC_KEY() {
    return process.env.EXPO_PUBLIC_UPDATE_PUBLIC_KEY || updateKey();
  },
};
