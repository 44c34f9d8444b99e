import type { Page } from '@playwright/test';
import { control } from '../sandbox/control';
import { expect, test } from './support';
import { swipe } from './touch';

const scrollUp = (phone: Page) => swipe(phone, [200, 700], [200, 150]);

async function openList(phone: Page, name = '分页列表') {
  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();
  await phone.goto(`${new URL(phone.url()).origin}/#showcase/${name}`);
  await phone.reload();
}

async function search(phone: Page, name: string) {
  await phone.getByPlaceholder('请输入姓名').fill(name);
  await phone.getByPlaceholder('请输入姓名').press('Enter');
}

test('a list loads page after page until everything is there, and a pull brings what is new', async ({ signIn, sandbox }) => {
  const { students } = sandbox.world.school;
  students.splice(36);
  const phone = await signIn(1);
  await openList(phone);
  await expect(phone.getByText(students[0].name).first()).toBeVisible();
  await expect(async () => {
    await scrollUp(phone);
    await expect(phone.getByText('已全部加载完毕')).toBeInViewport({ timeout: 100 });
  }).toPass();

  students[0].name = '新来的同学';
  await phone.reload();
  await expect(phone.getByText('新来的同学')).toBeVisible();
  students[0].name = '又改了名字';
  const release = await swipe(phone, [200, 200], [200, 420], { lift: false });
  await expect(phone.getByText('松开刷新')).toBeVisible();
  await release();
  await expect(phone.getByText('又改了名字')).toBeVisible();
  await expect(phone.getByText('刷新完成')).not.toBeInViewport();
});

test('a search shows its own rows alone, also when an older one answers later', async ({ signIn, sandbox }) => {
  const [wanted, other] = ['欧阳晨曦', '司马若兰'];
  sandbox.world.school.students[0].name = wanted;
  sandbox.world.school.students[1].name = other;
  const phone = await signIn(1);
  await openList(phone);
  await expect(phone.getByText(other)).toBeVisible();

  control(sandbox.world).delay = 1500;
  const asked = phone.waitForRequest((request) => request.url().includes(encodeURIComponent(other)));
  await search(phone, other);
  const late = (await asked).response();
  control(sandbox.world).delay = 0;
  await search(phone, wanted);
  await expect(phone.getByText(wanted)).toBeVisible();
  await late;
  await phone.waitForTimeout(300);
  await expect(phone.getByText(other)).toHaveCount(0);
  await expect(phone.getByText('已全部加载完毕')).toBeVisible();

  await search(phone, '没有这个人');
  await expect(phone.getByText('没有找到相关人员')).toBeVisible();
  await phone.getByPlaceholder('请输入姓名').focus();
  await phone.getByText('取消', { exact: true }).click();
  await expect(phone.getByText(other)).toBeVisible();
});

test('a page that did not come is pulled again', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openList(phone);
  await expect(phone.getByText(sandbox.world.school.students[0].name).first()).toBeVisible();
  const { failures } = control(sandbox.world);
  failures.push({ path: 'resource', status: 400, body: { code: 1, message: '服务器开小差了' }, times: 100 });
  await expect(async () => {
    await scrollUp(phone);
    await expect(phone.getByText('上拉加载更多')).toBeInViewport({ timeout: 600 });
  }).toPass();
  await expect(phone.getByText('服务器开小差了').first()).toBeVisible();
  failures.length = 0;

  const rows = phone.getByText(/^1\d{10}$/);
  const last = await rows.last().textContent();
  await scrollUp(phone);
  await expect(rows.last()).not.toHaveText(last!);
});

test('a filter narrows the list, which keeps it until the next choice', async ({ signIn, sandbox }) => {
  const { students, people } = sandbox.world.school;
  const phone = await signIn(1);
  await openList(phone);
  const student = phone.getByText(students[0].name).first();
  const colleague = phone.getByText(people[0].name).first();
  const filter = async (...taps: string[]) => {
    await phone.getByRole('button', { name: '筛选' }).click();
    for (const name of taps) await phone.getByRole('button', { name, exact: true }).click();
  };
  await expect(student).toBeVisible();
  await filter('员工', '确定');
  await expect(colleague).toBeVisible();
  await expect(student).toHaveCount(0);

  await filter();
  await expect(phone.getByRole('button', { name: '员工', exact: true })).toHaveAttribute('aria-selected', 'true');
  await phone.getByRole('button', { name: '重置' }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await expect(student).toBeVisible();
});

test('a name is searched with the dot that it was typed with', async ({ signIn, sandbox }) => {
  const name = '阿依古丽·买买提（小）';
  sandbox.world.school.students[0].name = name;
  const phone = await signIn(1);
  await openList(phone);
  await phone.getByPlaceholder('请输入姓名').pressSequentially(name);
  await phone.getByPlaceholder('请输入姓名').press('Enter');
  await expect(phone.getByText('总数(人):1', { exact: true })).toBeVisible();
  await expect(phone.getByText(name, { exact: true })).toBeVisible();
});

test('lists in tabs keep their own filters, and ticks outlast a search', async ({ signIn }) => {
  const phone = await signIn(1);
  await openList(phone, '家长列表');
  const filter = phone.getByRole('button', { name: '筛选' });
  const blue = filter.locator('svg[stroke="#17AAFF"]');
  const parents = phone.getByRole('checkbox');
  await parents.first().click();
  await filter.click();
  await phone.getByRole('button', { name: '未签约', exact: true }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await expect(blue).toBeVisible();

  await phone.getByRole('button', { name: '已分配' }).click();
  await expect(blue).toHaveCount(0);
  await phone.getByRole('button', { name: '未分配' }).click();
  await expect(blue).toBeVisible();
  await filter.click();
  await phone.getByRole('button', { name: '重置' }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await expect(parents.first()).toBeChecked();
});
