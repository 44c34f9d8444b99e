/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { service } from '../../../../../sandbox/messaging/service';
import { startMessaging } from '../../../../../sandbox/messaging/testPhone';
import { isLost } from '../../../../services/http/refusal';
import { addMembers, createGroup } from './bringTogether';

const [ME, OTHER, THIRD] = ['u0030', 'u0029', 'u0028'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterAll(() => phone.close());

test('when the link breaks before the answer, a group counts as one that may be there', async () => {
  const people = [OTHER, THIRD].map((id) => ({ id, name: id }));
  const { create } = service(phone.world);
  jest.spyOn(service(phone.world), 'create').mockImplementationOnce((...call) => {
    phone.people.cut(ME);
    return create.apply(service(phone.world), call);
  });
  expect(isLost(await createGroup(people).catch((error) => error))).toBe(true);
  expect([...(await createGroup(people)).members].sort()).toEqual([THIRD, OTHER, ME]);
});

test('whom two managers invite at the same moment is announced once, and again after leaving and coming back', async () => {
  const group = phone.people.group({ members: [ME, OTHER] });
  const invite = async () => addMembers(await phone.open(group), [{ id: THIRD, name: '孙浩' }]);
  await Promise.all([invite(), invite()]);
  expect(group.messages).toHaveLength(1);
  service(phone.world).removeMembers(group, [THIRD], THIRD);
  await invite();
  expect(group.messages).toHaveLength(2);
});
