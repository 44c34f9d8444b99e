import type { Page } from '@playwright/test';
import { choose } from '../pickers';
import { button, expect, seen, shown, tap, test } from '../support';
import { openFunction, pick, search, touch } from './steps';

async function openParent(phone: Page) {
  await openFunction(phone, '我的家长');
  await tap(phone, '已签约');
  await search(phone.getByPlaceholder('请输入家长姓名').last(), '郭丽萍');
  await phone.getByRole('button', { name: '郭丽萍', exact: true }).click({ position: { x: 60, y: 110 } });
}

test('a parent is invited with a plan and received: the inviter hears of it, and the parent’s detail shows the visit', async ({
  signIn,
}) => {
  const [phone, desk] = [await signIn(11), await signIn(14)];
  await openParent(phone);
  await tap(phone, '预约到访');
  await expect(shown(phone, '徐丽娜')).toBeVisible();
  await touch(phone, '学员');
  await phone.getByRole('radio').filter({ hasText: '郭子涵' }).click();
  await touch(phone, '确认');
  await expect(shown(phone, '郭子涵')).toBeVisible();
  await pick(phone, '渠道', '线上广告');
  await pick(phone, '随行人员类型', '母亲陪伴');
  await tap(phone, '到访目的');
  await phone.getByRole('radio', { name: '其它' }).click();
  await phone.getByLabel('其它目的').fill('看看教室 ');
  await touch(phone, '确定');
  await expect(shown(phone, '其它-看看教室')).toBeVisible();
  await touch(phone, '填写咨询预案');
  await touch(phone, '学习规划预案');
  await touch(phone, '确定');
  await phone.getByLabel('规划思路').fill('先补计算');
  await tap(phone, '提交');
  await expect(shown(phone, '已添加')).toBeVisible();
  await choose(shown(phone, '预约到访时间'));
  await tap(phone, '提交');
  await expect(phone.getByRole('heading', { name: '家长详情' })).toBeVisible();

  await openFunction(desk, '到访管理');
  await search(desk.getByPlaceholder('请输入家长姓名'), '郭丽萍');
  await expect(seen(desk, '预约总数:1人')).toBeVisible();
  await tap(desk, /^接待人/);
  await touch(desk, '前台');
  await touch(desk, '朱建国');
  await tap(desk, '确认(1/1)');
  await touch(desk, '确定');
  await expect(button(desk, '接待人:朱建国')).toBeVisible();
  await tap(desk, '确认到访');
  for (const text of ['其它-看看教室', '徐丽娜']) await expect(shown(desk, text)).toBeVisible();
  await pick(desk, '随行人员类型', '父母陪伴');
  await tap(desk, '提交');
  await expect(seen(desk, '预约总数:0人')).toBeVisible();
  await tap(desk, '到访列表');
  await search(desk.getByPlaceholder('请输入家长姓名/接待人姓名'), '朱建国');
  await expect(shown(desk, '郭丽萍')).toBeVisible();

  await phone.reload();
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^朝阳校区/ }).click();
  const notice = phone.getByTestId('notice').filter({ hasText: '家长到访' }).filter({ hasText: '郭丽萍' });
  await notice.first().getByRole('button', { name: '查看详情' }).click();
  await expect(phone.getByRole('heading', { name: '我的到访' })).toBeVisible();
  await tap(phone, '到访列表');
  await expect(seen(phone, '随行人员类型:父母陪伴').first()).toBeVisible();
  await tap(phone, '查看咨询预案');
  await expect(seen(phone, '先补计算')).toBeVisible();

  await phone.reload();
  await openParent(phone);
  await tap(phone, '到访记录');
  await expect(button(phone, /^预约时间.*到访/).first()).toContainText('接待人:朱建国');
});

test('somebody unknown walks in: a source is asked for, and the parent stands in the library', async ({ signIn }) => {
  const desk = await signIn(14);
  await openFunction(desk, '到访管理');
  await tap(desk, '+添加到访');
  await desk.getByLabel('家长', { exact: true }).fill('赵小芳');
  // The first look-up fails: it is made again before anything is sent.
  await desk.route('**/valid-family*', (route) => route.abort(), { times: 1 });
  await desk.getByLabel('联系方式').fill('135 1234 5678');
  await expect(seen(desk, '网络错误')).toBeVisible();
  await pick(desk, '渠道', '校门口咨询');
  await pick(desk, '随行人员类型', '母亲单独');
  await pick(desk, '到访目的', '了解咨询');
  await tap(desk, '提交');
  await expect(seen(desk, '信息库无此数据，请添加信息来源')).toBeVisible();
  await choose(shown(desk, '信息来源'), '线上广告');
  await tap(desk, '提交');
  await tap(desk, '到访列表');
  await expect(shown(desk, '赵小芳')).toBeVisible();

  const adviser = await signIn(10);
  await openFunction(adviser, '信息库');
  await search(adviser.getByPlaceholder('请输入家长姓名/联系方式/学员学校'), '13512345678');
  await expect(seen(adviser, '赵小芳')).toBeVisible();

  await button(desk, '撤销到访').first().click();
  await touch(desk, '确定');
  await expect(shown(desk, '赵小芳')).toHaveCount(0);
});
