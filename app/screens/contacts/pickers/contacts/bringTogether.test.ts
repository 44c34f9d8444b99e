/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { service } from '../../../../../sandbox/messaging/service';
import { startMessaging } from '../../../../../sandbox/messaging/testPhone';
import { createGroup } from './bringTogether';

const [ME, OTHER, THIRD] = ['u0030', 'u0029', 'u0028'];

test('a group is made once, also when the link broke before the answer; later the same people may want another one', async () => {
  const phone = await startMessaging();
  await phone.signIn(ME);
  const people = [OTHER, THIRD].map((id) => ({ id, name: id }));
  const { create } = service(phone.world);
  const creating = jest.spyOn(service(phone.world), 'create').mockImplementationOnce((...call) => {
    phone.people.cut(ME);
    return create.apply(service(phone.world), call);
  });
  const group = await createGroup(people);
  expect(creating).toHaveBeenCalledTimes(1);
  expect([...group.members].sort()).toEqual([THIRD, OTHER, ME]);
  expect((await createGroup(people)).id).not.toBe(group.id);
  await phone.close();
});
