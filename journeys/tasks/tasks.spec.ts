import { tasksActions } from '../../sandbox/api/tasks/testActions';
import { choose as pick } from '../pickers';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { swipe } from '../touch';
import { choose, page, retake } from './exam';

test('from the workbench to a task of another role, whose study file is learnt', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的任务');
  await expect(shown(phone, '任务总个数：4')).toBeVisible();
  await pick(button(phone, '切换角色'), '校长');
  await expect(shown(phone, '任务总个数：25')).toBeVisible();
  await tap(phone, '更多');
  await phone.getByRole('menuitem', { name: '筛选' }).click();
  await tap(phone, '进行中');
  await tap(phone, '成长任务');
  await tap(phone, '确定');
  await expect(shown(phone, '任务总个数：25')).toHaveCount(0);
  await tap(phone, '新学期招生冲刺');
  await expect(button(phone, '总结招生经验')).toBeDisabled();
  await expect(button(phone, '新签金额')).toContainText('36800/50000');
  await back(phone);

  await pick(button(phone, '切换角色'), '培训讲师');
  await expect(shown(phone, '任务总个数：2')).toBeVisible();
  await tap(phone, '新任讲师上岗培训');
  const event = button(phone, '学习《教师手册》');
  await expect(event).toContainText('未完成');
  await event.click();
  await expect(phone.getByRole('heading', { name: '教师手册.pdf' })).toBeVisible();
  await tap(phone, '学会了');
  await expect(event).toContainText('已完成');
  await expect(event.getByTestId('finished')).toBeVisible();

  const lesson = button(phone, '观摩公开课');
  await lesson.click();
  await tap(phone, '公开课录像.mp4');
  await expect(phone.getByRole('heading', { name: '观摩公开课' })).toBeHidden();
  await tap(phone, '学会了');
  await expect(lesson).toContainText('已完成');
});

test('the last event of a task brings a certificate, and money that is paid out later', async ({ signIn, sandbox }) => {
  const phone = await signIn(2);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的任务');
  await tap(phone, '更多');
  await phone.getByRole('menuitem', { name: '搜索' }).click();
  const field = phone.getByPlaceholder('请输入任务名称');
  await field.fill('消防');
  await field.press('Enter');
  await tap(phone, '消防安全责任人培训');
  await tap(phone, '消防安全小测');
  await retake(phone);
  await choose(phone, 'B 错误');
  await expect(page(phone, 2)).toBeVisible();
  await choose(phone, '绿色');
  await tap(phone, '提交答案');
  await expect(seen(phone, '恭喜！成绩合格！')).toBeVisible();
  await back(phone);
  await expect(seen(phone, '恭喜您！任务完成！')).toBeVisible();
  await back(phone);
  await back(phone);
  await expect(button(phone, '消防安全责任人培训')).toContainText('已完成100%');

  await tap(phone, '我的荣誉');
  await expect(shown(phone, '消防安全证书')).toBeVisible();
  await tap(phone, '返回');
  await tap(phone, '成长路径');
  await tap(phone, '1级');
  await expect(shown(phone, '由完成“消防安全责任人培训”任务获得')).toBeVisible();
  await back(phone);
  await back(phone);
  await tap(phone, '返回');

  await phone.getByRole('tab', { name: '我的' }).click();
  await tap(phone, '金钱');
  await tap(phone, '待发放明细');
  await expect(shown(phone, '+ 100元')).toBeInViewport();
  await expect(phone.getByLabel('待发放 100')).toBeVisible();
  const pay = tasksActions.find(({ name }) => name === 'pay-rewards')!;
  await pay.run(sandbox.world, { to: 'u0002' });
  await tap(phone, '已发放明细');
  await swipe(phone, [200, 420], [200, 700]);
  await expect(shown(phone, '+ 100元').first()).toBeInViewport();
  await expect(phone.getByLabel('已发放 100')).toBeVisible();
  await expect(phone.getByLabel('待发放 0')).toBeVisible();
});
