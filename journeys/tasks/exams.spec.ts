import { back, button, expect, seen, shown, tap, test } from '../support';
import { choose, handIn, openTask, page, retake, startExam, takeBack, turnTo } from './exam';

const TASK = '新任讲师上岗培训';
const EXAM = '教师职业规范考试';

test('an exam is marked by what was chosen in the end, and both attempts are listed', async ({ signIn }) => {
  const phone = await signIn(1);
  await openTask(phone, TASK);
  await startExam(phone, EXAM);
  await choose(phone, '继续讲完这一节内容');
  await expect(page(phone, 2)).toBeVisible();
  await tap(phone, '上一题');
  await choose(phone, '暂停授课');
  await expect(page(phone, 2)).toBeVisible();
  await choose(phone, '先肯定孩子的进步');
  await choose(phone, '在家长群里公布');
  await choose(phone, '约定下一次沟通');
  await takeBack(phone, '在家长群里公布');
  // The third question is passed over.
  await turnTo(phone, 3);
  await turnTo(phone, 4);
  await choose(phone, '24小时内');
  await expect(page(phone, 5)).toBeVisible();

  await back(phone);
  await expect(shown(phone, '正在考试，是否提交试卷?')).toBeVisible();
  await shown(phone, '取消').click();
  await handIn(phone);
  await expect(seen(phone, '您的得分是 50 分！')).toBeVisible();
  await expect(seen(phone, '正确数：2')).toBeVisible();
  await expect(seen(phone, '很遗憾！成绩不合格。')).toBeVisible();

  await tap(phone, '查看试卷');
  await expect(shown(phone, '回答正确')).toBeInViewport();
  await turnTo(phone, 2);
  await expect(shown(phone, '答案不全')).toBeInViewport();
  await expect(seen(phone, '你的答案是 A、C')).toBeInViewport();
  await turnTo(phone, 3);
  await expect(shown(phone, '回答错误').first()).toBeVisible();
  await back(phone);

  await retake(phone);
  await back(phone);
  await shown(phone, '确定').click();
  await expect(seen(phone, '您的得分是 0 分！')).toBeVisible();
  await back(phone);
  await expect(button(phone, EXAM)).toContainText('得分/总分: 0/100');
  await tap(phone, EXAM);
  await shown(phone, '考试记录').click();
  await expect(seen(phone, '记录总数（条）:2')).toBeVisible();
  await expect(seen(phone, '得分/总分：50 /100')).toBeVisible();
});

test('answers that are given while the link is down count', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openTask(phone, TASK);
  await startExam(phone, EXAM);
  await phone.context().setOffline(true);
  await choose(phone, '暂停授课');
  await expect(shown(phone, '1题答案未保存，正在重试')).toBeVisible();
  await turnTo(phone, 2);
  for (const right of ['先肯定孩子的进步', '约定下一次沟通', '沟通后及时填写']) await choose(phone, right);
  await phone.context().setOffline(false);
  await expect.poll(() => sandbox.world.school.growth.attempts.at(-1)!.answers.size).toBe(2);
  await expect(seen(phone, '答案未保存')).toHaveCount(0);

  // The link drops again at the very end, so the paper has to wait.
  for (const number of [3, 4, 5]) await turnTo(phone, number);
  await phone.context().setOffline(true);
  await choose(phone, '正确');
  await expect(async () => {
    await tap(phone, '提交答案');
    await expect(shown(phone, '试卷没有提交成功')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await phone.context().setOffline(false);
  await tap(phone, '重新提交');
  await expect(seen(phone, '您的得分是 65 分！')).toBeVisible();
});

test('an exam whose time runs out is handed in with what was chosen', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.clock.install();
  await openTask(phone, TASK);
  await startExam(phone, '消防安全小测');
  await choose(phone, 'B 错误');
  await expect(page(phone, 2)).toBeVisible();
  await back(phone);
  await phone.clock.fastForward(61_000);
  await expect(shown(phone, '考试时间到，已提交试卷')).toBeVisible();
  await expect(shown(phone, '正在考试，是否提交试卷?')).toHaveCount(0);
  await shown(phone, '确定').click();
  await expect(seen(phone, '您的得分是 50 分！')).toBeVisible();
  await back(phone);
  await expect(phone.getByRole('heading', { name: '任务详情' })).toBeVisible();
  await expect(button(phone, '消防安全小测')).toContainText('得分/总分: 50/100');
});
