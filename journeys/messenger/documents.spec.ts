import { MsgType } from '../../app/im/constants';
import { messenger } from '../../sandbox/messaging/messenger';
import { storage } from '../../sandbox/objectStorage';
import { expect, test } from '../support';

test('a document of a chat is previewed and downloaded under its own name', async ({ signIn, sandbox }) => {
  const { url, world } = sandbox;
  storage(world).files.set('messages/plan/plan.docx', { content: Buffer.from('第一周'), type: 'application/msword', isPrivate: false });
  const metaData = { name: '../复习计划.docx', size: 2_000_000 };
  const { chat, say } = messenger(world);
  const file = { objId: 'plan', url: `${url}/messaging/files/plan/plan.docx`, metaData };
  const send = (_lcfile: object) => say(chat('u0001', 'u0002'), 'u0002', { _lctype: MsgType.FILE, _lcfile } as { _lctype: number });
  send({ ...file, metaData: {} });
  send(file);

  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^李明 \[文件\]/ }).click();
  await expect(phone.getByText('未命名文件')).toBeVisible();
  await phone.getByText('复习计划.docx').click();
  await expect(phone.getByText('文件大小：1.9M')).toBeVisible();

  await phone.getByRole('button', { name: '预览' }).click();
  await expect(phone.frameLocator('iframe').getByText('9 字节')).toBeVisible();
  await phone.getByText('关闭').click();

  const download = phone.waitForEvent('download');
  await phone.getByRole('button', { name: '下载' }).click();
  expect((await download).suggestedFilename()).toBe('复习计划.docx');
  await expect(phone.getByText('下载成功')).toBeVisible();
  await expect(phone.getByRole('heading', { name: '李明' })).toBeVisible();
});
