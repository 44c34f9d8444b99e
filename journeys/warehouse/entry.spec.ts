import type { Page } from '@playwright/test';
import { choose as turnWheels } from '../pickers';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';

const LABELS = '标签打印纸';

const choose = (phone: Page, text: string) => shown(phone, text).last().click();
const field = (phone: Page, label: string) => phone.getByLabel(label, { exact: true }).filter({ visible: true });
const row = (phone: Page, label: string) => phone.getByText(label, { exact: true }).filter({ visible: true });

async function openWarehouse(phone: Page, tab: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '仓库');
  await tap(phone, tab);
}

/** From a form's row to an item and back. */
async function pickGoods(phone: Page, label: string, sort: string, name: string) {
  await tap(phone, label);
  await tap(phone, sort);
  await phone.getByRole('radio', { name }).click();
  await tap(phone, '确认(1/1)');
  await choose(phone, '确定');
  await expect(button(phone, label)).toContainText(name);
  await expect(phone.getByText('是否确认选择')).toHaveCount(0);
}

test('something new is received, handed out and counted, and every screen tells the same stock', async ({ signIn }) => {
  const phone = await signIn(14);
  await openWarehouse(phone, '入库');
  await tap(phone, '+新增入库');
  await pickGoods(phone, '入库物品名称', '办公耗材', LABELS);
  await field(phone, '入库物品单价').fill('12.5');
  await choose(phone, '提交');
  await expect(seen(phone, '入库数量不能为0')).toBeVisible();
  await field(phone, '入库物品数量').fill('20');
  await expect(field(phone, '入库物品总价')).toHaveValue('250');
  const album = phone.waitForEvent('filechooser');
  await phone.getByLabel('添加图片').click();
  await choose(phone, '相册');
  await (await album).setFiles({ name: '1.png', mimeType: 'image/png', buffer: await phone.screenshot() });
  await expect(field(phone, '图片1')).toBeVisible();
  await field(phone, '备注').fill('放在前台柜子里');
  // The slip is booked, but its reply is lost.
  await loseReply(phone, '/management/stock/add');
  await choose(phone, '提交');
  await expect(seen(phone, '网络错误')).toBeVisible();
  await choose(phone, '提交');
  await choose(phone, '去查看');
  await expect(seen(phone, '入库单号')).toHaveCount(1);
  await back(phone);
  await expect(field(phone, '备注')).toHaveValue('放在前台柜子里');
  await back(phone);
  await choose(phone, '放弃');

  await tap(phone, new RegExp(`^入库日期.*${LABELS}.*20卷.*250.00元`));
  for (const text of ['12.50元', '250.00元', '放在前台柜子里']) await expect(shown(phone, text)).toBeVisible();
  await expect(field(phone, '图片1')).toBeVisible();
  await back(phone);

  await tap(phone, '出库');
  await tap(phone, '+新增出库');
  await pickGoods(phone, '出库物品名称', '办公耗材', LABELS);
  await turnWheels(row(phone, '出库物品单价'), '12.5');
  await field(phone, '出库物品数量').fill('3');
  await expect(field(phone, '出库物品总价')).toHaveValue('37.5');
  await tap(phone, '领用人员');
  await tap(phone, '英语组');
  await choose(phone, '赵欣怡');
  await tap(phone, '确认(1/1)');
  await choose(phone, '确定');
  await choose(phone, '提交');
  await tap(phone, new RegExp(`^出库日期.*${LABELS}`));
  await expect(seen(phone, '领用人员').locator('..')).toContainText('赵欣怡');
  await expect(seen(phone, '出库员').locator('..')).toContainText('朱建国');
  await back(phone);

  await tap(phone, '库存盘点');
  await tap(phone, '+新增盘点');
  await pickGoods(phone, '物品名称', '办公耗材', LABELS);
  await field(phone, '实有数量').fill('15');
  await turnWheels(row(phone, '盘点物品单价'), '12.5');
  await expect(field(phone, '账面数量')).toHaveValue('17');
  await expect(field(phone, '盈亏数量')).toHaveValue('-2');
  await expect(field(phone, '盈亏金额')).toHaveValue('-25.00');
  await choose(phone, '提交');
  await expect(button(phone, new RegExp(`^最后操作时间.*${LABELS}.*实有数量：15`))).toBeVisible();

  await tap(phone, '库存详情');
  // Each of the four tabs has its own search.
  await phone.getByPlaceholder('请输入物品名称').nth(2).fill(LABELS);
  await phone.keyboard.press('Enter');
  await tap(phone, new RegExp(`${LABELS}.*物品数量：15.*187.50元`));
  await expect(shown(phone, '12.50元')).toBeVisible();
  await tap(phone, '变动记录');
  for (const text of ['入库单号', '出库单号', '盘点单号']) await expect(seen(phone, text)).toBeVisible();
  await back(phone);
  await back(phone);
  await back(phone);
  await tap(phone, '区域库存');
  await phone.getByPlaceholder('请输入物品名称/仓库名称').fill(LABELS);
  await phone.keyboard.press('Enter');
  await expect(button(phone, new RegExp(`${LABELS}.*库存数量：15.*朝阳校区仓库`))).toBeVisible();
});

test('another item leaves nothing of the first one in a half-filled form, which asks before it is left', async ({ signIn }) => {
  const phone = await signIn(14);
  await openWarehouse(phone, '出库');
  await tap(phone, '+新增出库');
  await pickGoods(phone, '出库物品名称', '文具用品', '橡皮');
  await turnWheels(row(phone, '出库物品单价'), '0.29');
  await field(phone, '出库物品数量').fill('3');
  await expect(field(phone, '出库物品总价')).toHaveValue('0.87');
  await pickGoods(phone, '出库物品名称', '办公耗材', LABELS);
  for (const label of ['物品库存数量', '出库物品总价']) await expect(field(phone, label)).toHaveValue('');
  await expect(field(phone, '出库物品数量')).toHaveValue('1');
  // On a small phone the button is far below the row that is wrong.
  await phone.setViewportSize({ width: 360, height: 480 });
  await choose(phone, '提交');
  await expect(seen(phone, '请选择物品单价')).toBeInViewport();
  await back(phone);
  await choose(phone, '继续编辑');
  await back(phone);
  await choose(phone, '放弃');
  await expect(phone.getByRole('heading', { name: '仓库' })).toBeVisible();
});

test('two colleagues hand out the last pieces, and count while others take some: the second one sees what is left', async ({ signIn }) => {
  const [phone, colleague] = await Promise.all([signIn(14), signIn(15)]);
  const fillOut = async (page: Page, count: string) => {
    await tap(page, '+新增出库');
    await pickGoods(page, '出库物品名称', '文具用品', '橡皮');
    await turnWheels(row(page, '出库物品单价'), '0.32');
    await field(page, '出库物品数量').fill(count);
  };
  const fillOutFirst = async (page: Page) => {
    await openWarehouse(page, '出库');
    await fillOut(page, '8');
  };
  await Promise.all([phone, colleague].map(fillOutFirst));
  const stock = Number(await field(phone, '物品库存数量').inputValue());
  await field(colleague, '出库物品数量').fill(String(stock - 5));
  await choose(phone, '提交');
  await expect(phone.getByRole('heading', { name: '仓库' })).toBeVisible();
  await choose(colleague, '提交');
  await expect(seen(colleague, '库存不足')).toBeVisible();
  const left = stock - 8;
  await expect(field(colleague, '物品库存数量')).toHaveValue(String(left));
  await expect(field(colleague, '出库物品数量')).toHaveValue(String(left));
  await field(colleague, '出库物品数量').fill('5');
  await choose(colleague, '提交');
  await expect(button(colleague, /^出库日期.*橡皮.*5块/)).toBeVisible();

  const count = async () => {
    await tap(phone, '库存盘点');
    await tap(phone, '+新增盘点');
    await pickGoods(phone, '物品名称', '文具用品', '橡皮');
    await turnWheels(row(phone, '盘点物品单价'), '0.32');
    await field(phone, '实有数量').fill('6');
  };
  await Promise.all([count(), fillOut(colleague, '2')]);
  await choose(colleague, '提交');
  await expect(button(colleague, /^出库日期.*橡皮.*2块/)).toBeVisible();
  await choose(phone, '提交');
  await expect(seen(phone, '账面数量已变为')).toBeVisible();
  await expect(field(phone, '账面数量')).toHaveValue(String(left - 7));
  await expect(field(phone, '盈亏数量')).toHaveValue(String(6 - (left - 7)));
  await choose(phone, '提交');
  await expect(button(phone, /^最后操作时间.*橡皮.*实有数量：6/)).toBeVisible();
});
