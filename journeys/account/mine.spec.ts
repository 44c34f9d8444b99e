import type { Page } from '@playwright/test';
import type { MemberInfo } from '../../app/im/messages';
import { conversations } from '../../sandbox/messaging/conversations';
import { choose } from '../pickers';
import { expect, test } from '../support';

const openProfile = async (phone: Page) => {
  await phone.getByRole('tab', { name: '我的' }).click();
  await phone.getByRole('button', { name: '我的信息' }).click();
  await expect(phone.getByRole('heading', { name: '我的信息' })).toBeVisible();
};

const row = (phone: Page, title: string) => phone.getByText(title, { exact: true }).filter({ visible: true }).last();

const save = (phone: Page) => phone.getByRole('button', { name: '保存' }).click();

test('name, gender and e-mail are changed, and still so after a reload', async ({ signIn, sandbox }) => {
  const phone = await signIn(2);
  await expect(phone.getByRole('tab', { name: /\d.*消息/ })).toBeVisible();
  await openProfile(phone);

  await row(phone, '姓名').click();
  await phone.getByLabel('姓名').fill('李');
  await expect(phone.getByText('姓名格式不正确')).toBeVisible();
  await save(phone);
  await phone.getByLabel('姓名').fill('李大明');
  await save(phone);
  await expect(row(phone, '李大明')).toBeVisible();
  const namesInChats = () => {
    const entries = [...conversations(sandbox.world).of('u0002')].flatMap(({ attributes }) => attributes.memberInfo as MemberInfo[]);
    return new Set(entries.filter((entry) => entry?.id === 'u0002').map(({ name }) => name));
  };
  await expect.poll(namesInChats).toEqual(new Set(['李大明']));

  await choose(row(phone, '性别'), '女');
  await expect(phone.getByText('女', { exact: true })).toBeVisible();

  await row(phone, '邮箱').click();
  await phone.getByLabel('邮箱').fill('li.ming@school');
  await expect(phone.getByText('邮箱格式不正确')).toBeVisible();
  await phone.getByLabel('邮箱').fill('');
  await save(phone);
  await expect(phone.getByRole('heading', { name: '我的信息' })).toBeVisible();

  await phone.reload();
  await openProfile(phone);
  await expect(row(phone, '李大明')).toBeVisible();
  await expect(phone.getByText('女', { exact: true })).toBeVisible();
  await expect(phone.getByText('@')).toHaveCount(0);
});

test('a photo is cropped to a round avatar, which the card shows too', async ({ signIn, sandbox }) => {
  const phone = await signIn(3);
  await openProfile(phone);
  await row(phone, '头像').click();
  const chooser = phone.waitForEvent('filechooser');
  await phone.getByText('从相册中选择一张').click();
  const picture = await phone.screenshot({ clip: { x: 0, y: 0, width: 390, height: 200 } });
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture });
  await phone.getByRole('button', { name: '选择' }).click();

  const [, , person] = sandbox.world.school.people;
  await expect.poll(() => person.avatar).toContain('/files/tavro');
  const stored = await phone.request.get(person.avatar);
  expect(stored.ok()).toBe(true);
  await phone.getByLabel('返回').click();
  await phone.getByText('二维码名片').click();
  await expect(phone.locator(`img[src="${person.avatar}"]`).last()).toBeAttached();
});
