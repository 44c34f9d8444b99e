import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { choose } from '../pickers';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { FAR_AWAY, moveTo, SCHOOL, stand, tuesday } from './clock';

const openWork = (phone: Page) => phone.getByRole('tab', { name: '工作' }).click();
const openTab = (phone: Page, name: string) => phone.getByRole('tab', { name, exact: true }).last().click();
const comeBack = (phone: Page) => phone.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test('one colleague comes on time, another late and far away; the next morning begins with a new punch, and the head sees both', async ({
  signIn,
  sandbox,
}) => {
  const [phone, far, head] = [await signIn(4), await signIn(5), await signIn(1)];
  const phones = [phone, far, head];
  await stand(phone, SCHOOL);
  await stand(far, FAR_AWAY);

  await moveTo(sandbox, tuesday.hour(7).minute(50), ...phones);
  await openWork(phone);
  await tap(phone, '考勤打卡');
  await tap(phone, '上班打卡');
  await expect(shown(phone, /^打卡时间 07:5/)).toBeVisible();
  await expect(button(phone, '早退打卡')).toBeVisible();

  await moveTo(sandbox, tuesday.hour(8).minute(30), ...phones);
  await openWork(far);
  await tap(far, '考勤打卡');
  await tap(far, '迟到打卡');
  await tap(far, '提交');
  await expect(seen(far, '请填写备注')).toBeVisible();
  await far.getByLabel('打卡备注').fill('陪学员参加竞赛');
  await tap(far, '提交');
  await expect(seen(far, '请上传照片')).toBeVisible();
  const camera = far.waitForEvent('filechooser');
  await far.getByLabel('添加图片').click();
  await (await camera).setFiles({ name: '1.png', mimeType: 'image/png', buffer: await far.screenshot() });
  await expect(far.getByLabel('图片1', { exact: true })).toBeVisible();
  await tap(far, '提交');
  for (const text of [/^打卡时间 08:3/, '迟到、外勤', '陪学员参加竞赛']) await expect(shown(far, text)).toBeVisible();

  await moveTo(sandbox, tuesday.hour(18).minute(5), ...phones);
  await expect(button(phone, '下班打卡')).toBeVisible();
  await tap(phone, '下班打卡');
  await expect(shown(phone, /^打卡时间 18:0/)).toBeVisible();
  await moveTo(sandbox, tuesday.hour(18).minute(40), ...phones);
  await tap(phone, '更新打卡');
  await shown(phone, '确认').click();
  await expect(shown(phone, /^打卡时间 18:4/)).toBeVisible();

  await openWork(head);
  await tap(head, '机构考勤');
  const present = head.getByText(/^\d+ \/ \d+$/);
  const [come, expected] = (await present.textContent())!.split(' / ').map(Number);
  await tap(head, '出勤明细');
  await expect(button(head, `已出勤(${come})`)).toBeVisible();
  await expect(button(head, `应出勤但未出勤(${expected - come})`)).toBeVisible();
  await expect(button(head, '刘洋 正常')).toBeVisible();
  await tap(head, /^迟到/);
  await tap(head, '陈思雨 迟到、外勤');
  for (const text of [/^迟到3\d分钟$/, '陪学员参加竞赛']) await expect(shown(head, text)).toBeVisible();

  // The phone was left open over the night.
  const wednesday = tuesday.add(1, 'day');
  await moveTo(sandbox, wednesday.hour(7).minute(45), ...phones);
  await comeBack(phone);
  await expect(shown(phone, wednesday.format('YYYY.MM.DD'))).toBeVisible();
  await tap(phone, '上班打卡');
  await expect(shown(phone, /^打卡时间 07:4/)).toBeVisible();
  await openTab(phone, '考勤月历');
  await shown(phone, String(tuesday.date())).first().click();
  await expect(shown(phone, /^今日打卡2次/)).toBeVisible();
  await expect(shown(phone, /^打卡时间18:4\d \(下班时间18:00\)$/)).toBeVisible();
});

test('whoever forgot to punch is reminded and asks for a correction, which makes the day good', async ({ signIn, sandbox }) => {
  const [phone, head] = [await signIn(7), await signIn(3)];
  await stand(phone, SCHOOL);
  await moveTo(sandbox, tuesday.hour(13).minute(30), phone, head);
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^朝阳校区 通知/ }).click();
  await phone.getByTestId('notice').filter({ hasText: '上班忘打卡' }).first().getByRole('button', { name: '查看详情' }).click();
  await expect(shown(phone, '缺卡')).toBeVisible();
  await back(phone);
  await back(phone);

  await openWork(phone);
  await tap(phone, '补卡申请');
  await choose(phone.getByText('补卡时间', { exact: true }).first(), '07时', '55分');
  await tap(phone, '提交');
  await expect(seen(phone, '提交成功')).toBeVisible();
  await openWork(head);
  await tap(head, '待我审批');
  await seen(head, '补卡申请').first().click();
  await tap(head, '同意');
  await tap(head, '确认同意');
  await expect.poll(() => sandbox.world.school.approvals.at(-1)!.status).toBe('approved');

  await tap(phone, '考勤打卡');
  for (const text of ['打卡时间 07:55', '正常', '补卡已通过']) await expect(shown(phone, text)).toBeVisible();
});

test('a day that does not load shows nothing of another one, and comes at the second try', async ({ signIn, sandbox }) => {
  const phone = await signIn(14);
  await stand(phone, FAR_AWAY);
  await moveTo(sandbox, tuesday.hour(8).minute(10), phone);
  await openWork(phone);
  await tap(phone, '考勤打卡');
  // The front desk has no field punches: the platform decides, and says why.
  await expect(shown(phone, '不在考勤打卡范围内')).toBeVisible();
  await tap(phone, '上班打卡');
  await expect(seen(phone, '请到考勤地点打卡')).toBeVisible();
  await expect(button(phone, '上班打卡')).toBeVisible();
  await phone.route('**/attendanceCard/getCard**', (route) => route.abort(), { times: 1 });
  const before = dayjs(tuesday).subtract(1, 'day');
  await choose(button(phone, '选择日期'), `${before.date()}日`);
  await expect(seen(phone, '没有加载出来')).toBeVisible();
  await expect(shown(phone, before.format('YYYY.MM.DD'))).toBeVisible();
  await shown(phone, '重新加载').click();
  await expect(shown(phone, '上班时间 08:00')).toBeVisible();
  await expect(button(phone, '上班打卡')).toHaveCount(0);
});
