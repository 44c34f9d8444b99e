import { connectSandbox } from '../../../sandbox/inProcess';
import { organisationsOf } from '../../../sandbox/school/membership';
import { getOwnName } from './ownName';

test('a part-time teacher fills in forms under the name of the institution that is open', async () => {
  const { signIn, world } = connectSandbox();
  const place = world.school.people.findIndex(({ name }) => name === '陈思雨');
  const names = new Set<string>();
  for (const { id } of organisationsOf(world.school, world.school.people[place].userId)) {
    await signIn(place + 1, id);
    names.add(await getOwnName());
  }
  expect([...names]).toEqual(['陈思雨', '陈思雨（兼职）']);
});
