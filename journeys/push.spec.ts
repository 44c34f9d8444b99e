import { messenger } from '../sandbox/messaging/messenger';
import { sendPush } from '../sandbox/push';
import { expect, test } from './support';

/** 刘洋 writes to 王静, and the sandbox sends the push notice to her phone. */
const writeTo = ({ world }: { world: Parameters<typeof messenger>[0] }) => {
  const [reader, writer] = [world.school.people[0], world.school.people[3]];
  const { chat, say } = messenger(world);
  const conversation = chat(reader.userId, writer.userId);
  const message = say(conversation, writer.userId, '明天的课改到三点');
  const extraParams = JSON.stringify({ conversationId: conversation.id, messageId: message.id });
  return { title: writer.name, alert: '明天的课改到三点', screen: 'ChatScreen', extraParams };
};

test('a notice that nobody has tapped takes no half-written text away', async ({ sandbox, signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: '李明' }).first().click();
  const input = phone.getByLabel('消息', { exact: true });
  await input.fill('我正在写');
  sendPush(sandbox.world, writeTo(sandbox));
  await phone.waitForTimeout(1500);
  await expect(phone.getByRole('heading', { name: '李明' })).toBeVisible();
  await expect(input).toHaveValue('我正在写');
  await phone.getByRole('link', { name: '返回' }).filter({ visible: true }).click();
  await expect(phone.getByRole('button', { name: '刘洋' }).first()).toContainText('明天的课改到三点');
});

test('a tapped notice starts the app and opens its chat when the session is ready', async ({ sandbox, signIn }) => {
  const phone = await signIn(1);
  await phone.goto('about:blank');
  await phone.goto(`${sandbox.url}/#notice=${encodeURIComponent(JSON.stringify(writeTo(sandbox)))}`);
  await expect(phone.getByRole('heading', { name: '刘洋' })).toBeVisible();
  await expect(phone.getByText('明天的课改到三点').filter({ visible: true })).toBeVisible();
});
