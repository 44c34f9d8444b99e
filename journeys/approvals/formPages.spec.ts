import type { Locator, Page } from '@playwright/test';
import dayjs from 'dayjs';
import type { Sandbox } from '../../sandbox';
import { control } from '../../sandbox/control';
import { messenger } from '../../sandbox/messaging/messenger';
import { tapPush } from '../../sandbox/push';
import { choose } from '../pickers';
import { back, expect, loseReply, test } from '../support';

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

async function choosePictures(button: Locator, ...names: string[]) {
  const phone = button.page();
  const album = phone.waitForEvent('filechooser');
  await button.click();
  await row(phone, '相册').click();
  await (await album).setFiles(names.map((name) => ({ name, mimeType: 'image/png', buffer: PNG })));
}

/** Opens an approval that waits for this person. */
async function openWaiting(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name: '待我审批' }).click();
  await phone.getByText(name).filter({ visible: true }).first().click();
  await expect(phone.getByRole('button', { name: '同意' })).toBeVisible();
}

/** Chooses a colleague on the page that a form has opened. */
async function pick(phone: Page, department: string, ...names: string[]) {
  await phone.getByRole('button', { name: department }).click();
  for (const name of names) await phone.getByText(name, { exact: true }).last().click();
  await phone.getByRole('button', { name: /^确认/ }).click();
  await phone.getByText('确定', { exact: true }).last().click();
  await expect(phone.getByText('确定', { exact: true })).toHaveCount(0);
  await expect(phone.getByRole('button', { name: '提交' })).toBeVisible();
}

/** The submitted form that the sandbox received last. */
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
  await expect(phone.getByText('请假缺少请假类型').first()).toBeVisible();
  await choose(row(phone, '请假类型'), '病假');
  await choose(row(phone, '开始时间', 1), '2027年', '1月', '4日', '08时', '00分');
  await choose(row(phone, '结束时间', 1), '2027年', '1月', '5日', '18时', '00分');
  await expect(row(phone, '16小时')).toBeVisible();
  await phone.getByLabel('补充说明').fill('发烧');
  await choosePictures(phone.getByLabel('添加图片'), 'a.png', 'b.png');
  await expect(phone.getByLabel('图片2', { exact: true })).toBeVisible();
  await expect(row(phone, '王静')).toBeVisible();
  await submit(phone);

  const head = await signIn(3);
  await openWaiting(head, '请假申请');
  for (const text of ['病假', '2027/01/04 08:00', '2027/01/05 18:00', '16小时', '发烧'])
    await expect(head.getByText(text, { exact: true })).toBeVisible();
  await expect(head.getByLabel('图片2', { exact: true })).toBeVisible();
});

test('a pasted price counts in full; a half-filled form asks before it is left, one that was sent does not', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(5);
  await openForm(phone, '采购申请');
  await back(phone);
  await openForm(phone, '采购申请');
  await phone.getByLabel('采购物品').fill('投影仪');
  await phone.getByLabel('单价(元)').fill('1,500');
  await phone.getByLabel('数量').fill('2');
  await expect(row(phone, '3000')).toBeVisible();
  await back(phone);
  await expect(phone.getByText('是否放弃本次编辑？')).toBeVisible();
  await phone.getByText('继续编辑').click();
  await expect(phone.getByLabel('单价(元)')).toHaveValue('1,500');
  await submit(phone);
  expect(stored(sandbox)).toMatchObject({ values: { price: { money: '1500' } }, deciders: ['李明', '王静'] });
});

test('after a lost reply the applicant looks above the form, and nothing is asked for twice', async ({ signIn, sandbox }) => {
  const phone = await signIn(5);
  const { approvals } = sandbox.world.school;
  const before = approvals.length;
  await openForm(phone, '采购申请');
  await phone.getByLabel('采购物品').fill('投影仪');
  await phone.getByLabel('单价(元)').fill('1500');
  await phone.getByLabel('数量').fill('2');
  await loseReply(phone, '/flow/submit/approve');
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(phone.getByText('网络错误')).toBeVisible();
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(phone.getByText(/^上次提交（\d\d:\d\d）没有收到答复/)).toBeVisible();
  await phone.getByText('去查看').click();
  await expect(phone.getByRole('heading', { name: '我的申请' })).toBeVisible();
  await expect(phone.getByRole('button', { name: /^采购申请.*审批中/ }).first()).toBeVisible();
  await back(phone);
  await expect(phone.getByLabel('采购物品')).toHaveValue('投影仪');
  expect(approvals).toHaveLength(before + 1);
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
  // Submits at once, while the screen still shows the approvers for the small amount.
  await submit(phone);
  expect(stored(sandbox)).toEqual({
    values: { goods: '投影仪', price: { money: '1999.9', upper: false }, count: '3', total: 5999.7 },
    deciders: ['李明', '王静'],
  });
});

test('whoever follows a notice while a form is sent stays in the chat, and comes back to no form to send again', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(4);
  const { people, approvals } = sandbox.world.school;
  const { id: conversationId } = messenger(sandbox.world).chat(people[3].userId, people[0].userId);
  const before = approvals.length;
  await openForm(phone, '费用报销');
  await phone.getByLabel('报销事由').fill('购买显微镜');
  await choose(row(phone, '请选择'), '教学用品');
  control(sandbox.world).delay = 1500;
  await phone.getByLabel('报销金额(元)').fill('900');
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(phone.getByText('提交中...')).toBeVisible();
  tapPush(sandbox.world, { title: '王静', alert: '在吗', screen: 'ChatScreen', extraParams: JSON.stringify({ conversationId }) });
  const chat = phone.getByRole('heading', { name: '王静' });
  await expect(chat).toBeVisible();
  expect(approvals).toHaveLength(before);

  await expect(phone.getByText('提交成功')).toBeVisible();
  await expect(phone.getByText('提交成功')).toBeHidden();
  await expect(phone.getByLabel('报销事由')).toHaveCount(0);
  await expect(chat).toBeVisible();
  await back(phone);
  await expect(phone.getByText('OA表单')).toBeVisible();
  expect(approvals).toHaveLength(before + 1);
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
  // A trip has to be near today, and from Monday to Wednesday everybody works whole days.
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

test('a form with every kind of field says what is missing; filled in, its record shows what was entered', async ({ signIn }) => {
  test.slow();
  const phone = await signIn(1);
  await phone.context().grantPermissions(['geolocation']);
  await phone.context().setGeolocation({ latitude: 39.93, longitude: 116.45 });
  const text = (label: string) => row(phone, label);
  await openForm(phone, '活动申请');
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(text('请填写活动名称')).toBeVisible();
  await expect(phone.getByText('该字段是必填字段')).toHaveCount(12);
  await expect(phone.getByRole('textbox', { name: '活动名称' })).toBeInViewport();

  await phone.getByLabel('活动名称').fill('科技馆研学');
  await phone.getByLabel('参加人数').fill('42');
  await phone.getByLabel('活动方案').fill('上午参观，下午讨论');
  await choose(text('活动类型'), '校外');
  await text('涉及学科').click();
  for (const name of ['数学', '物理']) await phone.getByRole('checkbox', { name }).click();
  await phone.getByText('确定', { exact: true }).last().click();
  await expect(phone.getByText('确定', { exact: true })).toHaveCount(0);
  await choose(text('年级'), '初中');
  await choose(text('报名截止'), '2027年', '3月', '5日');
  await choose(text('活动开始'), '2027年', '3月', '12日', '08时', '30分');
  await phone.getByRole('button', { name: '提交' }).click();
  await expect(text('请填写活动结束')).toBeVisible();
  await expect(text('活动结束')).toBeInViewport();
  await choose(text('活动结束'), '2027年', '3月', '12日', '16时', '30分');
  await choose(text('集合地点'), '北京市', '北京市', '朝阳区');
  await phone.getByLabel('详细地址').fill('北辰东路5号');
  await text('现场定位').click();
  await expect(phone.getByText(/^北京市朝阳区朝阳北路/)).toBeVisible();
  await phone.getByLabel('每人费用(元)').fill('65.5');
  await expect(text('2751')).toBeVisible();
  await choosePictures(phone.getByLabel('添加图片'), 'hall.png');
  await expect(phone.getByLabel('图片1', { exact: true })).toBeVisible();
  await choosePictures(text('家长通知书'), 'letter.png');
  await expect(text('letter.png')).toBeVisible();

  await text('带队老师').click();
  await pick(phone, '英语组', '赵欣怡', '黄志强');
  await text('参加部门').click();
  await phone.getByRole('checkbox', { name: '物理组' }).click();
  await phone.getByRole('button', { name: '确认(1)' }).click();
  await text('入职人员姓名').click();
  await phone.getByPlaceholder('搜索').fill('梁伟');
  await phone.getByRole('checkbox', { name: '梁伟' }).click();
  await expect(text('13800138022')).toBeVisible();
  await choose(text('入职日期'), '2027年', '3月', '1日');
  await phone.getByLabel('家长姓名').fill('李建军');
  await phone.getByLabel('家长联系方式').fill('13900139100');
  await phone.getByLabel('学员姓名').fill('李子涵');
  await text('推荐人').click();
  await phone.getByRole('radio', { name: '孙浩' }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await submit(phone);

  const reader = await signIn(2);
  await openWaiting(reader, '活动申请');
  await row(reader, '展开').click();
  for (const entered of [
    '科技馆研学',
    '42',
    '上午参观，下午讨论',
    '校外',
    '初中',
    '2027/03/05',
    '赵欣怡,黄志强',
    '物理组',
    '梁伟',
    '13800138022',
    '2027/03/01 00:00',
    '李建军',
    '李子涵',
    '孙浩',
  ])
    await expect(row(reader, entered)).toBeVisible();
});

test('a refund’s form that is opened again has everything in it', async ({ signIn, sandbox }) => {
  const phone = await signIn(12);
  await phone.goto(`${sandbox.url}/#showcase/退费表单`);
  await phone.reload();
  await phone.getByLabel('退费原因').fill('全家搬到外地');
  await phone.getByLabel('补充说明').fill('已和家长谈过');
  await choosePictures(phone.getByLabel('添加图片'), 'signature.png');
  await expect(phone.getByLabel('图片1', { exact: true })).toBeVisible();
  for (const times of [1, 2]) {
    await phone.getByRole('button', { name: '提交' }).click();
    await expect(row(phone, `交回了${times}次`)).toBeVisible();
    await expect(phone.getByLabel('退费原因')).toHaveValue('全家搬到外地');
    await expect(phone.getByLabel('补充说明')).toHaveValue('已和家长谈过');
    await expect(phone.getByLabel('图片1', { exact: true })).toBeVisible();
    await expect(row(phone, '欧阳晨曦')).toBeVisible();
  }
});
