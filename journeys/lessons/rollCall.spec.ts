import { attendanceClients } from '../../sandbox/api/lessons/attendanceChannel';
import { collectedFaces } from '../../sandbox/api/lessons/faces';
import { tapPush } from '../../sandbox/push';
import { choose } from '../pickers';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { openTile } from '../timetables/timetable';
import { act, holdLesson, knowFaces, NAME, show, TEACHER } from './lesson';

test('a lesson from roll call to the charge: the period cards show who paid, and a colleague comes too late', async ({
  signIn,
  sandbox,
}) => {
  holdLesson(sandbox.world, ['李明', '王芳', '张伟']);
  const phone = await signIn(TEACHER);
  await openTile(phone, '日课程');
  await expect(seen(phone, '课程总数(次)：1')).toBeVisible();
  await act(phone, '上课');
  await shown(phone, '前去点名').click();
  for (const name of ['李明', '王芳']) await phone.getByRole('checkbox', { name }).click();
  await tap(phone, '手动签到');
  await expect(shown(phone, '已签到')).toHaveCount(2);

  await shown(phone, '张伟').click();
  await tap(phone, '修改出勤状态');
  await choose(shown(phone, '未签到').last(), '请假');
  await tap(phone, '确定');
  await expect(seen(phone, '请输入修改原因').first()).toBeVisible();
  await phone.getByPlaceholder('请输入修改原因').fill('感冒');
  await tap(phone, '确定');
  await expect(shown(phone, '感冒')).toBeVisible();
  await back(phone);
  await expect(shown(phone, '请假').last()).toBeVisible();
  await back(phone);

  await act(phone, '上课');
  await act(phone, '下课');
  await shown(phone, '是的').click();
  const colleague = await signIn(1);
  await openTile(colleague, '日课程');
  await act(colleague, '消课');
  await expect(seen(colleague, '请假1人，已签到2人')).toBeVisible();
  await act(phone, '消课');
  await tap(phone, '关闭');
  await expect(seen(phone, '消课规则')).toHaveCount(0);
  await act(phone, '消课');
  await expect(seen(phone, '消课规则')).toBeVisible();
  await shown(phone, '消课').last().click();
  await expect(shown(phone, '已消课')).toBeVisible();
  await shown(colleague, '消课').last().click();
  await expect(seen(colleague, '课程状态已变为“已消课”')).toBeVisible();
  await expect(shown(colleague, '已消课')).toBeVisible();

  await shown(phone, NAME).click();
  await expect(shown(phone, '4课时')).toBeVisible();
  await back(phone);
  await back(phone);
  await openTile(phone, '学员课时卡');
  const search = phone.getByPlaceholder('请输入学员姓名').first();
  for (const [name, hours] of [
    ['李明', 18],
    ['张伟', 20],
  ]) {
    await search.fill(`${name}的课时卡`);
    await search.press('Enter');
    await expect(seen(phone, /^课时卡总数.*1$/)).toBeVisible();
    await expect(seen(phone, `${name}的课时卡`)).toHaveCount(1);
    await expect(seen(phone, `库存课时:${hours}课时`)).toBeVisible();
  }
  expect(sandbox.world.school.periodCards.filter(({ id }) => id.startsWith('paid-')).map(({ planned }) => planned)).toEqual([0, 0, 0]);
});

test('children who were ticked stay ticked while a notice is read', async ({ signIn, sandbox }) => {
  holdLesson(sandbox.world, ['李明', '王芳']);
  const phone = await signIn(TEACHER);
  const open = (screen: string) => tapPush(sandbox.world, { title: '工作通知', alert: '工作通知', screen, extraParams: '{}' });
  const notices = button(phone, '稍后处理');
  open('OrgMessageListScreen');
  await expect(notices).toBeVisible();
  open('DailyScheduleListScreen');
  await seen(phone, /^学员：/).click();
  await phone.getByRole('checkbox', { name: '李明' }).click();
  open('OrgMessageListScreen');
  await expect(notices).toBeVisible();
  await back(phone);
  await expect(shown(phone, '已选择:1人')).toBeVisible();
});

test('a class picture signs in three children; the link drops, comes back, and a fourth is signed in', async ({ signIn, sandbox }) => {
  const { ids } = holdLesson(sandbox.world, ['李明', '王芳', '张伟', '赵敏']);
  knowFaces(sandbox.world, ids);
  const phone = await signIn(TEACHER);
  await openTile(phone, '日课程');
  await expect(shown(phone, '李明 王芳 张伟(4人)')).toBeVisible();
  await seen(phone, /^学员：/).click();
  const clients = attendanceClients(sandbox.world);
  await expect.poll(() => clients.size).toBe(1);
  const [before] = clients.keys();
  await tap(phone, '人脸签到');
  await show(phone, [...ids.slice(0, 3), 'stranger']);
  await expect(seen(phone, '成功签到3人')).toBeVisible();
  await expect(seen(phone, '已签到')).toHaveCount(3);
  await show(phone, ['stranger']);
  await expect(seen(phone, '成功签到0人')).toBeVisible();

  expect([...clients.keys()]).toEqual([before]);
  for (const socket of clients.values()) socket.conn.close();
  await expect.poll(() => [...clients.keys()].some((id) => id !== before)).toBe(true);
  await expect(async () => {
    await show(phone, [ids[3]]);
    await expect(seen(phone, '成功签到1人')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await tap(phone, '关闭相机');
  await expect(shown(phone, '已签到')).toHaveCount(4);
});

test('the camera is closed without a picture; another child’s face is collected and checked, the first one still has none', async ({
  signIn,
  sandbox,
}) => {
  const { ids } = holdLesson(sandbox.world, ['李明', '王芳']);
  const phone = await signIn(TEACHER);
  await openTile(phone, '人脸采集');
  const faces = collectedFaces(sandbox.world);
  for (const id of ids) faces.delete(id);
  const search = phone.getByPlaceholder('请输入学员姓名/学校名称').first();
  const find = async (name: string) => {
    await search.fill(name);
    await search.press('Enter');
    await expect(seen(phone, '学员总数(人): 1').first()).toBeVisible();
    await expect(shown(phone, name)).toBeVisible();
  };
  /** The other tab stands beside this one. */
  const press = (name: string) => button(phone, name).first().click();
  await find('李明');
  await press('人脸核对');
  await expect(seen(phone, '请先人脸采集后再核对')).toBeVisible();
  await press('人脸采集');
  await tap(phone, '关闭相机');
  await find('王芳');
  await press('人脸采集');
  await show(phone, [ids[1]]);
  await expect(seen(phone, '注册成功').first()).toBeVisible();
  await expect(seen(phone, '选择照片')).toHaveCount(0);
  for (const [face, result] of [
    [ids[0], '校验失败'],
    [ids[1], '校验成功'],
  ]) {
    await press('人脸核对');
    await show(phone, [face]);
    await expect(seen(phone, result).first()).toBeVisible();
    await expect(seen(phone, '选择照片')).toHaveCount(0);
  }
  expect(ids.map((id) => faces.has(id))).toEqual([false, true]);
});
