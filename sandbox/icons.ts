import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { storage } from './objectStorage';
import { perWorld } from './world';

const FOLDER = join(__dirname, 'school/icons');

/** The pictures of the functions and forms on the workbench. */
export const icons = perWorld((world) => {
  for (const file of readdirSync(FOLDER))
    storage(world).files.set(`icons/${file}`, { content: readFileSync(join(FOLDER, file)), type: 'image/png', isPrivate: false });
  return { addressOf: (origin: string, name: string) => `${origin}/files/icons/${name}.png` };
});
