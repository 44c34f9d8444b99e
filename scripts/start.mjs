import { spawn } from 'node:child_process';
import { environment, installPackages, root } from './install.mjs';

installPackages();

const port = Number(process.env.PORT || 4000);
const bundlerPort = port + 1;

const bundler = spawn('node_modules/.bin/expo', ['start', '--web', '--port', String(bundlerPort)], {
  cwd: root,
  env: { ...environment, BROWSER: 'none', CI: 'false' },
  stdio: ['ignore', process.env.VERBOSE ? 'inherit' : 'ignore', 'inherit'],
});
const sandbox = spawn('node_modules/.bin/tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts', String(port), String(bundlerPort)], {
  cwd: root,
  stdio: ['ignore', 'inherit', 'inherit'],
});

const stop = () => {
  bundler.kill();
  sandbox.kill();
  process.exit();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
bundler.on('exit', stop);
sandbox.on('exit', stop);
