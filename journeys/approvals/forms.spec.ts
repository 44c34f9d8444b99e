import { choose } from '../pickers';
import { expect, test } from '../support';

test('a form says what is missing until it is typed and chosen', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await phone.goto(`${sandbox.url}/#showcase`);
  await phone.reload();
  const form = phone.getByText('表单', { exact: true }).locator('..');
  const row = (label: string) => form.getByText(label, { exact: true });
  const missing = form.getByText('该字段是必填字段');
  await row('提交').click();
  await expect(missing).toHaveCount(8);

  await form.getByLabel('学生姓名').fill('欧阳晨曦');
  await form.getByLabel('备注', { exact: true }).fill('对花生过敏');
  await form.getByLabel('报销金额').fill('120.5');
  await expect(form.getByText('壹佰贰拾元伍角')).toBeVisible();

  await choose(row('年级'), '四年级');
  await expect(row('四年级')).toBeVisible();
  await row('兴趣科目').click();
  await phone.getByRole('checkbox', { name: '英语' }).click();
  await phone.getByRole('checkbox', { name: '化学' }).click();
  await phone.getByText('确定', { exact: true }).last().click();
  await expect(phone.getByRole('checkbox', { name: '英语' })).toHaveCount(0);
  await expect(form.getByText('英语、化学')).toBeVisible();

  await choose(row('出生日期'), '2019年', '5月', '31日');
  await expect(form.getByText('2019-05-31')).toBeVisible();
  await choose(row('开始时间'), '2026年', '3月', '1日', '08时', '00分');
  await choose(row('结束时间'), '2026年', '3月', '1日', '09时', '30分');
  await expect(form.getByText('1小时 30分')).toBeVisible();
  await row('提交').click();
  await expect(missing).toHaveCount(0);
});
