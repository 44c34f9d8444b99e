import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';
import { openTile } from '../timetables/timetable';
import { holdLesson, NAME, TEACHER } from './lesson';

test('a handout is linked from several files, opened, and replaced from one’s own library; both stand in its records', async ({
  signIn,
  sandbox,
}) => {
  holdLesson(sandbox.world, ['李明']);
  const phone = await signIn(TEACHER);
  const confirm = () => shown(phone, '确定').last().click();
  await openTile(phone, '日课程');
  await tap(phone, '关联讲义');
  await shown(phone, '资料库').last().click();
  await confirm();
  await loseReply(phone, 'course/handout');
  for (const answer of ['网络错误', '该课程已关联讲义，请返回刷新']) {
    await button(phone, '关联 一般过去时专题').click();
    await shown(phone, '一般过去时讲解.pdf').click();
    await confirm();
    await expect(seen(phone, answer)).toBeVisible();
  }
  await back(phone);
  await expect(phone.getByRole('heading', { name: '日课程列表' })).toBeVisible();
  await button(phone, '讲义: 一般过去时讲解.pdf').click();
  await expect(phone.getByRole('heading', { name: /一般过去时讲解/ })).toBeVisible();
  await back(phone);

  await tap(phone, '更换讲义');
  await phone.getByRole('radio', { name: '学员原因' }).click();
  await phone.getByPlaceholder('请输入具体原因，不超过100字').fill('内容太难');
  await tap(phone, '关联讲义');
  await shown(phone, '个人库').last().click();
  await confirm();
  await button(phone, '关联 分数的初步认识').click();
  await expect(shown(phone, '分数的初步认识.pdf')).toBeVisible();

  await shown(phone, NAME).click();
  await shown(phone, '讲义记录').click();
  await expect(seen(phone, '记录总数(条): 2')).toBeVisible();
  await expect(seen(phone, '【首次】一般过去时讲解.pdf')).toBeVisible();
  await expect(seen(phone, '更换理由:学生原因;内容太难')).toBeVisible();
});
