const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const folder = join(root, '.keys');

/** Signs the sandbox's hot updates: made once on each machine, never committed. The app is built with the public half. */
exports.updateKey = () => {
  if (!existsSync(folder)) {
    const places = ['--key-output-directory', folder, '--certificate-output-directory', folder];
    const details = ['--certificate-validity-duration-years', '10', '--certificate-common-name', 'zavine'];
    execFileSync('node_modules/.bin/expo-updates', ['codesigning:generate', ...places, ...details], { cwd: root });
  }
  return readFileSync(join(folder, 'public-key.pem'), 'utf8').replace(/-----.*-----|\s/g, '');
};
