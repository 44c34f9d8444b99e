import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startSandbox } from '.';
import { addLargeInstitution } from './school/largeInstitution';
import { organisationsOf } from './school/membership';
import { PASSWORD } from './school/people';
import { sessions } from './sessions';
import type { World } from './world';

const [port, bundlerPort, ownPort] = process.argv.slice(2).map(Number);

/** Browsers stay logged in when a change of the code starts the sandbox anew. */
function keepLogins(world: World) {
  const file = join(tmpdir(), `sandbox-logins-${port}.json`);
  const { open } = sessions(world);
  if (existsSync(file)) for (const session of JSON.parse(readFileSync(file, 'utf8'))) open.set(session.token, session);
  process.on('exit', () => writeFileSync(file, JSON.stringify([...open.values()])));
  process.on('SIGTERM', () => process.exit());
}

/** The bundler needs a while; the address is worth opening only when it answers. */
async function untilBuilt() {
  const url = `http://localhost:${bundlerPort}`;
  let told = '';
  for (;;) {
    const page = await fetch(url).catch(() => undefined);
    const script = page?.ok && /src="([^"]+\.bundle[^"]*)"/.exec(await page.text())?.[1];
    const answer = script ? await fetch(new URL(script.replaceAll('&amp;', '&'), url)) : undefined;
    if (answer?.ok) return;
    const { message } = answer ? await answer.json() : { message: told };
    if (message !== told) console.error(`\n${message}\n`);
    told = message;
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

/** As many as it takes to have one of each kind. */
const SHOWN = 14;

const inEnglish: Record<string, string> = {
  校长: 'headmaster',
  行政主管: 'office manager',
  教学主管: 'head of teaching',
  数学老师: 'mathematics teacher',
  英语老师: 'English teacher',
  物理老师: 'physics teacher',
  咨询主管: 'head consultant',
  课程顾问: 'consultant',
  前台: 'front desk',
};

function introduce(world: World) {
  const { people, institutions, positions } = world.school;
  const url = `http://localhost:${port}`;
  console.log(`
  塔弗罗·云      ${url}
  SMS codes, failures, push notices, updates:  ${url}/sandbox

  Everybody's password: ${PASSWORD}
`);
  for (const { name, phone, userId } of people.slice(0, SHOWN)) {
    const own = new Set(organisationsOf(world.school, userId).map(({ tenantId }) => tenantId));
    const places = institutions.filter(({ id }) => own.has(id)).map((institution) => institution.name);
    const { title } = positions.find((position) => position.userId === userId)!;
    console.log(`  ${phone}  ${name.padEnd(4, '　')}  ${inEnglish[title].padEnd(20)}  ${places.join('、')}`);
  }
  console.log(`  … and ${people.length - SHOWN} more, up to ${people.at(-1)!.phone}`);
  console.log('\n  The blue gear in the app is the testers’ helper: it shows the build and its requests, and switches the server.\n');
}

async function main() {
  const { world } = await startSandbox({ port: ownPort, app: { bundlerPort } });
  keepLogins(world);
  if (process.env.EXTRA_STAFF) addLargeInstitution(world.school, Number(process.env.EXTRA_STAFF));
  console.log('Building the app …');
  await untilBuilt();
  introduce(world);
}

void main();
