import { control } from '../../sandbox/control';
import { back, button, expect, seen, shown, tap, test } from '../support';

test('two warehouses stay chosen after a search was cancelled', async ({ signIn }) => {
  const phone = await signIn(14);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '区域库存');
  await tap(phone, '筛选');
  for (const house of ['总仓库', '朝阳校区仓库', '确定']) await tap(phone, house);
  const cards = button(phone, /所属仓库/);
  const inHouse = (name: string) => button(phone, new RegExp(`橡皮.*${name}`));
  const search = phone.getByPlaceholder('请输入物品名称/仓库名称');
  await search.fill('橡皮');
  await search.press('Enter');
  await expect(cards).toHaveCount(2);
  for (const house of ['总仓库', '朝阳校区仓库']) await expect(inHouse(house)).toBeVisible();
  await search.click();
  await tap(phone, '取消');
  await expect(button(phone, /初三数学冲刺讲义/)).toHaveCount(2);
  await tap(phone, '筛选');
  await expect(button(phone, '总仓库')).toHaveAttribute('aria-selected', 'true');
  await expect(button(phone, '海淀校区仓库')).toHaveAttribute('aria-selected', 'false');
  await back(phone);
});

test('what does not load says so and comes at the second try; an empty warehouse is empty', async ({ signIn, sandbox }) => {
  const phone = await signIn(14);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '仓库');
  await tap(phone, '库存详情');
  control(sandbox.world).failures.push({ path: 'stock/detail', times: 1, status: 400, body: { code: 1, message: '服务繁忙' } });
  await tap(phone, /橡皮/);
  await expect(seen(phone, '没有加载出来')).toBeVisible();
  await expect(shown(phone, '暂无')).toHaveCount(0);
  await shown(phone, '重新加载').click();
  await expect(shown(phone, '0.29元')).toBeVisible();

  const other = await signIn(25);
  await other.getByRole('tab', { name: '工作' }).click();
  await tap(other, '仓库');
  await expect(shown(other, '暂无数据').first()).toBeVisible();
  await tap(other, '库存详情');
  await expect(button(other, /钢琴防尘罩.*物品数量：0/)).toBeVisible();
});
