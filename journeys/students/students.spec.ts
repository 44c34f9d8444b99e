import type { Page } from '@playwright/test';
import { MessageWorkType } from '../../app/im/syncTypes';
import { StuSignedType } from '../../app/services/students/StudentRecord';
import { userIdOf } from '../../sandbox/school/people';
import { workNotices } from '../../sandbox/workNotices';
import { noticeOfStudents, tellOfStudents } from '../../sandbox/workNotices/students';
import { choose } from '../pickers';
import { button, expect, shown, tap, test } from '../support';

const OWNER = 11;

/** The tab is the first match: a card below it may have the same name. */
const turnTo = (phone: Page, tab: string) => button(phone, tab).first().click();

async function openStudent(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  const field = phone.getByPlaceholder('请输入学员姓名/学校名称').filter({ visible: true });
  await field.fill(name);
  await field.press('Enter');
  await expect(shown(phone, '学员总数(人): 1')).toBeVisible();
  await tap(phone, name);
  await expect(phone.getByRole('heading', { name: '学员详情' })).toBeVisible();
  await expect(button(phone, '编辑学员信息')).toBeVisible();
}

test('what is corrected and written down about a student is there the next time', async ({ signIn, sandbox }) => {
  const student = sandbox.world.school.students.find(
    ({ owner, signedStatus, address, otherContacts }) =>
      owner === userIdOf(OWNER) && signedStatus === StuSignedType.contract && !!address && otherContacts.length > 1,
  )!;
  Object.assign(student, { name: '沈小满', grade: 'grade5', tags: ['2101'], remarkTags: ['周末上课'] });
  const [deleted, kept] = student.otherContacts.map(({ name }) => `${name}：`);

  const phone = await signIn(OWNER);
  await openStudent(phone, '沈小满');
  await tap(phone, '编辑学员信息');
  await choose(shown(phone, '五年级').last(), '六年级');
  await phone.getByPlaceholder('请输入家庭住址').fill('');
  await tap(phone, '提交');
  await expect(shown(phone, '六年级')).toBeVisible();

  await turnTo(phone, '标签');
  await tap(phone, '编辑学员标签');
  await tap(phone, '外向');
  await tap(phone, '确定');
  await expect(shown(phone, '外向')).toBeVisible();
  await tap(phone, '编辑学员备注标签');
  await phone.getByPlaceholder('输入备注标签').fill('喜欢下棋');
  await tap(phone, '确认');
  await tap(phone, '保存');
  await expect(shown(phone, '喜欢下棋')).toBeVisible();

  await turnTo(phone, '联系人');
  await tap(phone, '删除');
  await shown(phone, '取消').click();
  await button(phone, '删除').first().click();
  await shown(phone, '确定').click();
  await expect(shown(phone, deleted)).toHaveCount(0);

  await phone.reload();
  await openStudent(phone, '沈小满');
  await expect(shown(phone, '六年级')).toBeVisible();
  await expect(phone.getByText('家庭住址:').locator('..')).toContainText('暂无');
  await turnTo(phone, '联系人');
  await expect(shown(phone, kept)).toBeVisible();
  await expect(shown(phone, deleted)).toHaveCount(0);
  await turnTo(phone, '标签');
  for (const tag of ['主动', '外向', '周末上课', '喜欢下棋']) await expect(shown(phone, tag)).toBeVisible();

  await turnTo(phone, '历史记录');
  for (const action of ['修改学员信息', '添加标签', '添加备注标签', '删除联系人']) await expect(shown(phone, action)).toBeVisible();
  await tap(phone, '全部记录');
  await phone.getByRole('button', { name: /年级/ }).filter({ visible: true }).first().click();
  for (const grade of ['五年级', '六年级']) await expect(shown(phone, grade)).toBeVisible();
});

test('a notice about another student opens that student, and leads back to the one who was open', async ({ signIn, sandbox }) => {
  const { students } = sandbox.world.school;
  const [principal, unsigned] = [userIdOf(1), students[0]];
  const [taught, signed] = students.filter(({ teachers }) => teachers.includes(principal));
  const { remindNow, tell } = workNotices(sandbox.world);

  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^朝阳校区/ }).click();
  tell({ ...noticeOfStudents('签约', principal, '', [taught]), workType: MessageWorkType.REMIND_LATER });
  const newest = phone.getByTestId('notice').filter({ visible: true }).first();
  await expect(newest).toContainText(taught.name);
  await newest.getByRole('button', { name: '稍后提醒' }).click();
  await phone.getByRole('menuitem', { name: '30分钟后提醒' }).click();
  await phone.getByRole('link', { name: '返回' }).click();

  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '学员库');
  await shown(phone, unsigned.name).first().click();
  await expect(phone.getByRole('heading', { name: '未分配学员详情' })).toBeVisible();
  remindNow();
  await phone.getByRole('alert').getByRole('button', { name: '查看详情' }).click();
  tellOfStudents(sandbox.world, '增加课时卡', principal, '', [signed]);
  await expect(newest).toContainText(signed.name);
  await newest.getByRole('button', { name: '查看详情' }).click();

  await expect(phone.getByRole('heading', { name: '学员详情', exact: true })).toBeVisible();
  await expect(shown(phone, `学员编号: ${signed.sn}`)).toBeVisible();
  await expect(button(phone, '课时卡')).toHaveAttribute('aria-selected', 'true');
  await expect(button(phone, '添加订单')).toBeVisible();
  for (let steps = 0; steps < 2; steps++) await phone.getByRole('link', { name: '返回' }).filter({ visible: true }).last().click();
  await expect(shown(phone, `学员编号: ${unsigned.sn}`)).toBeVisible();
});
