import type { Page } from '@playwright/test';
import { ResponseErrorCode } from '../../app/services/http/refusal';
import { control } from '../../sandbox/control';
import { expect, test } from '../support';

test.use({ viewport: { width: 360, height: 740 } });

const text = (phone: Page, label: string) => phone.getByText(label, { exact: true });

/** Opens a page of the showcase anew. */
async function openForm(phone: Page, name: string) {
  await phone.goto(`${new URL(phone.url()).origin}/#showcase/${name}`);
  await phone.reload();
}

test('departments are chosen behind a search, and stay when the picker is left without an answer', async ({ signIn }) => {
  const phone = await signIn(1);
  await openForm(phone, '业务控件');
  await text(phone, '部门').click();
  await phone.getByRole('checkbox', { name: '总部 (2人)' }).click();
  await phone.getByPlaceholder('搜索').fill('教学部');
  await phone.getByRole('checkbox', { name: '教学部 (4人)' }).click();
  // The second of two quick taps must not press the form's row below the button.
  const { x, y } = (await text(phone, '确认(2)').boundingBox())!;
  await phone.mouse.click(x + 5, y + 5);
  await phone.waitForTimeout(120);
  await phone.mouse.click(x + 5, y + 5);
  await expect(text(phone, '总部,教学部')).toBeVisible();
  await expect(text(phone, '确定')).toBeHidden();

  await text(phone, '总部,教学部').click();
  await expect(phone.getByRole('checkbox', { name: '教学部 (4人)' })).toBeChecked();
  await expect(phone.getByRole('checkbox', { name: '教学部 (1人)' })).not.toBeChecked();
  await text(phone, '全选').click();
  await phone.getByRole('link', { name: '返回' }).last().click();
  await expect(text(phone, '总部,教学部')).toBeVisible();
});

test('who recommends a family is picked among the staff, and stays it while parents are looked through', async ({ signIn }) => {
  const phone = await signIn(1);
  await openForm(phone, '推荐单');
  await text(phone, '推荐人').click();
  await phone.getByRole('radio', { name: '李明' }).click();
  await text(phone, '家长').click();
  await expect(phone.getByRole('radio', { name: '李建军' })).toBeVisible();
  await phone.getByPlaceholder('搜索名字').last().fill('没有的人');
  await phone.getByPlaceholder('搜索名字').last().press('Enter');
  await expect(phone.getByText('没有找到相关结果~')).toBeVisible();
  await text(phone, '确定').dblclick();
  await expect(text(phone, '李明')).toBeVisible();
});

test('whoever enters is found by two letters; a list that does not load changes nothing', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openForm(phone, '入职');
  await text(phone, '入职人员姓名').click();
  await phone.getByPlaceholder('搜索').fill('LW');
  await phone.getByRole('checkbox', { name: '梁伟' }).dblclick();
  await expect(text(phone, '13800138022')).toBeVisible();

  const body = { code: ResponseErrorCode.SUB_ADMIN_AUTH };
  control(sandbox.world).failures.push({ path: 'user/list', status: 400, body, times: 1 });
  await text(phone, '梁伟').click();
  await expect(text(phone, '暂无权限')).toBeVisible();
  await text(phone, '确认(0/1)').click();
  await expect(text(phone, '梁伟')).toBeVisible();
  await expect(text(phone, '13800138022')).toBeVisible();
});
