import type { Page } from '@playwright/test';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { StuSignedType } from '../../app/services/students/StudentRecord';
import { userIdOf } from '../../sandbox/school/people';
import { tellAgain } from '../../sandbox/workNotices/seed';
import { choose } from '../pickers';
import { back, expect, shown, tap, test } from '../support';

const [TEACHING_HEAD, CONSULTANT] = [3, 11];

/** The texts of the axes come first, then the numbers at the bars. */
const chart = (phone: Page, place: number) => phone.frameLocator('iframe').nth(place).locator('svg');

test("the statistics count one's own students by grade and subject, and follow a grade that is corrected", async ({ signIn, sandbox }) => {
  const signed = sandbox.world.school.students.filter(
    ({ owner, signedStatus }) => owner === userIdOf(CONSULTANT) && signedStatus === StuSignedType.contract,
  );
  for (const student of signed) student.grade = 'grade3';
  signed.splice(6).forEach((student) => (student.signedStatus = StuSignedType.graduate));
  const [{ name }] = signed;

  const phone = await signIn(CONSULTANT);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await tap(phone, '学员统计');
  await expect(shown(phone, /^学员总数\(人\):\d+$/)).toBeVisible();
  await expect(chart(phone, 0)).toContainText('高三');
  await tap(phone, '已签约学员');
  await expect(shown(phone, '学员总数(人):6')).toBeVisible();
  await expect(chart(phone, 1)).toHaveText(/高三02468106$/);
  await expect(shown(phone, /^单科总数: \d+ 单科比:[\d.]+$/)).toBeVisible();
  await expect(chart(phone, 2)).toContainText('数学');
  await tap(phone, '结课学员');
  await expect(chart(phone, 3)).toContainText('高三');

  await back(phone);
  await tap(phone, name);
  await tap(phone, '编辑学员信息');
  await choose(shown(phone, '三年级').last(), '五年级');
  await tap(phone, '提交');
  await expect(shown(phone, '五年级')).toBeVisible();
  await back(phone);
  await tap(phone, '学员统计');
  await tap(phone, '已签约学员');
  await expect(chart(phone, 1)).toHaveText(/高三01234551$/);
});

test('what staff hear of students leads to the student, to their own ones or to the library', async ({ signIn, sandbox }) => {
  const open = async (person: number, functionId: FunctionIds, heading: string) => {
    const phone = await signIn(person);
    await phone.getByRole('tab', { name: '消息' }).click();
    await phone.getByRole('button', { name: /^朝阳校区 通知/ }).click();
    tellAgain(sandbox.world, { to: userIdOf(person), functionId });
    const newest = phone.getByTestId('notice').first();
    await expect(newest).toContainText('未读');
    await newest.getByRole('button', { name: '查看详情' }).click();
    await expect(phone.getByRole('heading', { name: heading })).toBeVisible();
    return phone;
  };
  const phone = await open(CONSULTANT, FunctionIds.CLASS_CARDS_ADDED, '学员详情');
  await expect(phone.getByRole('button', { name: '课时卡', exact: true })).toHaveAttribute('aria-selected', 'true');
  await open(CONSULTANT, FunctionIds.STUDENT_INFORMATION_ASSIGNED, '我的学员');
  await open(TEACHING_HEAD, FunctionIds.STUDENT_INFORMATION_FORGOTTEN, '学员库');
});
