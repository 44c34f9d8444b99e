import { back, expect, loseReply, shown, test } from '../support';

test('down the tree two levels and back by a crumb', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('button', { name: '组织架构' }).click();
  await phone.getByRole('button', { name: '朝阳校区' }).click();
  await phone.getByRole('button', { name: '教学部' }).click();
  await expect(phone.getByRole('heading', { name: '塔弗罗教育' })).toBeVisible();
  await expect(phone.getByRole('button', { name: '张晓慧' })).toBeVisible();

  await phone.getByRole('button', { name: '组织架构>' }).click();
  await expect(phone.getByText('组织架构展示你在企业中归属的所有机构以及你人员数据范围中的所有机构')).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).click();
  await expect(phone.getByRole('button', { name: '企业邀请' })).toBeVisible();
});

test('an accepted invitation brings the new institution; one that was taken back says so', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('button', { name: '企业邀请' }).click();
  await phone.getByRole('button', { name: '同意' }).first().click();
  await expect(phone.getByText('已同意')).toBeVisible();

  await phone.getByRole('button', { name: '同意' }).click();
  await expect(phone.getByText('该邀请已被撤回')).toBeVisible();
  await phone.getByText('确定').click();
  await expect(phone.getByText('启明外国语学校')).toBeHidden();

  await phone.getByRole('link', { name: '返回' }).click();
  await expect(phone.getByText('晨星艺术中心').last()).toBeVisible();
  await expect(phone.getByRole('button', { name: '组织架构' })).toHaveCount(2);
});

test('a new institution stands on the contacts home, also when its reply got lost', async ({ signIn }) => {
  const phone = await signIn(4);
  await phone.getByRole('button', { name: '创建企业' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect(phone.getByText('真实姓名不能为空')).toBeVisible();
  await phone.getByPlaceholder('请填写真实名称').fill('新苗教育');
  await loseReply(phone, 'api/tenant');
  await phone.getByText('确定', { exact: true }).click();
  await expect(phone.getByText('网络错误')).toBeVisible();
  await phone.getByText('确定', { exact: true }).click();
  await expect(phone.getByText(/^上次提交/)).toBeVisible();
  await phone.getByText('取消', { exact: true }).click();
  await back(phone);
  await phone.getByText('放弃', { exact: true }).click();
  await expect(shown(phone, '新苗教育')).toBeVisible();

  await phone.getByRole('button', { name: '创建企业' }).click();
  await phone.getByPlaceholder('请填写真实名称').fill('新芽教育');
  await phone.getByText('确定', { exact: true }).click();
  await phone.getByText('再次提交').click();
  await expect(phone.getByText('创建成功')).toBeVisible();
  await expect(shown(phone, '新芽教育')).toBeVisible();
  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();
});

test('colleagues are found by name, and the search says when nobody is', async ({ signIn }) => {
  const phone = await signIn(31);
  await phone.getByRole('button', { name: '组织架构' }).click();
  await phone.getByRole('search').click();
  const search = phone.getByPlaceholder('请输入姓名').last();
  await search.fill('阿依古丽·买买提');
  await search.press('Enter');
  await phone.getByRole('button', { name: '个人信息' }).click();
  await expect(phone.getByText('后勤')).toBeVisible();
  await phone.getByRole('button', { name: '返回' }).click();

  await search.fill('欧阳');
  await search.press('Enter');
  await expect(phone.getByText('未查询到相关联系人')).toBeVisible();
});
