import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { updateKey } from './updateKey.js';

export const root = fileURLToPath(new URL('..', import.meta.url));

const run = (command, ...args) =>
  new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, stdio: 'inherit' });
    child.on('close', (code) => (code === 0 ? resolve() : process.exit(code || 1)));
  });

const packagesOf = (lockFile) => (existsSync(root + lockFile) ? JSON.parse(readFileSync(root + lockFile, 'utf8')).packages : {});

/** Installs the packages where they are missing or others than the lock file names. */
export async function installPackages() {
  // npm keeps a list of what it has installed. Optional packages are for other computers.
  const installed = packagesOf('node_modules/.package-lock.json');
  const isThere = ([path, { version, optional }]) => !path || optional || installed[path]?.version === version;
  if (Object.entries(packagesOf('package-lock.json')).every(isThere)) return;
  console.log('Installing packages …');
  await run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
}

const onPath = (command) => spawnSync('which', [command], { encoding: 'utf8' }).stdout?.trim();

export const findBrowser = () =>
  process.env.CHROMIUM_PATH ||
  ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map(onPath).find(Boolean);

/** Gives the path of the Chromium for the journeys. Where there is none it installs one, and gives a promise. */
export const installBrowser = (packages) => findBrowser() ?? install(packages);

/** Only Playwright's own build needs the packages for that. */
async function install(packages) {
  console.log('Installing Chromium …');
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    await run('apt-get', 'update', '-qq');
    const programs = ['chromium-headless-shell', 'fonts-noto-cjk', 'fonts-noto-color-emoji'];
    await run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...programs);
    return;
  }
  await packages;
  await run('npx', 'playwright', 'install', '--only-shell', 'chromium');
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
