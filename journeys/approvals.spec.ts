import { expect, test } from './support';

test('a head reads a request for sick leave: the pictures close up, who has decided, who gets a copy', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.goto(`${sandbox.url}/#showcase/审批详情`);
  await phone.reload();
  await phone.getByText('待我审批').click();
  await expect(phone.getByText('感冒发烧，医生建议休息两天。')).toBeVisible();
  await expect(phone.getByText('16小时')).toBeVisible();

  await phone.getByLabel('图片2', { exact: true }).click();
  const viewer = phone.getByLabel('图片2/2');
  await expect(viewer).toBeVisible();
  await viewer.click();
  await expect(viewer).toHaveCount(0);

  await expect(phone.getByText('张晓慧（同意）')).toBeVisible();
  await expect(phone.getByText('朱建国')).toHaveCount(0);
  await phone.getByText('抄送人').click();
  await expect(phone.getByText('朱建国')).toBeVisible();
  await expect(phone.getByRole('button', { name: '同意' })).toBeVisible();

  await phone.getByText('全部字段').click();
  await expect(phone.getByText('科技馆研学活动')).toBeVisible();
  await expect(phone.getByText('张晓慧（同意）')).toHaveCount(0);
  await phone.getByText('展开').click();
  await expect(phone.getByText('二次函数练习题.docx')).toBeVisible();
});
