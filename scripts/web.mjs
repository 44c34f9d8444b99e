import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import { environment, root } from './install.mjs';

const SCRIPTS = '/_expo/static/js/web/';
/** What a build depends on. Packages change with the lock file. */
const SOURCES = [
  'app',
  'public',
  'scripts/minify.js',
  'app.config.js',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** Builds the app for the browser, with a packed copy of each script, which a phone loads in a third of the time. */
export function build(folder = 'dist/web') {
  const began = new Date();
  const { status } = spawnSync('node_modules/.bin/expo', ['export', '--platform', 'web', '--output-dir', folder], {
    cwd: root,
    env: environment,
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(status ?? 1);
  const scripts = root + folder + SCRIPTS;
  for (const name of readdirSync(scripts)) writeFileSync(`${scripts}${name}.gz`, gzipSync(readFileSync(scripts + name)));
  // What was changed during the build may be missing in it.
  utimesSync(`${root}${folder}/index.html`, began, began);
}

function changedAt(path) {
  const { mtimeMs } = statSync(path);
  if (!statSync(path).isDirectory()) return /\.test\.tsx?$/.test(path) ? 0 : mtimeMs;
  return Math.max(mtimeMs, ...readdirSync(path).map((name) => changedAt(`${path}/${name}`)));
}

/** The journeys begin with this: without it they would pass on what the app did before. */
export default function buildChanges() {
  const page = `${root}dist/web/index.html`;
  if (!existsSync(page) || SOURCES.some((source) => changedAt(root + source) > changedAt(page))) build();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) build(process.argv[2]);
