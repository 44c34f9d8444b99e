import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { readPng } from '../../app/native/png';
import { choose } from '../pickers';
import { expect, test } from '../support';

test.use({ viewport: { width: 360, height: 740 } });

const [ADVISER, OWNER, SHARER] = [11, 12, 13];

const text = (phone: Page, label: string) => phone.getByText(label, { exact: true });

async function openTile(phone: Page, name: string) {
  await text(phone, '工作').click();
  await phone.getByRole('button', { name, exact: true }).click();
}

async function pickTags(phone: Page, ...names: string[]) {
  // The ball of the testers' tool may cover the button.
  await phone.getByRole('button', { name: '编辑家长标签' }).press('Enter');
  for (const name of names) await text(phone, name).click();
  await text(phone, '确定').click();
}

async function pickStaff(phone: Page, row: string, name: string) {
  await text(phone, row).click();
  await phone.getByPlaceholder('搜索').fill(name);
  await text(phone, name).last().click();
  await phone.getByText(/^确认\(1/).click();
  await text(phone, '确定').click();
}

async function findParent(phone: Page, name: string) {
  await openTile(phone, '我的家长');
  await expect(text(phone, name)).toBeVisible();
}

test('a known number is refused; a new parent is entered with all that is known, and found by whoever looks after them', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(ADVISER);
  const { families } = sandbox.world.school;
  const known = families.length;
  await openTile(phone, '信息录入');
  await phone.getByLabel('家长姓名').fill('欧阳小芳');
  await phone.getByLabel('联系方式').pressSequentially(families[0].phone);
  await expect(text(phone, '该电话号码已存在')).toBeVisible();
  await expect(phone.getByLabel('联系方式')).toBeFocused();
  await choose(text(phone, '信息来源'), '线上广告');
  await text(phone, '提交').click();
  await phone.getByLabel('联系方式').fill('13512345678');
  await expect(text(phone, '该电话号码已存在')).toBeHidden();

  await pickTags(phone, '高意向', '师资', '价格');
  await phone.getByRole('button', { name: '编辑家长备注标签' }).click();
  await phone.getByPlaceholder('输入备注标签').fill('周末有空 老邻居');
  await text(phone, '确认').click();
  await text(phone, '保存').click();
  await expect(text(phone, '老邻居')).toBeVisible();
  await pickStaff(phone, '家长负责人', sandbox.world.school.people[OWNER - 1].name);
  await pickStaff(phone, '共享人', sandbox.world.school.people[SHARER - 1].name);
  await text(phone, '提交').click();
  await expect(text(phone, '录入成功')).toBeVisible();
  await expect(phone.getByLabel('家长姓名')).toHaveValue('');
  await expect(text(phone, '老邻居')).toHaveCount(0);
  expect(families).toHaveLength(known + 1);

  for (const person of [OWNER, SHARER]) await findParent(await signIn(person), '欧阳小芳');
});

test('a parent scans the code and stands in the library with what it was made for', async ({ signIn, openPhone, sandbox }) => {
  const phone = await signIn(ADVISER);
  await openTile(phone, '二维码录入');
  await pickTags(phone, '一般');
  await choose(text(phone, '信息来源'), '朋友介绍');
  await pickStaff(phone, '家长负责人', sandbox.world.school.people[OWNER - 1].name);
  await text(phone, '提交').click();
  await expect(text(phone, '二维码')).toBeVisible();
  const { data, width, height } = readPng(await phone.screenshot());
  const link = jsQR(data, width, height)!.data;

  const parent = await openPhone();
  await parent.goto(link);
  await parent.getByLabel('姓名').fill('司马先生');
  await parent.getByLabel('手机号').fill(sandbox.world.school.families[0].phone);
  await parent.getByRole('button', { name: '提交' }).click();
  await expect(parent.getByText('该电话号码已存在')).toBeVisible();
  await parent.getByLabel('手机号').fill('13612345678');
  await parent.getByRole('button', { name: '提交' }).click();
  await expect(parent.getByText('提交成功')).toBeVisible();
  expect(sandbox.world.school.families.at(-1)).toMatchObject({ infoFrom: 'source1', parentTags: ['1102'] });

  await findParent(await signIn(OWNER), '司马先生');
});
