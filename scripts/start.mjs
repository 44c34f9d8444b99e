import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { connect, createServer } from 'node:net';
import { environment, installPackages, root } from './install.mjs';

await installPackages();

const port = Number(process.env.PORT || 4000);
const ports = [port, port + 1, port + 2].map(String);
const [, bundlerPort, sandboxPort] = ports;

const isFree = async (wanted) => {
  const server = createServer().listen(wanted, '0.0.0.0');
  const free = await once(server, 'listening').then(
    () => true,
    () => false,
  );
  server.close();
  return free;
};

for (const wanted of ports) {
  if (await isFree(wanted)) continue;
  console.error(`Port ${wanted} is in use. Choose another with PORT: PORT=5000 npm start takes 5000 to 5002.`);
  process.exit(1);
}

/** Browsers follow the code past the sandbox. So they go on with that while it starts anew, and their other requests wait for it. */
function letIn(browser) {
  browser.on('error', () => {});
  browser.once('data', (beginning) => {
    const wanted = /^GET \/(hot|message|expo-dev-plugins)/.test(beginning) ? bundlerPort : sandboxPort;
    browser.pause();
    const knock = () => {
      const program = connect(wanted, () => {
        program.write(beginning);
        program.pipe(browser).pipe(program);
        browser.on('close', () => program.destroy());
      });
      program.on('error', ({ code }) => (code === 'ECONNREFUSED' ? setTimeout(knock, 100) : browser.destroy()));
    };
    knock();
  });
}
createServer(letIn).listen(port, '0.0.0.0');

const bundler = spawn('node_modules/.bin/expo', ['start', '--web', '--port', bundlerPort], {
  cwd: root,
  env: { ...environment, BROWSER: 'none', CI: 'false' },
  stdio: ['ignore', process.env.VERBOSE ? 'inherit' : 'ignore', 'inherit'],
});
const sandbox = spawn('node_modules/.bin/tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts', ...ports], {
  cwd: root,
  // The school's days begin where it lies, wherever this computer stands.
  env: { ...process.env, TZ: 'Asia/Shanghai' },
  stdio: ['ignore', 'inherit', 'inherit'],
});

const stop = (code) => {
  bundler.kill();
  sandbox.kill();
  process.exit(code);
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));
// If one of them ends by itself, something has failed.
for (const program of [bundler, sandbox]) program.on('exit', (code) => stop(code || 1));
