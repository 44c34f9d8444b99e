import dayjs from 'dayjs';
import { weekdayOf } from '../../app/services/timetables/weeks';
import { choose } from '../pickers';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';
import { openTile, turnWeek } from '../timetables/timetable';
import { act, holdLesson, NAME, TEACHER } from './lesson';

test('yesterday’s lesson is explained, and found among the records from the list and from its detail', async ({ signIn, sandbox }) => {
  holdLesson(sandbox.world, ['李明', '王芳', '张伟', '赵敏'], -1);
  const phone = await signIn(TEACHER);
  await openTile(phone, '日课程');
  await shown(phone, '立即处理').click();
  await act(phone, '异常说明');
  await tap(phone, '提交');
  await expect(seen(phone, '请选择实际上课时间')).toBeVisible();
  await shown(phone, '知道了').click();
  for (const time of ['10:00:00', '11:40:00']) {
    await choose(shown(phone, '请选择').first());
    await expect(seen(phone, time)).toBeVisible();
  }
  const choice = (name: string) => phone.getByRole('radio', { name, exact: true }).filter({ visible: true });
  await choice('消课').click();
  await choice('教师原因').click();
  await phone.getByPlaceholder('请输入具体原因，不超过100字').fill('忘记点消课');
  await tap(phone, '提交');
  await expect(seen(phone, '消课后将扣减该次课对应课时')).toBeVisible();
  await phone.keyboard.press('Escape');
  await expect(shown(phone, '取消')).toHaveCount(0);
  // The reply gets lost: the second try finds out that the lesson is charged, and leads to it.
  await loseReply(phone, '/course/exception-consume');
  for (const outcome of ['网络错误', '异常消课']) {
    await tap(phone, '提交');
    await shown(phone, '消课').last().click();
    await expect(shown(phone, outcome)).toBeVisible();
  }

  await shown(phone, NAME).click();
  await expect(shown(phone, '8课时')).toBeVisible();
  await expect(shown(phone, '李明 王芳 张伟...(4人)')).toBeVisible();
  const day = weekdayOf(dayjs().subtract(1, 'day'));
  await expect(shown(phone, `${day} 10:00-11:40`)).toBeVisible();
  const isRecord = async () => {
    for (const text of ['老师原因', '忘记点消课', `${day} 10:00-10:45 10:55-11:40`]) await expect(shown(phone, text)).toBeVisible();
    await back(phone);
  };
  await tap(phone, '异常记录');
  await isRecord();
  await back(phone);
  await tap(phone, '异常记录');
  await shown(phone, '已消课').last().click();
  await shown(phone, NAME).click();
  await isRecord();
});

test('leave is asked for from the detail: the day shows it, the week marks it, and its hours can be planned again', async ({
  signIn,
  sandbox,
}) => {
  const days = 8 - (dayjs().day() || 7);
  holdLesson(sandbox.world, ['李明', '王芳'], days);
  const phone = await signIn(TEACHER);
  const left = async (hours: number) => {
    await openTile(phone, '排课');
    const search = phone.getByPlaceholder('请输入班组名称/学员姓名/教师姓名').filter({ visible: true });
    await search.fill(NAME);
    await search.press('Enter');
    await expect(shown(phone, `剩余可排课时：${hours}课时`)).toBeVisible();
  };
  await left(18);
  await back(phone);
  await openTile(phone, '日课程');
  for (let day = 0; day < days; day += 1) await tap(phone, '后一天');
  await shown(phone, NAME).click();
  await tap(phone, '请假');
  await phone.getByRole('radio', { name: '学员原因' }).click();
  await phone.getByPlaceholder('请输入具体原因，不超过100字').fill('全家出游');
  await tap(phone, '提交');
  await expect(phone.getByRole('heading', { name: '日课程列表' })).toBeVisible();
  await expect(shown(phone, '请假')).toBeVisible();
  await expect(button(phone, '关联讲义')).toHaveCount(0);
  await back(phone);
  await left(20);
  await tap(phone, `排课 ${NAME}`);
  await turnWeek(phone, 1);
  await expect(shown(phone, '【请假】').first()).toBeVisible();
});
