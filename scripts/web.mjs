import { spawnSync } from 'node:child_process';
import { environment, root } from './install.mjs';

/** The build that the journeys run on, in dist/web or in the folder given. */
const folder = process.argv[2] ?? 'dist/web';
const { status } = spawnSync('node_modules/.bin/expo', ['export', '--platform', 'web', '--output-dir', folder], {
  cwd: root,
  env: environment,
  stdio: 'inherit',
});
process.exitCode = status;
