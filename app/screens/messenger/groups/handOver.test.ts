/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { startMessaging } from '../../../../sandbox/messaging/testPhone';
import { getManager, handOver } from './handOver';

test.each([
  ['an ordinary member becomes a manager', ['old', 'a', 'b'], 'new', ['a', 'b', 'new']],
  ['a manager keeps their place', ['old', 'a', 'new', 'b'], 'new', ['a', 'new', 'b']],
])('of the managers after another owner, %s', (_, managers, owner, expected) => {
  expect(getManager(managers, owner, 'old')).toEqual(expected);
});

test('the phone of the new owner hears of it, and lets them write in a silenced group', async () => {
  const [old, heir] = ['u0030', 'u0029'];
  const phone = await startMessaging();
  await phone.signIn(old);
  const group = phone.people.group({ members: [old, heir], isMutedAll: true });
  const other = await phone.otherPhone(heir);
  const known = await other.getConversation(group.id);
  const told = new Promise((resolve) => (known as any).once('infoupdated', resolve));
  await handOver(await phone.open(group), heir);
  await told;
  expect(known.get('managers')).toEqual([heir]);
  expect(group.creator).toBe(heir);
  await other.close();
  await phone.close();
});
