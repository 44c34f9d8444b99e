import dayjs from 'dayjs';
import { giveCard } from '../../sandbox/api/timetables/giveCard';
import { hoursLeft } from '../../sandbox/school/timetables/planning';
import { choose } from '../pickers';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';
import { emptyTimetable, openTile, slot, turnWeek } from './timetable';

const [HEAD, CLASS_TEACHER] = [1, 6];

// On a phone abroad the days are the school's all the same.
test.use({ timezoneId: 'Asia/Tokyo' });

test('a class group is found and planned by a tap, its lesson repeated over four weeks, and two of them deleted', async ({
  signIn,
  sandbox,
}) => {
  const { school } = sandbox.world;
  emptyTimetable(school.timetable);
  const group = school.timetable.groups.find(
    ({ members, teachers, orgId }) => members.length > 1 && teachers.length > 1 && orgId === 't1-o-2',
  )!;
  group.members = group.members.map(({ studentId }) => ({
    studentId,
    cardId: giveCard(school, { id: `card ${studentId}`, studentId, hours: 20 }).id,
  }));
  Object.assign(group, { name: '奥数（提高）班', scheduleDateEnd: undefined, scheduleDateStart: undefined });
  const left = () => hoursLeft(school).ofGroup(group);
  const cost = (lessons: number) => lessons * school.timetable.lessons[0].hours;

  const phone = await signIn(HEAD);
  await openTile(phone, '排课');
  const search = phone.getByPlaceholder('请输入班组名称/学员姓名/教师姓名').filter({ visible: true });
  await search.fill('奥数（提高）');
  await search.press('Enter');
  await expect(seen(phone, '班组总数(组)：1')).toBeVisible();
  await expect(shown(phone, '剩余可排课时：20课时')).toBeVisible();
  await tap(phone, '排课 奥数（提高）班');
  await turnWeek(phone, 1);
  await slot(phone, '周三 14:00').click();
  const lesson = slot(phone, '周三 14:00 奥数（提高）班');
  await lesson.click();
  await expect(seen(phone, /^周三 14:00-14:45/)).toBeVisible();
  await tap(phone, '批量排课');
  await tap(phone, '保存');
  await expect(seen(phone, '预排周数不能为空')).toBeVisible();
  await choose(button(phone, '预排周数'), '4周');
  await choose(shown(phone, '请选择'), '每周');
  await loseReply(phone, 'schedule/batch');
  await tap(phone, '保存');
  await expect(seen(phone, '网络错误')).toBeVisible();
  await tap(phone, '保存');
  await shown(phone, '去查看').click();
  await expect(lesson).toBeVisible();
  await back(phone);
  await expect(shown(phone, '4周')).toBeVisible();
  await tap(phone, '保存');
  await shown(phone, '再次提交').click();
  await expect(seen(phone, `剩余可排课时: ${20 - cost(4)}课时`)).toBeVisible();

  await turnWeek(phone, 1);
  await lesson.click();
  await tap(phone, '批量删除');
  const [, second, third] = school.timetable.lessons.map(({ day }) => dayjs(day));
  const wheels = (day: dayjs.Dayjs) => [`${day.year()}年`, `${day.month() + 1}月`, `${day.date()}日`];
  await choose(shown(phone, '请选择').first(), ...wheels(second));
  await choose(shown(phone, '请选择'), ...wheels(third));
  await tap(phone, '删除');
  await expect(seen(phone, /所有周三 14:00-14:45.*排课，是否继续/)).toBeVisible();
  await shown(phone, '确定').click();
  await expect(slot(phone, '周三 14:00')).toBeVisible();
  expect(school.timetable.lessons).toHaveLength(2);
  expect(left()).toBe(20 - cost(2));
  await expect(seen(phone, `剩余可排课时: ${left()}课时`)).toBeVisible();
  await button(phone, '返回').click();
  await expect(shown(phone, `剩余可排课时：${left()}课时`)).toBeVisible();
  await shown(phone, /^学员：/).click();
  await expect(seen(phone, `剩余可排课时: ${left()}课时`).first()).toBeVisible();
  await back(phone);
});

test('nobody is planned in two places: a child who sits elsewhere, and two colleagues who tap one slot', async ({ signIn, sandbox }) => {
  const { school } = sandbox.world;
  emptyTimetable(school.timetable);
  const [one, other] = school.timetable.groups.filter(
    ({ orgId, scheduleDateEnd }) => orgId === 't1-o-2' && (scheduleDateEnd ?? '3') > dayjs().format(),
  );
  const [first, second] = school.students;
  giveCard(school, { id: 'rich', studentId: first.id, hours: 100 });
  const member = (studentId: string) => ({ studentId, cardId: 'rich' });
  const common = { scheduleDateStart: undefined, scheduleDateEnd: undefined };
  Object.assign(one, { ...common, name: '甲班', teachers: ['u0004', 'u0005'], members: [member(first.id)] });
  Object.assign(other, { ...common, name: '乙班', teachers: ['u0005'], members: [member(first.id), member(second.id)] });

  const open = async (person: number, name: string) => {
    const phone = await signIn(person);
    await openTile(phone, '排课');
    const search = phone.getByPlaceholder('请输入班组名称/学员姓名/教师姓名').filter({ visible: true });
    await search.fill(name);
    await search.press('Enter');
    await tap(phone, `排课 ${name}`);
    await turnWeek(phone, 1);
    return phone;
  };
  const head = await open(HEAD, '甲班');
  await slot(head, '周四 10:00').click();
  await expect(slot(head, '周四 10:00 甲班')).toBeVisible();

  const colleague = await open(CLASS_TEACHER, '乙班');
  await slot(colleague, '周四 10:00').click();
  await expect(seen(colleague, `学员${first.name}该时段已有课程`)).toBeVisible();
  await shown(colleague, '知道了').click();

  await tap(head, /^教师 /);
  await head.getByRole('menuitem', { name: '陈思雨' }).click();
  await expect(slot(head, '周四 10:00')).toBeVisible();
  await slot(head, '周五 08:00').click();
  await expect(slot(head, '周五 08:00 甲班')).toBeVisible();
  // The colleague's week still shows the slot as free.
  await slot(colleague, '周五 08:00').click();
  await expect(seen(colleague, /该时段已有课程/)).toBeVisible();
  await shown(colleague, '知道了').click();
  await expect(slot(colleague, '周五 08:00 甲班')).toBeVisible();
  expect(school.timetable.lessons).toHaveLength(2);
});
