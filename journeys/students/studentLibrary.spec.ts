import type { Page } from '@playwright/test';
import { StuSignedType } from '../../app/services/students/StudentRecord';
import { expect, shown, tap, test } from '../support';

const [PRINCIPAL, HEAD, COLLEAGUE, TEACHER] = [1, 3, 7, 8];

const tick = (phone: Page, name: string) =>
  phone
    .getByRole('checkbox', { name: `选择${name}` })
    .last()
    .click();

async function openLibrary(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '学员库');
  await expect(shown(phone, /^学员总数/)).toBeVisible();
}

async function openUnsigned(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await tap(phone, '未签约学员');
}

async function pick(phone: Page, name: string) {
  await phone.getByPlaceholder('搜索').fill(name);
  await shown(phone, name).last().click();
  await phone.getByText(/^确认\(/).click();
  await expect(shown(phone, '是否确定选择')).toBeVisible();
  await shown(phone, '确定').click();
}

test('all loaded students are given to a teacher, who finds them; one gets another owner, one loses hers', async ({ signIn, sandbox }) => {
  const { people, students } = sandbox.world.school;
  const [teacher, colleague] = [TEACHER, COLLEAGUE].map((place) => people[place - 1]);
  const [head, principal] = [await signIn(HEAD), await signIn(PRINCIPAL)];
  for (const phone of [head, principal]) await openLibrary(phone);
  const [newest] = students;
  // Takes the first match, because other students further down have the same name.
  await principal
    .getByRole('checkbox', { name: `选择${newest.name}` })
    .first()
    .click();

  await tap(head, '添加负责人');
  await expect(shown(head, '请先选择学员')).toBeVisible();
  await head.getByRole('checkbox', { name: '全选' }).click();
  await expect(shown(head, '50人')).toBeVisible();
  await tap(head, '添加负责人');
  await pick(head, teacher.name);
  await expect(shown(head, '0人')).toBeVisible();
  await expect(shown(head, /^入库时间:2/).first()).toBeVisible();

  await tap(principal, '添加负责人');
  await pick(principal, colleague.name);
  await expect(principal.getByText(`${newest.name}已有负责人，请重新选择`)).toBeVisible();

  const given = students.filter(({ owner }) => owner === teacher.userId);
  expect(given).toHaveLength(50);
  const window = await signIn(TEACHER);
  await openUnsigned(window);
  await expect(shown(window, '学员总数(人): 50')).toBeVisible();

  await tap(head, '已分配');
  await expect(shown(head, `负责人：${teacher.name}`).first()).toBeVisible();
  const field = head.getByPlaceholder('请输入学员姓名/负责人姓名');
  await field.fill(teacher.name);
  await field.press('Enter');
  await expect(shown(head, '学员总数(人):50')).toBeVisible();
  const [moved, left] = given;
  await tick(head, moved.name);
  await tap(head, '更换负责人');
  await pick(head, colleague.name);
  await expect(shown(head, `负责人：${colleague.name}`)).toHaveCount(1);
  await tick(head, left.name);
  await tap(head, '取消负责人');
  await shown(head, '确定').click();
  await expect(shown(head, '学员总数(人):49')).toBeVisible();
  await tap(head, '未分配');
  await expect(head.getByRole('checkbox', { name: /^选择/ }).first()).toHaveAccessibleName(`选择${left.name}`);

  await window.reload();
  await openUnsigned(window);
  await expect(shown(window, '学员总数(人): 48')).toBeVisible();
  const other = await signIn(COLLEAGUE);
  await openUnsigned(other);
  // Those whom the colleague teaches stand on the page beside them.
  await expect(shown(other, '学员总数(人): 1').first()).toBeVisible();
  await expect(other.getByRole('button', { name: moved.name, exact: true })).toBeVisible();
});

test('each tab has a filter of its own, and opens a student of the library', async ({ signIn, sandbox }) => {
  const ended = sandbox.world.school.students.filter(
    ({ orgId, signedStatus }) => orgId === 't1-o-2' && signedStatus === StuSignedType.graduate,
  );
  const phone = await signIn(HEAD);
  await openLibrary(phone);
  const all = await shown(phone, /^学员总数/).innerText();
  await tap(phone, '已分配');
  await tap(phone, '筛选');
  await tap(phone, '结课');
  await tap(phone, '确定');
  await expect(shown(phone, `学员总数(人):${ended.length}`)).toBeVisible();
  await expect(shown(phone, all)).toBeVisible();

  await shown(phone, ended[0].name).last().click();
  await expect(phone.getByRole('heading', { name: '已分配学员详情' })).toBeVisible();
});

test('a thousand students are loaded as fast as somebody scrolls, and ticked at once', async ({ signIn, sandbox }) => {
  const { students } = sandbox.world.school;
  const [newest] = students;
  for (let place = 1; place <= 900; place++) students.push({ ...newest, id: `more-${place}` });
  const phone = await signIn(HEAD);
  await openLibrary(phone);
  const total = (await shown(phone, /^学员总数/).innerText()).split(':')[1];
  const end = phone.getByText('已全部加载完毕');
  const last = phone.getByText(/^签约状态/).last();
  await expect(async () => {
    // Jumps to the end each time and then waits, as somebody who scrolls fast does.
    await last.evaluate((row) => {
      let list = row.parentElement!;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
      list.scrollTop = list.scrollHeight;
    });
    await expect(end).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [0] });
  await phone.getByRole('checkbox', { name: '全选' }).click();
  await expect(shown(phone, `${total}人`)).toBeVisible();
});
