import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { back, button, expect, shown, tap, test } from '../support';

const CONSULTANT = 11;

const turnTo = (phone: Page, tab: string) => shown(phone, tab).first().click();

async function openStudent(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await turnTo(phone, '已签约学员');
  const field = phone.getByPlaceholder('请输入学员姓名/学校名称').filter({ visible: true });
  await field.fill(name);
  await field.press('Enter');
  await phone.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
}

test('whoever leaves a student half-corrected is asked; a name that is none is refused', async ({ signIn }) => {
  const phone = await signIn(CONSULTANT);
  await openStudent(phone, '孙一诺');
  await tap(phone, '编辑学员信息');
  await back(phone);
  await tap(phone, '编辑学员信息');
  await phone.getByLabel('姓名').fill('孙1');
  await back(phone);
  await shown(phone, '继续编辑').click();
  await tap(phone, '提交');
  await expect(shown(phone, '请输入正确的姓名')).toBeVisible();

  await phone.getByLabel('姓名').fill('孙伊诺');
  await tap(phone, '提交');
  await expect(phone.getByRole('heading', { name: '学员详情' })).toBeVisible();
  await expect(shown(phone, '孙伊诺').first()).toBeVisible();
  await phone.reload();
  await openStudent(phone, '孙伊诺');
});

test('a further contact is added and changed', async ({ signIn }) => {
  const phone = await signIn(CONSULTANT);
  await openStudent(phone, '孙一诺');
  await turnTo(phone, '联系人');
  await tap(phone, '+添加其他联系人');
  await phone.getByLabel('姓名').fill('孙舅舅');
  await phone.getByLabel('电话号码').fill('12800138000');
  await tap(phone, '保存');
  await expect(shown(phone, '姓名或联系方式格式不正确')).toBeVisible();
  await expect(shown(phone, '请输入手机号或固定电话')).toBeVisible();
  await phone.getByLabel('电话号码').fill('010-12345678');
  await tap(phone, '保存');
  await expect(button(phone, /孙舅舅.*010-12345678/)).toBeVisible();

  await button(phone, '修改').last().click();
  await expect(phone.getByLabel('电话号码')).toHaveValue('010-12345678');
  await phone.getByLabel('电话号码').fill('13800138000');
  await tap(phone, '保存');
  await expect(button(phone, /孙舅舅.*13800138000/)).toBeVisible();
});

test("a student's cards, calls and lessons of the day: four of each kind, and the way to the rest", async ({ signIn, sandbox }) => {
  const { students, timetable } = sandbox.world.school;
  const today = dayjs().format('YYYY-MM-DD');
  const [lesson] = timetable.lessons;
  const children = students.filter(({ name }) => name === '刘雨桐').map(({ id }) => ({ studentId: id, cardId: 'any' }));
  timetable.lessons = [{ ...lesson, day: today, sequences: [1], children }];
  const phone = await signIn(CONSULTANT);
  await openStudent(phone, '刘雨桐');
  await turnTo(phone, '课时卡');
  await expect(button(phone, /课时 不?可排课$/)).toHaveCount(4);
  await expect(button(phone, '查看更多')).toBeVisible();
  await expect(button(phone, '添加订单')).toBeEnabled();
  await turnTo(phone, '回访记录');
  await expect(button(phone, /操作人/)).toHaveCount(4);
  await expect(button(phone, /时长：0$/)).toHaveCount(1);
  await turnTo(phone, '学员课程表');
  await expect(shown(phone, /08:00-08:45\s+\S+$/)).toBeVisible();
  await tap(phone, '全部记录');
  await expect(phone.getByRole('heading', { name: '刘雨桐的课表' })).toBeVisible();
  await back(phone);

  await back(phone);
  await back(phone);
  await openStudent(phone, '郭一诺');
  await turnTo(phone, '课时卡');
  await expect(button(phone, /课时 不?可排课$/)).toHaveCount(3);
  await expect(button(phone, '查看更多')).toHaveCount(0);
  await turnTo(phone, '回访记录');
  await expect(shown(phone, '还没有记录哦～')).toBeVisible();

  await back(phone);
  await back(phone);
  await openStudent(phone, '罗思远');
  await turnTo(phone, '学员课程表');
  await expect(shown(phone, '今天没课哟')).toBeVisible();
});
