import { spawnSync } from 'node:child_process';
import { environment, root } from './install.mjs';

/** Builds the app for the browser, in dist/web or the given folder. The journeys use it. */
const folder = process.argv[2] ?? 'dist/web';
const { status } = spawnSync('node_modules/.bin/expo', ['export', '--platform', 'web', '--output-dir', folder], {
  cwd: root,
  env: environment,
  stdio: 'inherit',
});
process.exitCode = status;
