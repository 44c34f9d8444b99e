import { choose } from './pickers';
import { expect, test } from './support';

test('a form says what is missing until it is typed and chosen', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await phone.goto(`${sandbox.url}/#showcase`);
  await phone.reload();
  const missing = phone.getByText('该字段是必填字段');
  await phone.getByText('提交', { exact: true }).click();
  await expect(missing).toHaveCount(8);

  await phone.getByLabel('学生姓名').fill('欧阳晨曦');
  await phone.getByLabel('备注', { exact: true }).fill('对花生过敏');
  await phone.getByLabel('报销金额').fill('120.5');
  await expect(phone.getByText('壹佰贰拾元伍角')).toBeVisible();

  await choose(phone, '年级', '四年级');
  await expect(phone.getByText('四年级', { exact: true })).toBeVisible();
  await phone.getByText('兴趣科目', { exact: true }).click();
  await phone.getByRole('checkbox', { name: '英语' }).click();
  await phone.getByRole('checkbox', { name: '化学' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect(phone.getByText('英语、化学')).toBeVisible();

  await choose(phone, '出生日期', '2019年', '5月', '31日');
  await expect(phone.getByText('2019-05-31')).toBeVisible();
  await choose(phone, '开始时间', '2026年', '3月', '1日', '08时', '00分');
  await choose(phone, '结束时间', '2026年', '3月', '1日', '09时', '30分');
  await expect(phone.getByText('1小时 30分')).toBeVisible();
  await phone.getByText('提交', { exact: true }).click();
  await expect(missing).toHaveCount(0);
});
