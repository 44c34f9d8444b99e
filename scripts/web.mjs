import { spawnSync } from 'node:child_process';
import { environment, root } from './install.mjs';

/** The build that the journeys run on, in dist/web. */
const { status } = spawnSync('node_modules/.bin/expo', ['export', '--platform', 'web', '--output-dir', 'dist/web'], {
  cwd: root,
  env: environment,
  stdio: 'inherit',
});
process.exitCode = status;
