import dayjs from 'dayjs';
import { courseStatusLabels } from '../../app/services/timetables/CourseStatus';
import { weekdayOf } from '../../app/services/timetables/weeks';
import { lessonStates } from '../../sandbox/school/timetables/lessons';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { chooseTeacher, closeSheet, openTile, slot } from './timetable';

test('a lesson is found by school day, by teacher and by student, with the same details and children', async ({ signIn, sandbox }) => {
  const { timetable, students, people } = sandbox.world.school;
  const today = dayjs().format('YYYY-MM-DD');
  const lesson = timetable.lessons.find(({ day, children }) => day === today && children.length > 1)!;
  const group = timetable.groups.find(({ id }) => id === lesson.groupId)!;
  const [first, second] = lesson.children.map(({ studentId }) => students.find(({ id }) => id === studentId)!);
  Object.assign(first, { name: '沈小满' });
  Object.assign(group, { name: '冬令营' });
  Object.assign(lesson, { teacherId: 'u0005' });
  const state = courseStatusLabels[lessonStates()(lesson)];
  const phone = await signIn(1);
  const isRight = async () => {
    for (const text of [state, group.sn, '冬令营', group.periodCardName, people[4].name])
      await expect(shown(phone, text).last()).toBeVisible();
  };

  await openTile(phone, '课表查询');
  await tap(phone, '查课表');
  await tap(phone, '冬令营');
  await isRight();
  await tap(phone, '详情');
  await expect(seen(phone, `班组学员总数(人):${lesson.children.length}`)).toBeVisible();
  for (const { name } of [first, second]) await expect(shown(phone, name).first()).toBeVisible();
  await back(phone);
  await back(phone);

  await shown(phone, '教师课表').click();
  await tap(phone, '查课表');
  await expect(seen(phone, '请选择要查询的教师')).toBeVisible();
  await chooseTeacher(phone, '初三年级', '陈思雨');
  await tap(phone, '查课表');
  await expect(phone.getByRole('heading', { name: '陈思雨的课表' })).toBeVisible();
  await slot(phone, new RegExp(`^${weekdayOf(today)} .*冬令营$`)).click();
  await isRight();
  await closeSheet(phone, '排课信息');
  await back(phone);

  await shown(phone, '学员课表').click();
  await shown(phone, '请选择').last().click();
  const search = phone.getByPlaceholder('请输入学员姓名').filter({ visible: true });
  await search.fill('沈小满');
  await search.press('Enter');
  await expect(seen(phone, '学员总数(人):1')).toBeVisible();
  await phone.getByRole('radio', { name: /沈小满/ }).click();
  await tap(phone, '确认');
  await tap(phone, '查课表');
  await slot(phone, new RegExp(`^${weekdayOf(today)} .*冬令营$`)).click();
  await isRight();
  await expect(shown(phone, '沈小满').last()).toBeVisible();
});

test('the school day: the next one, a filter by state and subject, a search, both lifted again', async ({ signIn, sandbox }) => {
  const { timetable } = sandbox.world.school;
  const statusOf = lessonStates();
  const groupOf = (id: string) => timetable.groups.find((group) => group.id === id)!;
  const tomorrow = dayjs().add(1, 'day').format('YYYY-MM-DD');
  const lessons = timetable.lessons.filter(({ day }) => day === tomorrow);
  const { subject, name } = groupOf(lessons[0].groupId);
  const planned = lessons.filter((lesson) => statusOf(lesson) === 1 && groupOf(lesson.groupId).subject === subject);
  const phone = await signIn(1);
  const total = (count: number) => expect(seen(phone, `课程总数(次):${count}`)).toBeVisible();

  await openTile(phone, '课表查询');
  await tap(phone, '查课表');
  await tap(phone, '后一天');
  await expect(seen(phone, dayjs(tomorrow).format('YYYY/MM/DD'))).toBeVisible();
  await total(lessons.length);
  await tap(phone, '筛选');
  await tap(phone, '已排课');
  await tap(phone, subject);
  await tap(phone, '确定');
  await total(planned.length);
  await tap(phone, '搜索');
  const search = phone.getByPlaceholder('请输入班组名称/教师姓名').filter({ visible: true });
  await search.fill('没有这个班');
  await search.press('Enter');
  await expect(seen(phone, '暂无课程~')).toBeVisible();
  await tap(phone, '搜索');
  await search.fill(name);
  await search.press('Enter');
  await expect(button(phone, name).first()).toBeVisible();
  await tap(phone, '搜索');
  await shown(phone, '取消').click();
  await total(planned.length);
  await tap(phone, '筛选');
  await tap(phone, '重置');
  await tap(phone, '确定');
  await total(lessons.length);
});
