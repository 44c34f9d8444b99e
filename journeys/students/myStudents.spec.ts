import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { StuSignedType } from '../../app/services/students/StudentRecord';
import { grades } from '../../sandbox/school/grades';
import { userIdOf } from '../../sandbox/school/people';
import { choose } from '../pickers';
import { back, button, expect, shown, tap, test } from '../support';

const [CONSULTANT, LEARNER] = [11, 13];

const count = (phone: Page) => shown(phone, /^学员总数/);

async function openStudents(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await expect(count(phone)).toBeVisible();
}

test('a filter with tags, groups without tags and days is opened again with its choices, and reset', async ({ signIn, sandbox }) => {
  const signed = sandbox.world.school.students.filter(
    ({ owner, signedStatus }) => owner === userIdOf(CONSULTANT) && signedStatus === StuSignedType.contract,
  );
  const today = dayjs().toISOString();
  const lastWeek = dayjs().subtract(1, 'week').toISOString();
  for (const student of signed) Object.assign(student, { signedAt: lastWeek, tags: ['2101'] });
  const [wanted, outgoing] = signed;
  Object.assign(wanted, { signedAt: today });
  Object.assign(outgoing, { signedAt: today, tags: ['2101', '2201'] });

  const phone = await signIn(CONSULTANT);
  await openStudents(phone);
  const everybody = `学员总数(人): ${signed.length}`;
  await expect(count(phone)).toHaveText(everybody);
  const choices = ['学员负责人', '主动', '性格'];
  const chosen = phone.locator('[aria-selected=true][role=button]').filter({ visible: true });

  await tap(phone, '筛选');
  for (const name of choices) await tap(phone, name);
  // The date wheels start at today.
  await choose(phone.getByText('开始日期'));
  await choose(phone.getByText('结束日期'));
  await tap(phone, '确定');
  await expect(count(phone)).toHaveText('学员总数(人): 1');
  await expect(button(phone, wanted.name)).toBeVisible();

  await tap(phone, '筛选');
  await expect(chosen).toHaveText(choices);
  await expect(shown(phone, dayjs().format('YYYY-MM-DD'))).toHaveCount(2);
  await tap(phone, '重置');
  await expect(chosen).toHaveCount(0);
  await expect(shown(phone, '开始日期')).toBeVisible();
  await tap(phone, '确定');
  await expect(count(phone)).toHaveText(everybody);
});

test('a student is found by name, and the card follows what is done in the detail', async ({ signIn, sandbox }) => {
  const { students, phoneCalls, maintenance } = sandbox.world.school;
  phoneCalls.length = maintenance.length = 0;
  const { name, grade } = students.find(
    ({ owner, signedStatus, tags }) => owner === userIdOf(LEARNER) && signedStatus === StuSignedType.contract && !tags.length,
  )!;
  const phone = await signIn(LEARNER);
  await openStudents(phone);
  const field = phone.getByPlaceholder('请输入学员姓名/学校名称');
  await field.fill('没有这个人');
  await field.press('Enter');
  await expect(shown(phone, '没有符合条件的学员哟~')).toBeVisible();
  await field.fill(name);
  await field.press('Enter');
  await expect(count(phone)).toHaveText('学员总数(人): 1');
  await expect(button(phone, '查看订单')).toBeEnabled();
  await expect(button(phone, '添加订单')).toBeDisabled();

  await tap(phone, name);
  await expect(phone.getByRole('heading', { name: '学员详情' })).toBeVisible();
  await tap(phone, '标签');
  await tap(phone, '编辑学员标签');
  await tap(phone, '外向');
  await tap(phone, '确定');
  await expect(shown(phone, '外向')).toBeVisible();
  await tap(phone, '联系人');
  await button(phone, /^拨打/).first().click();
  await tap(phone, '本地号码拨打');
  // Less than a second is no conversation.
  await phone.waitForTimeout(1000);
  await tap(phone, '挂断');
  await tap(phone, '学员信息');
  await tap(phone, '编辑学员信息');
  // The form can be sent when the grades have come.
  await expect(shown(phone, grades.find(({ id }) => id === grade)!.value).last()).toBeVisible();
  await phone.getByPlaceholder('请输入学员学校').fill('育才中学');
  await tap(phone, '提交');
  await expect(shown(phone, '育才中学')).toBeVisible();
  await back(phone);
  for (const text of ['外向', '育才中学', '本周已沟通']) await expect(button(phone, name)).toContainText(text);
});
