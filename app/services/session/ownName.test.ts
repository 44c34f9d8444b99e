import { control } from '../../../sandbox/control';
import { connectSandbox } from '../../../sandbox/inProcess';
import { organisationsOf } from '../../../sandbox/school/membership';
import { ResponseErrorCode } from '../http/refusal';
import { getOwnName } from './ownName';

test('while the institution’s own name for somebody does not load, forms bear the one that they registered with', async () => {
  const { signIn, world } = connectSandbox();
  await signIn(1);
  const fail = (status: number, code?: ResponseErrorCode) =>
    control(world).failures.push({ path: 'level/me', status, body: { code }, times: 1 });
  fail(500);
  expect(await getOwnName()).toBe('王静');
  fail(400, ResponseErrorCode.TOKEN_EXPIRE);
  await expect(getOwnName()).rejects.toThrow();
});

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
