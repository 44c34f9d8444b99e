import type { Page } from '@playwright/test';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';
import { buy, CONSULTANT } from './buy';

const fact = (phone: Page, label: string) => shown(phone, label).last().locator('xpath=..');

async function openTransfer(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '学员订单');
  await button(phone, /寒假英语/).click();
  await tap(phone, '更多');
  await phone.getByRole('menuitem', { name: '转课' }).click();
}

async function searchCards(phone: Page, name: string) {
  await tap(phone, '学员课时卡');
  const search = phone.getByPlaceholder('请输入学员姓名/教师名字/课时卡名称');
  await search.fill(name);
  await search.press('Enter');
}

test('six hours move to another card: both cards and both records agree', async ({ signIn, sandbox }) => {
  const { order, student } = buy(sandbox.world);
  Object.assign(order, { ordersName: '寒假英语' });
  const phone = await signIn(CONSULTANT);
  await openTransfer(phone);

  await tap(phone, '+选择课时卡');
  await expect(phone.getByText('请先选择转出课时卡')).toBeVisible();
  await phone.getByRole('checkbox', { name: '英语同步一对一' }).click();
  await phone.getByLabel('英语同步一对一转课课时').fill('5');
  await tap(phone, '+选择课时卡');
  await phone.getByRole('radio', { name: '英语同步一对一' }).click();
  await tap(phone, '确定');
  await expect(phone.getByText('转入课时卡不能和转出课时卡一致')).toBeVisible();
  const search = phone.getByPlaceholder('请输入课时卡名称');
  await search.fill('口语 ');
  await search.press('Enter');
  await expect(phone.getByRole('radio')).toHaveCount(1);
  await phone.getByRole('radio', { name: '英语口语一对一' }).click();
  await tap(phone, '确定');
  await expect(shown(phone, '转出课时合计：6课时')).toBeVisible();
  await tap(phone, '确认提交');
  await expect(shown(phone, '转出课时:6课时  确定后即刻生效')).toBeVisible();
  await phone.getByText('确定', { exact: true }).last().click();
  await expect(shown(phone, '转课提交成功')).toBeVisible();
  await expect(shown(phone, '转出课时合计：0课时')).toBeVisible();
  await tap(phone, '转课记录');
  await expect(shown(phone, '转出：6课时')).toBeVisible();
  await back(phone);
  await expect(fact(phone, '已转出购买课时:')).toHaveText('已转出购买课时:6课时');
  await expect(fact(phone, '剩余购买课时:')).toHaveText('剩余购买课时:18课时');
  await tap(phone, '返回');
  await back(phone);

  await searchCards(phone, student.name);
  const card = (name: string, hours: number) => button(phone, new RegExp(`^${name} ${student.name}.*库存课时:${hours}课时`));
  await expect(card('英语同步一对一', 18)).toBeVisible();
  await card('英语口语一对一', 6).click();
  await expect(fact(phone, '购买课时总数:')).toHaveText('购买课时总数:6课时');
  await tap(phone, '库存课时情况');
  await tap(phone, /无\(转课\)/);
  await tap(phone, '转课');
  await tap(phone, '转课记录');
  await expect(shown(phone, '转课类型：转入')).toBeVisible();
  await expect(shown(phone, '转入：6课时')).toBeVisible();
});

test('after a lost reply the records are read again, also when the line was down for a while, and the card asks, too', async ({
  signIn,
  sandbox,
}) => {
  const { order, student } = buy(sandbox.world);
  Object.assign(order, { ordersName: '寒假英语' });
  const phone = await signIn(CONSULTANT);
  await openTransfer(phone);
  const fillIn = async () => {
    await phone.getByLabel('英语同步一对一转课课时').fill('6');
    await tap(phone, '+选择课时卡');
    await phone.getByRole('radio', { name: '英语口语一对一' }).click();
    await tap(phone, '确定');
  };
  await phone.getByRole('checkbox', { name: '英语同步一对一' }).click();
  await fillIn();
  const send = async () => {
    await tap(phone, '确认提交');
    await shown(phone, '确定').last().click();
  };
  await phone.route('**/period/transfer/**', (route) => route.abort());
  await loseReply(phone, '/period/transfer');
  await send();
  await expect(shown(phone, '网络错误')).toBeVisible();
  await phone.unroute('**/period/transfer/**');
  await send();
  await shown(phone, '去查看').click();
  await expect(shown(phone, '转出：6课时')).toHaveCount(1);
  await back(phone);
  await shown(phone, '放弃').click();
  await tap(phone, '返回');
  await back(phone);

  await searchCards(phone, student.name);
  await button(phone, new RegExp(`^英语同步一对一 ${student.name}`)).click();
  await tap(phone, '库存课时情况');
  await tap(phone, new RegExp(order.sn));
  await tap(phone, '转课');
  await fillIn();
  await send();
  await expect(seen(phone, /没有收到答复/)).toBeVisible();
});
