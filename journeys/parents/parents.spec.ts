import type { Page } from '@playwright/test';
import { choose } from '../pickers';
import { back, expect, shown, tap, test } from '../support';

/** The tab is the first match: a button below it may have the same name. */
const turnTo = (phone: Page, tab: string) =>
  phone.getByRole('button', { name: tab, exact: true }).filter({ visible: true }).first().click();

async function confirm(phone: Page) {
  await shown(phone, '确定').click();
  await expect(shown(phone, '确定')).toHaveCount(0);
}

async function openParents(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的家长');
  await expect(phone.getByText(/^家长总数\(人\):[1-9]/)).toBeVisible();
}

async function search(phone: Page, text: string) {
  const field = phone.getByPlaceholder('请输入家长姓名/联系方式/学员学校').filter({ visible: true });
  await field.fill(text);
  await field.press('Enter');
}

async function openParent(phone: Page, name: string) {
  await openParents(phone);
  await search(phone, name);
  await expect(shown(phone, '家长总数(人):1')).toBeVisible();
  await phone.getByRole('button', { name, exact: true }).click({ position: { x: 60, y: 110 } });
  await expect(phone.getByRole('heading', { name: '家长详情' })).toBeVisible();
  await expect(phone.getByRole('button', { name: '编辑家长信息' })).toBeVisible();
}

async function pickColleague(phone: Page, name: string) {
  await phone.getByPlaceholder('搜索').click();
  await phone.getByPlaceholder('搜索').fill(name);
  await phone.getByText(name, { exact: true }).filter({ visible: true }).last().click();
  await phone.getByText(/^确认\(/).click();
  await confirm(phone);
}

test('what a consultant writes down about a parent is there the next time, and whoever shares the parent finds them', async ({
  signIn,
}) => {
  const phone = await signIn(11);
  await openParent(phone, '朱桂芳');
  await phone.getByRole('button', { name: /^拨打/ }).first().click();
  await tap(phone, '本地号码拨打');
  await tap(phone, '挂断');
  await expect(phone.getByText(/^呼叫/)).toHaveCount(0);

  await tap(phone, '跟进记录');
  await phone.getByText('电话跟进记录').last().click();
  await confirm(phone);
  await choose(phone.getByText('家长意向'), '很有兴趣');
  await phone.getByLabel('跟进内容').fill('周六来试听数学课');
  await tap(phone, '提交');
  await expect(phone.getByRole('heading', { name: '家长详情' })).toBeVisible();

  await turnTo(phone, '标签');
  await tap(phone, '编辑家长标签');
  await tap(phone, '高意向');
  await tap(phone, '确定');
  await expect(shown(phone, '高意向')).toBeVisible();

  await turnTo(phone, '家长信息');
  await tap(phone, '编辑咨询意向');
  await phone.getByLabel('学生学校').fill('');
  await tap(phone, '保存');
  await expect(phone.getByRole('heading', { name: '家长详情' })).toBeVisible();

  await tap(phone, '编辑共享人');
  await pickColleague(phone, '马晓燕');
  await expect(shown(phone, '马晓燕')).toBeVisible();

  await turnTo(phone, '学员信息');
  await tap(phone, '+添加学生');
  await phone.getByPlaceholder('请输入学员姓名').fill('朱小雨');
  await phone.getByRole('radio', { name: '女' }).click();
  await choose(phone.getByText('请选择学员年级'), '高二');
  await phone.getByPlaceholder('请输入学员学校').fill('育才小学');
  await tap(phone, '确认添加');
  await expect(shown(phone, '朱小雨')).toBeVisible();

  await phone.reload();
  await openParent(phone, '朱桂芳');
  await expect(shown(phone, '马晓燕')).toBeVisible();
  await expect(phone.getByText('学生学校：').locator('..')).toContainText('暂无');
  await turnTo(phone, '学员信息');
  await expect(shown(phone, '年级：高二')).toBeVisible();
  await turnTo(phone, '标签');
  await expect(shown(phone, '高意向')).toBeVisible();
  await turnTo(phone, '跟进记录');
  await phone.getByText('电话跟进记录').filter({ visible: true }).first().click();
  await expect(phone.getByText('周六来试听数学课')).toBeVisible();

  const colleague = await signIn(13);
  await openParent(colleague, '朱桂芳');
  await expect(colleague.getByRole('button', { name: '转让' })).toHaveCount(0);
  await expect(colleague.getByRole('button', { name: '放弃' })).toBeVisible();
});

test('a parent is handed to a colleague, who gives them up: they stand in the library for anybody', async ({ signIn }) => {
  const phone = await signIn(11);
  await openParent(phone, '朱桂芳');
  await tap(phone, '转让');
  await pickColleague(phone, '马晓燕');
  await choose(phone.getByText('转让原因').last(), '岗位调整');
  await tap(phone, '提交');
  await expect(phone.getByText('转让成功')).toBeVisible();
  await expect(phone.getByRole('heading', { name: '家长列表' })).toBeVisible();
  await expect(shown(phone, '家长总数(人):0')).toBeVisible();

  const colleague = await signIn(13);
  await openParent(colleague, '朱桂芳');
  await tap(colleague, '放弃');
  await confirm(colleague);
  await tap(colleague, '提交');
  await expect(colleague.getByText('请选择放弃原因')).toBeVisible();
  await colleague.getByRole('radio', { name: '无效' }).click();
  await tap(colleague, '提交');
  await expect(colleague.getByText('放弃成功')).toBeVisible();
  await expect(colleague.getByRole('heading', { name: '家长列表' })).toBeVisible();

  await back(colleague);
  await tap(colleague, '信息库');
  await expect(colleague.getByRole('button', { name: '未分配' })).toHaveAttribute('aria-selected', 'true');
  await search(colleague, '朱桂芳');
  await expect(colleague.getByText(/^记录总数.*1$/).filter({ visible: true })).toBeVisible();
  await expect(shown(colleague, '朱桂芳')).toBeVisible();
});

test('a filter is opened again with its choices, and reset', async ({ signIn }) => {
  const phone = await signIn(11);
  await openParents(phone);
  const count = phone.getByText(/^家长总数/).filter({ visible: true });
  const everybody = await count.textContent();
  const chosen = phone.locator('[aria-selected=true][role=button]').filter({ visible: true });

  await tap(phone, '筛选');
  for (const name of ['我负责的', '朋友介绍', '师资', '意向程度']) await tap(phone, name);
  await tap(phone, '确定');
  await expect(count).not.toHaveText(everybody!);

  await tap(phone, '筛选');
  await expect(chosen).toHaveText(['我负责的', '朋友介绍', '师资', '意向程度']);
  await tap(phone, '重置');
  await expect(chosen).toHaveCount(0);
  await tap(phone, '确定');
  await expect(count).toHaveText(everybody!);
});
