import dayjs from 'dayjs';
import { choose } from '../pickers';
import { expect, seen, shown, tap, test } from '../support';
import { chooseTeacher, closeSheet, emptyTimetable, openTile, slot, turnWeek } from './timetable';

const [MANAGER, TEACHER] = [1, 5];

test('a manager locks a slot every other week; what the teacher has set in one of the weeks outlives the deletion', async ({
  signIn,
  sandbox,
}) => {
  const { timetable } = sandbox.world.school;
  emptyTimetable(timetable);
  const manager = await signIn(MANAGER);
  await openTile(manager, '预排设置');
  await expect(seen(manager, '该日期暂未创建课表~')).toBeVisible();
  await chooseTeacher(manager, '初三年级', '陈思雨');
  await turnWeek(manager, 1);
  await slot(manager, '周三 10:00').click();
  await shown(manager, '锁定').click();
  await shown(manager, '确定').click();
  await slot(manager, '周三 10:00 锁定').click();
  await tap(manager, '批量设置');
  await choose(shown(manager, '请选择').first(), '5周');
  await choose(shown(manager, '请选择'), '隔周');
  await tap(manager, '提交');
  await expect(slot(manager, '周三 10:00 锁定')).toBeVisible();
  expect(timetable.rules.map(({ day }) => dayjs(day).diff(timetable.rules[0].day, 'week'))).toEqual([0, 2, 4]);

  const teacher = await signIn(TEACHER);
  await openTile(teacher, '我的预排');
  await turnWeek(teacher, 1);
  await expect(slot(teacher, '周三 10:00 锁定')).toBeVisible();
  await turnWeek(teacher, 1);
  await slot(teacher, '周三 10:00').click();
  await shown(teacher, '三年级').click();
  await shown(teacher, '确定').click();
  await expect(slot(teacher, '周三 10:00 三年级')).toBeVisible();

  await turnWeek(manager, 1);
  await slot(manager, '周三 10:00 三年级').click();
  await expect(seen(manager, '单人班组学员年级:')).toBeVisible();
  await expect(shown(manager, '批量删除')).toHaveCount(0);
  await closeSheet(manager, '设置详情');
  await turnWeek(manager, -1);
  await slot(manager, '周三 10:00 锁定').click();
  await tap(manager, '批量删除');
  await choose(shown(manager, '请选择').first());
  const nextYear = dayjs().year() + 1;
  await expect(async () => {
    await choose(shown(manager, '结束时间'), `${nextYear}年`);
    await expect(seen(manager, new RegExp(`^${nextYear}-`))).toBeVisible({ timeout: 1000 });
  }).toPass();
  await tap(manager, '删除');
  await shown(manager, '确定').click();
  await expect(seen(manager, /课表所属人设置的时段/)).toBeVisible();
  await shown(manager, '确定').last().click();
  await expect(slot(manager, '周三 10:00')).toBeVisible();
  expect(timetable.rules.map(({ grades }) => grades)).toEqual([['三年级']]);
});
