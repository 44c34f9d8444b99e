import { control } from '../../sandbox/control';
import { choose } from '../pickers';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { moveTo, tuesday } from './clock';

test('a manager goes from a department and a week to the people behind a number, and to their days', async ({ signIn, sandbox }) => {
  const head = await signIn(1);
  await moveTo(sandbox, tuesday.hour(15), head);
  await head.getByRole('tab', { name: '工作' }).click();
  await tap(head, '机构考勤');
  const all = await head.getByText(/^\d+ \/ \d+$/).textContent();
  await choose(button(head, '全校区'), '教学部');
  await expect(head.getByText(/^\d+ \/ \d+$/)).not.toHaveText(all!);
  await expect(button(head, '教学部')).toBeVisible();

  await tap(head, '周/月统计');
  await tap(head, '月');
  await tap(head, '往前');
  const late = button(head, /^迟到/);
  const persons = Number(/\d+/.exec((await late.textContent())!)![0]);
  await late.click();
  const rows = button(head, /次 \d+分钟$/);
  await expect(rows).toHaveCount(persons);
  const [, name, times] = /(\S+)\s+(\d+)次/.exec(await rows.first().innerText())!;
  await rows.first().click();
  await expect(shown(head, name).last()).toBeVisible();
  await expect(head.getByText(/\d\d:\d\d$/).filter({ visible: true })).toHaveCount(Number(times));
});

test('figures stand only under the range that they were asked for', async ({ signIn, sandbox }) => {
  const head = await signIn(3);
  await moveTo(sandbox, tuesday.hour(15), head);
  await head.getByRole('tab', { name: '工作' }).click();
  await expect(button(head, '机构考勤')).toHaveCount(0);
  await tap(head, '部门考勤');
  await tap(head, '周/月统计');
  await tap(head, '往前');
  await expect(shown(head, /人出勤$/)).toBeVisible();
  control(sandbox.world).failures.push({ path: 'getTypeStatistics', times: 1, status: 400, body: { code: 1, message: '服务繁忙' } });
  await tap(head, '往前');
  await expect(seen(head, '没有加载出来')).toBeVisible();
  await expect(shown(head, /人出勤$/)).toHaveCount(0);
  await shown(head, '重新加载').click();
  await expect(shown(head, /人出勤$/)).toBeVisible();
  await back(head);
});
