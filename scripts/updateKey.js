const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const folder = join(root, '.keys');

/** Returns the public key for the sandbox's hot updates. The key pair is created once on each machine and never committed. */
exports.updateKey = () => {
  if (!existsSync(folder)) {
    const places = ['--key-output-directory', folder, '--certificate-output-directory', folder];
    const details = ['--certificate-validity-duration-years', '10', '--certificate-common-name', 'zavine'];
    execFileSync('node_modules/.bin/expo-updates', ['codesigning:generate', ...places, ...details], { cwd: root });
  }
  return readFileSync(join(folder, 'public-key.pem'), 'utf8').replace(/-----.*-----|\s/g, '');
};
