import type { Page } from '@playwright/test';
import { choose } from '../pickers';
import { back, expect, loseReply, shown, test } from '../support';

const tap = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name }).filter({ visible: true }).first().click();

async function openList(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, name);
  await expect(phone.getByRole('heading', { name })).toBeVisible();
}

/** Finds a card by the texts on it, such as "退费申请 发起人:马晓燕". */
const card = (phone: Page, texts: string) =>
  texts
    .split(' ')
    .reduce((cards, hasText) => cards.filter({ hasText }), phone.getByRole('button'))
    .filter({ visible: true });

async function decide(phone: Page, decision: '同意' | '拒绝', opinion = '') {
  await phone.getByRole('button', { name: decision, exact: true }).click();
  await phone.getByPlaceholder(`请输入${decision}意见`).fill(opinion);
  await tap(phone, `确认${decision}`);
}

test('a head reads a request for sick leave: the pictures close up, who has decided, who gets a copy', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.goto(`${sandbox.url}/#showcase/审批详情`);
  await phone.reload();
  await phone.getByText('待我审批').click();
  await expect(phone.getByText('感冒发烧，医生建议休息两天。')).toBeVisible();
  await expect(phone.getByText('16小时')).toBeVisible();

  await phone.getByLabel('图片2', { exact: true }).click();
  const viewer = phone.getByLabel('图片2/2');
  await expect(viewer).toBeVisible();
  await viewer.click();
  await expect(viewer).toHaveCount(0);

  await expect(phone.getByText('张晓慧（同意）')).toBeVisible();
  await expect(phone.getByText('朱建国')).toHaveCount(0);
  await phone.getByText('抄送人').click();
  await expect(phone.getByText('朱建国')).toBeVisible();
  await expect(phone.getByRole('button', { name: '同意' })).toBeVisible();

  await phone.getByText('全部字段').click();
  await expect(phone.getByText('科技馆研学活动')).toBeVisible();
  await expect(phone.getByText('张晓慧（同意）')).toHaveCount(0);
  await phone.getByText('展开').click();
  await expect(phone.getByText('二次函数练习题.docx')).toBeVisible();
});

test('what is withdrawn while an approver has it open is not agreed to any more', async ({ signIn }) => {
  const [head, teacher] = [await signIn(1), await signIn(5)];
  await openList(head, '待我审批');
  await card(head, '请假申请 发起人:陈思雨').click();
  await expect(head.getByRole('button', { name: '同意' })).toBeVisible();

  await openList(teacher, '我的申请');
  await card(teacher, '请假申请 审批中').click();
  await tap(teacher, '撤销');
  await expect(card(teacher, '请假申请 已撤销').first()).toBeVisible();

  await decide(head, '同意', '好好休息');
  await expect(head.getByText('陈思雨已撤销该申请')).toBeVisible();
  await expect(head.getByPlaceholder('请输入同意意见')).toHaveCount(0);
  await expect(head.getByRole('button', { name: '同意' })).toHaveCount(0);
  await back(head);
  await expect(head.getByRole('heading', { name: '待我审批(4)' })).toBeVisible();
  await expect(card(head, '请假申请 发起人:陈思雨')).toHaveCount(0);
});

test('of two who may decide, the second learns that it is done', async ({ signIn }) => {
  const [first, second] = [await signIn(1), await signIn(2)];
  for (const phone of [first, second]) {
    await openList(phone, '待我审批');
    await card(phone, '退费申请').click();
  }
  // The reply gets lost, so the approval itself says that it is decided.
  await loseReply(first, '/flow/approve/task');
  await decide(first, '同意');
  await expect(shown(first, '网络错误')).toBeVisible();
  await expect(shown(first, '审批通过')).toBeVisible();
  await back(first);
  await expect(first.getByRole('heading', { name: '待我审批(4)' })).toBeVisible();
  await expect(card(first, '退费申请')).toHaveCount(0);

  await decide(second, '拒绝', '金额不对');
  await expect(second.getByText('该审批已由王静处理')).toBeVisible();
  await expect(shown(second, '审批通过')).toBeVisible();
});

test('two people sign one after the other, each with a word', async ({ signIn }) => {
  const [first, second, teacher] = [await signIn(3), await signIn(2), await signIn(5)];
  await openList(first, '待我审批');
  await card(first, '离职申请').click();
  await decide(first, '同意', ' \n ');
  await expect(first.getByText('请填写审批意见')).toBeVisible();
  await first.getByPlaceholder('请输入同意意见').fill('感谢这些年的付出');
  await tap(first, '确认同意');
  await expect(first.getByRole('heading', { name: '待我审批' })).toBeVisible();
  await expect(card(first, '离职申请')).toHaveCount(0);

  await openList(teacher, '我的申请');
  await expect(card(teacher, '离职申请 审批中')).toBeVisible();
  await openList(second, '待我审批');
  await card(second, '离职申请').click();
  await expect(second.getByText('感谢这些年的付出')).toBeVisible();
  await decide(second, '同意', '祝顺利');

  await expect(second.getByRole('heading', { name: '待我审批' })).toBeVisible();
  await expect(card(second, '离职申请')).toHaveCount(0);
  await back(teacher);
  await openList(teacher, '我的申请');
  await expect(card(teacher, '离职申请 审批通过')).toBeVisible();
});

test('a manager finds one of hundreds by name, state and dates', async ({ signIn, sandbox }) => {
  const { approvals } = sandbox.world.school;
  const wanted = approvals.find(({ startUserName, status }, place) => place > 100 && startUserName === '陈思雨' && status === 'rejected')!;
  wanted.createdAt = new Date().toISOString();
  const phone = await signIn(1);
  const cards = card(phone, '发起人');
  await openList(phone, '我已审批');
  await phone.getByPlaceholder('请输入表单名称/发起人姓名').fill('陈思雨');
  await phone.getByPlaceholder('请输入表单名称/发起人姓名').press('Enter');
  await expect(card(phone, '发起人:刘洋')).toHaveCount(0);
  await expect(card(phone, '发起人:陈思雨 审批通过').first()).toBeVisible();

  await tap(phone, '筛选');
  await tap(phone, '审批拒绝');
  // The date wheels start at today.
  await choose(phone.getByText('开始日期').first());
  await choose(phone.getByText('结束日期').first());
  await tap(phone, '确定');
  await expect(cards).toHaveCount(1);
  await cards.click();
  await expect(phone.getByText(wanted.procId!)).toBeVisible();
  await back(phone);

  await tap(phone, '筛选');
  await tap(phone, '重置');
  await tap(phone, '确定');
  await expect(card(phone, '发起人:陈思雨 审批通过').first()).toBeVisible();
});

test('a larger expense needs a second approver: the first shares it, the second refuses', async ({ signIn }) => {
  const teacher = await signIn(4);
  await teacher.getByRole('tab', { name: '工作' }).click();
  await tap(teacher, '费用报销');
  await teacher.getByLabel('报销事由').fill('购买显微镜');
  await choose(teacher.getByText('请选择', { exact: true }), '教学用品');
  await teacher.getByLabel('报销金额(元)').fill('900');
  await expect(teacher.getByText('张晓慧').first()).toBeVisible();
  await expect(teacher.getByText('王静')).toHaveCount(0);
  await teacher.getByLabel('报销金额(元)').fill('3900');
  await expect(teacher.getByText('王静').first()).toBeVisible();
  await tap(teacher, '提交');
  await expect(teacher.getByText('OA表单')).toBeVisible();

  const first = await signIn(3);
  await openList(first, '待我审批');
  await card(first, '费用报销 发起人:刘洋').click();
  await first.getByRole('button', { name: '同意', exact: true }).click();
  await first.getByPlaceholder('请输入同意意见').fill('实验课需要');
  await tap(first, '分享人');
  await tap(first, '英语组');
  await first.getByText('黄志强', { exact: true }).last().click();
  await tap(first, /^确认\(/);
  await first.getByText('确定', { exact: true }).click();
  await expect(first.getByText('黄志强', { exact: true })).toBeVisible();
  await tap(first, '确认同意');
  await expect(first.getByRole('heading', { name: '待我审批' })).toBeVisible();
  await expect(card(first, '费用报销 发起人:刘洋')).toHaveCount(0);

  const head = await signIn(1);
  await openList(head, '待我审批');
  await card(head, '费用报销 发起人:刘洋').click();
  await decide(head, '拒绝', '本学期预算已用完');
  await expect(head.getByRole('heading', { name: '待我审批' })).toBeVisible();
  await expect(card(head, '费用报销 发起人:刘洋')).toHaveCount(0);

  await openList(teacher, '我的申请');
  await card(teacher, '费用报销 审批拒绝').first().click();
  for (const text of ['张晓慧（同意）', '实验课需要', '王静（拒绝）', '本学期预算已用完'])
    await expect(teacher.getByText(text)).toBeVisible();

  const colleague = await signIn(8);
  await openList(colleague, '分享我的');
  await expect(colleague.getByRole('heading', { name: '分享我的(1)' })).toBeVisible();
  await expect(colleague.getByLabel('未读')).toBeVisible();
  await card(colleague, '费用报销 分享人:张晓慧').click();
  await expect(colleague.getByText('购买显微镜')).toBeVisible();
  await back(colleague);
  await expect(colleague.getByLabel('未读')).toHaveCount(0);
  await expect(colleague.getByRole('heading', { name: '分享我的', exact: true })).toBeVisible();
});
