import type { Page } from '@playwright/test';
import { StuSignedType } from '../../app/services/students/StudentRecord';
import { userIdOf } from '../../sandbox/school/people';
import { choose as turnWheels } from '../pickers';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';

const choose = (phone: Page, text: string) => shown(phone, text).last().click();

async function openScores(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '学员成绩');
  await expect(seen(phone, /^共有成绩\(条\):[1-9]/)).toBeVisible();
}

async function search(phone: Page, name: string, placeholder = '请输入学员姓名/添加人员姓名') {
  const field = phone.getByPlaceholder(placeholder).filter({ visible: true });
  await field.fill(name);
  await field.press('Enter');
}

test('a score with two pictures is entered, looked at, edited and deleted; a colleague can only read it', async ({ signIn }) => {
  const phone = await signIn(6);
  await openScores(phone);
  await seen(phone, '学员编号:').last().scrollIntoViewIfNeeded();
  await tap(phone, '+添加成绩');
  await tap(phone, '学员');
  await seen(phone, '罗思远').first().click();
  await tap(phone, '确认');
  await phone.getByLabel('测试名称').fill('寒假测验');
  await tap(phone, '测试科目');
  await choose(phone, '物理');
  await choose(phone, '确定');
  await phone.getByLabel('试卷总分').fill('100');
  await choose(phone, '测试时间');
  await choose(phone, '确定');
  await phone.getByLabel('分数', { exact: true }).fill('85.5');
  const album = phone.waitForEvent('filechooser');
  await phone.getByLabel('添加图片').click();
  await choose(phone, '相册');
  const buffer = await phone.screenshot();
  await (await album).setFiles(['1.png', '2.png'].map((name) => ({ name, mimeType: 'image/png', buffer })));
  await expect(phone.getByLabel('图片2', { exact: true })).toBeVisible();
  await phone.getByLabel('评语').fill('字迹工整');
  await loseReply(phone, '/score');
  await tap(phone, '提交');
  await expect(seen(phone, '网络错误')).toBeVisible();
  await tap(phone, '提交');
  await choose(phone, '去查看');

  const card = (page: Page) => page.getByRole('button', { name: /^寒假测验/ }).filter({ visible: true });
  await expect(phone.getByRole('heading', { name: '成绩表' })).toBeVisible();
  await expect(card(phone)).toBeVisible();
  await back(phone);
  await expect(phone.getByLabel('评语')).toHaveValue('字迹工整');
  await back(phone);
  await choose(phone, '放弃');
  await expect(card(phone)).toContainText('85.5/100分');
  await expect(card(phone)).toBeInViewport();
  const colleague = await signIn(1);
  await openScores(colleague);
  await card(colleague).click();
  await expect(seen(colleague, '字迹工整')).toBeVisible();
  await expect(seen(colleague, '编辑')).toHaveCount(0);
  await colleague.getByLabel('图片2', { exact: true }).click();
  const picture = await colleague.getByLabel('图片2/2').boundingBox();
  await colleague.mouse.move(picture!.width / 2, picture!.height / 2);
  await colleague.mouse.down();
  await seen(colleague, '保存图片').waitFor();
  await colleague.mouse.up();
  const download = colleague.waitForEvent('download');
  await seen(colleague, '保存图片').click();
  expect((await download).suggestedFilename()).toMatch(/^vk\d+\.png$/);
  await expect(seen(colleague, '已保存')).toBeVisible();

  await card(phone).click();
  await tap(phone, '编辑');
  await phone.getByText('是', { exact: true }).filter({ visible: true }).click();
  await phone.getByLabel('评语').fill('');
  await tap(phone, '提交');
  await expect(seen(phone, '缺考是')).toBeVisible();
  await expect(seen(phone, '评语暂无')).toBeVisible();

  await tap(phone, '删除');
  await choose(phone, '确定');
  await expect(phone.getByRole('heading', { name: '成绩表' })).toBeVisible();
  await expect(card(phone)).toHaveCount(0);
});

test('scores are found by student or colleague, and narrowed by a filter that keeps its choices', async ({ signIn, sandbox }) => {
  const { scores, students } = sandbox.world.school;
  const found = scores.filter(({ studentId }) => students.find(({ id }) => id === studentId)!.name === '郭子涵');
  const own = found.filter(({ subject, operator }) => subject === '数学' && operator === userIdOf(6));
  const phone = await signIn(6);
  await openScores(phone);
  const total = await seen(phone, /^共有成绩/).textContent();
  await search(phone, '王静');
  await expect(seen(phone, '添加人员:杨帆')).toHaveCount(0);
  await search(phone, '郭子涵');
  await expect(seen(phone, `共有成绩(条):${found.length}`)).toBeVisible();

  await tap(phone, '筛选');
  await choose(phone, '数学');
  await choose(phone, '我添加的');
  await tap(phone, '确定');
  await expect(seen(phone, `共有成绩(条):${own.length}`)).toBeVisible();
  await tap(phone, '筛选');
  await tap(phone, '重置');
  await back(phone);
  await expect(seen(phone, `共有成绩(条):${own.length}`)).toBeVisible();
  await tap(phone, '筛选');
  await tap(phone, '重置');
  await tap(phone, '确定');
  await search(phone, '');
  await expect(seen(phone, total!)).toBeVisible();
});

test("a student's scores are read by subject and day, as a list and as a chart; who was absent after all has written the test", async ({
  signIn,
  sandbox,
}) => {
  const { scores, students } = sandbox.world.school;
  const student = students.find(({ id }) => id === scores[0].studentId)!;
  Object.assign(student, { name: '沈小满', signedStatus: StuSignedType.contract });
  const old = { ...scores[0], examName: '去年的测验', subject: '物理', examDate: '2025-03-01T00:00:00Z' };
  scores.push(...Array.from({ length: 8 }, (_, index) => ({ ...old, id: `old-${index}` })));
  const phone = await signIn(6);
  const chart = phone.frameLocator('iframe').locator('svg');
  const total = (count: number) => expect(seen(phone, `共有成绩(条)：${count}`)).toBeVisible();
  const onlyToday = async (...subjects: string[]) => {
    await tap(phone, '筛选');
    for (const subject of subjects) await choose(phone, subject);
    // The date wheels start at today.
    await turnWheels(phone.getByText('开始日期').filter({ visible: true }));
    await turnWheels(phone.getByText('结束日期').filter({ visible: true }));
    await tap(phone, '确定');
  };

  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await search(phone, '沈小满', '请输入学员姓名/学校名称');
  await tap(phone, '沈小满');
  await tap(phone, '学员成绩单');
  await expect(seen(phone, '添加人员：')).toHaveCount(4);
  await tap(phone, '查看更多');
  await total(14);
  await search(phone, '期中', '请输入测试名称或操作人姓名');
  await total(1);
  await search(phone, '', '请输入测试名称或操作人姓名');
  await total(14);

  await seen(phone, '去年的测验').last().scrollIntoViewIfNeeded();
  await tap(phone, '+添加成绩');
  await phone.getByLabel('测试名称').fill('补考');
  await tap(phone, '测试科目');
  await choose(phone, '数学');
  await choose(phone, '确定');
  await phone.getByLabel('试卷总分').fill('100');
  await turnWheels(phone.getByText('测试时间').filter({ visible: true }));
  await phone.getByText('是', { exact: true }).filter({ visible: true }).click();
  await tap(phone, '提交');
  await total(15);
  await expect(button(phone, /^补考/)).toBeInViewport();
  await onlyToday('数学');
  await total(1);

  await tap(phone, '图表');
  await phone.getByRole('tab', { name: '数学' }).click();
  await expect(chart).toContainText('期末模拟...');
  await onlyToday();
  await expect(chart).not.toContainText('期末模拟...');
  await expect(chart).toContainText('补考');
  await phone.getByRole('tab', { name: '英语' }).click();
  await expect(seen(phone, '暂时还没有信息哦~')).toBeVisible();

  await tap(phone, '列表');
  await tap(phone, /^补考/);
  await expect(seen(phone, '缺考是')).toBeVisible();
  await tap(phone, '编辑');
  await phone.getByText('否', { exact: true }).filter({ visible: true }).click();
  await expect(phone.getByLabel('分数', { exact: true })).toHaveValue('0');
  await phone.getByLabel('分数', { exact: true }).fill('95.5');
  await tap(phone, '提交');
  await expect(seen(phone, '分数95.5')).toBeVisible();
  await back(phone);
  await expect(seen(phone, '95.5/100分')).toBeVisible();
  await tap(phone, '图表');
  await phone.getByRole('tab', { name: '数学' }).click();
  await expect(chart).toContainText('95.5%');
});
