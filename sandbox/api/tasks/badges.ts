import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { storage } from '../../objectStorage';
import { perWorld } from '../../world';

const FOLDER = join(__dirname, '../../school/tasks/badges');

/** The pictures of certificates. */
export const badges = perWorld((world) => {
  for (const file of readdirSync(FOLDER))
    storage(world).files.set(`badges/${file}`, { content: readFileSync(join(FOLDER, file)), type: 'image/png', isPrivate: false });
  return { addressOf: (origin: string, name: string) => `${origin}/files/badges/${name}.png` };
});
