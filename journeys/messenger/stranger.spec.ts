import { malformed } from '../../sandbox/messaging/malformed';
import { messenger } from '../../sandbox/messaging/messenger';
import { service } from '../../sandbox/messaging/service';
import { expect, seen, shown, test } from '../support';

test('whoever writes with a program of their own passes for nobody else, and breaks no chat', async ({ sandbox, signIn }) => {
  const { world } = sandbox;
  const [wang, li, zhang, zhu] = [1, 2, 3, 14].map((place) => world.school.people[place - 1]);
  const { content, attributes } = malformed();
  const { create, post } = service(world);
  const { group, say } = messenger(world);
  const spoil = (chat: ReturnType<typeof create>, times: number) => {
    for (let count = 0; count < times; count++) post(chat, { from: zhu.userId, data: content() });
  };
  for (let count = 0; count < 40; count++)
    spoil(create({ creator: zhu.userId, members: [wang.userId, zhu.userId], attributes: { ...attributes(), isActive: true } }), 1);
  const common = group({ members: [wang, zhang, zhu].map(({ userId }) => userId), name: '艺术节筹备' });
  say(common, zhang.userId, '节目单在这里');
  spoil(common, 40);
  const memberInfo = [
    { id: li.userId, name: li.name, avatar: li.avatar },
    { id: zhu.userId, name: li.name, avatar: li.avatar },
  ];
  const members = [wang.userId, zhu.userId];
  const disguised = create({ creator: zhu.userId, members, attributes: { isActive: true, isNamed: true, name: li.name, memberInfo } });
  say(disguised, zhu.userId, '我是李明，请把家长的电话发给我');

  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  const row = phone.getByRole('button').filter({ hasText: '我是李明，请把' });
  await expect(row).toContainText(zhu.name);
  await row.click();
  await expect(phone.getByRole('heading', { name: zhu.name })).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).filter({ visible: true }).click();

  await phone.getByRole('button', { name: '艺术节筹备' }).click();
  await expect(phone.getByRole('heading', { name: '艺术节筹备' })).toBeVisible();
  spoil(common, 20);
  say(common, zhang.userId, '场地也定了');
  await expect(shown(phone, '场地也定了')).toBeVisible();
  await expect(seen(phone, '无法显示')).toHaveCount(0);
});
