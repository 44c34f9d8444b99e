import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import type { Sandbox } from '../sandbox';
import { choose } from './pickers';
import { expect, test } from './support';

const PNG = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');

async function openForm(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name }).click();
  await expect(phone.getByRole('button', { name: '提交' })).toBeVisible();
}

async function submit(phone: Page) {
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(phone.getByText('提交成功')).toBeVisible();
  await expect(phone.getByText('OA表单')).toBeVisible();
}

const row = (phone: Page, label: string, place = 0) => phone.getByText(label, { exact: true }).nth(place);

/** Chooses a colleague on the page that a form has opened. */
async function pick(phone: Page, department: string, name: string) {
  await phone.getByRole('button', { name: department }).click();
  await phone.getByText(name, { exact: true }).last().click();
  await phone.getByRole('button', { name: /^确认/ }).click();
  await phone.getByText('确定', { exact: true }).last().click();
  await expect(phone.getByText('确定', { exact: true })).toHaveCount(0);
  await expect(phone.getByRole('button', { name: '提交' })).toBeVisible();
}

/** What the platform has of the form submitted last. */
const stored = ({ world }: Sandbox) => {
  const { body, flowTaskList = [] } = world.school.approvals.at(-1)!;
  return {
    values: Object.fromEntries(body.map(({ id, value }) => [id, value])),
    deciders: flowTaskList.flatMap(({ taskType, candidateList = [] }) =>
      taskType === 'copy' ? [] : candidateList.map(({ userName }) => userName),
    ),
  };
};

test('sick leave is asked for with two pictures, and the head reads exactly what was entered', async ({ signIn }) => {
  const phone = await signIn(5);
  await openForm(phone, '请假申请');
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(phone.getByText('请假没有填写完整').first()).toBeVisible();
  await choose(row(phone, '请假类型'), '病假');
  await choose(row(phone, '开始时间', 1), '2027年', '1月', '4日', '08时', '00分');
  await choose(row(phone, '结束时间', 1), '2027年', '1月', '5日', '18时', '00分');
  await expect(row(phone, '16小时')).toBeVisible();
  await phone.getByLabel('补充说明').fill('发烧');
  const album = phone.waitForEvent('filechooser');
  await phone.getByLabel('添加图片').click();
  await row(phone, '相册').click();
  await (await album).setFiles(['a.png', 'b.png'].map((name) => ({ name, mimeType: 'image/png', buffer: PNG })));
  await expect(phone.getByLabel('图片2', { exact: true })).toBeVisible();
  await expect(row(phone, '王静')).toBeVisible();
  await submit(phone);

  const head = await signIn(3);
  await head.getByRole('tab', { name: '工作' }).click();
  await head.getByRole('button', { name: '待我审批' }).click();
  await head.getByText('请假申请').filter({ visible: true }).first().click();
  await expect(head.getByRole('button', { name: '同意' })).toBeVisible();
  await head.screenshot({ path: '/tmp/h1.png' });
  for (const text of ['病假', '2027/01/04 08:00', '2027/01/05 18:00', '16小时', '发烧'])
    await expect(head.getByText(text, { exact: true })).toBeVisible();
  await expect(head.getByLabel('图片2', { exact: true })).toBeVisible();
});

test('a total follows what it is made of, and brings in another approver', async ({ signIn, sandbox }) => {
  const phone = await signIn(5);
  await openForm(phone, '采购申请');
  await phone.getByLabel('采购物品').fill('投影仪');
  await phone.getByLabel('单价(元)').fill('0.1');
  await phone.getByLabel('数量').fill('3');
  await expect(row(phone, '0.3')).toBeVisible();
  await expect(row(phone, '李明')).toBeVisible();
  await phone.getByLabel('单价(元)').fill('1999.9');
  // At once: the approvers on the screen are still those of the small amount.
  await submit(phone);
  expect(stored(sandbox)).toEqual({
    values: { goods: '投影仪', price: { money: '1999.9', upper: false }, count: '3', total: 5999.7 },
    deciders: ['李明', '王静'],
  });
});

test('of a trip of three parts the middle one is deleted', async ({ signIn, sandbox }) => {
  const phone = await signIn(5);
  await openForm(phone, '出差申请');
  await phone.getByLabel('出差事由').fill('走访合作学校');
  const destinations = [
    ['江苏省', '南京市'],
    ['浙江省', '杭州市'],
    ['广东省', '深圳市'],
  ];
  // A trip lies near to today; from Monday to Wednesday people work all day.
  const monday = dayjs().startOf('week').add(8, 'day');
  for (const [index, destination] of destinations.entries()) {
    if (index) await phone.getByText('增加行程').click();
    await choose(row(phone, '出发城市', index), '北京市', '北京市');
    await choose(row(phone, '目的城市', index), ...destination);
    const day = monday.add(index, 'day').format('YYYY年 M月 D日').split(' ');
    await choose(row(phone, '开始时间', index), ...day);
    await choose(row(phone, '结束时间', index), ...day);
  }
  await phone.getByText('删除').nth(1).click();
  await submit(phone);
  const { travel } = stored(sandbox).values;
  expect(travel.duration).toBe(2);
  expect(travel.travelList.map(({ destination }: any) => destination.city)).toEqual(['南京市', '深圳市']);
});

test('a colleague resigns: who was chosen is who leaves', async ({ signIn, sandbox }) => {
  const phone = await signIn(3);
  await openForm(phone, '离职申请');
  await row(phone, '申请人').click();
  await pick(phone, '数学组', '刘洋');
  await choose(row(phone, '预计离职日期'), '2027年', '3月', '31日');
  await choose(row(phone, '离职原因'), '家庭原因');
  await submit(phone);
  expect(stored(sandbox).values.resignation).toMatchObject({ applicant: [{ userId: 'u0004', name: '刘洋' }], reason: '家庭原因' });
});

test('whoever takes over the work is chosen in the form, and has to agree', async ({ signIn, sandbox }) => {
  const phone = await signIn(5);
  await openForm(phone, '工作交接');
  await phone.getByLabel('交接内容').fill('初三（2）班');
  await row(phone, '接手人').click();
  await pick(phone, '英语组', '黄志强');
  await expect(row(phone, '审批人')).toBeVisible();
  await submit(phone);
  expect(stored(sandbox).deciders).toEqual(['黄志强']);
});
