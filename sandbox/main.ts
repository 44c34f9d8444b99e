import { type Sandbox, startSandbox } from '.';
import { addLargeInstitution } from './school/largeInstitution';
import { organisationsOf } from './school/membership';
import { PASSWORD } from './school/people';

const [port, bundlerPort] = process.argv.slice(2).map(Number);

/** The bundler needs a while; the address is worth opening only when it answers. */
async function untilBuilt(url: string) {
  for (;;) {
    const page = await fetch(url).catch(() => undefined);
    const script = page?.ok && /src="([^"]+\.bundle[^"]*)"/.exec(await page.text())?.[1];
    if (script && (await fetch(new URL(script.replaceAll('&amp;', '&'), url))).ok) return;
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

function introduce({ url, world }: Sandbox) {
  const { people, institutions } = world.school;
  console.log(`
  塔弗罗·云      ${url}
  SMS codes, failures, push notices, updates:  ${url}/sandbox

  Everybody's password is ${PASSWORD}.
`);
  for (const { name, phone, userId } of people.slice(0, 12)) {
    const own = new Set(organisationsOf(world.school, userId).map(({ tenantId }) => tenantId));
    const places = institutions.filter(({ id }) => own.has(id)).map((institution) => institution.name);
    console.log(`  ${phone}  ${name.padEnd(4, '　')}  ${places.join('、')}`);
  }
  console.log(`  … and ${people.length - 12} more, up to ${people.at(-1)!.phone}\n`);
}

async function main() {
  const sandbox = await startSandbox({ port, app: { bundlerPort } });
  if (process.env.EXTRA_STAFF) addLargeInstitution(sandbox.world.school, Number(process.env.EXTRA_STAFF));
  console.log('Building the app …');
  await untilBuilt(sandbox.url);
  introduce(sandbox);
}

void main();
