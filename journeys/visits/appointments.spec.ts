import { back, button, expect, seen, shown, tap, test } from '../support';
import { openFunction, pick, touch } from './steps';

test('an appointment is changed, another one missed and a third deleted; a filter keeps its choices until it is reset', async ({
  signIn,
}) => {
  const phone = await signIn(11);
  await openFunction(phone, '我的到访');
  const total = seen(phone, /^预约总数:\d+人$/);
  await expect(total).toBeVisible();
  const count = Number((await total.textContent())!.replace(/\D/g, ''));

  await button(phone, '改约').first().click();
  const parent = (await shown(phone, /^1390013\d{4}$/).textContent())!;
  await pick(phone, '随行人员类型', '其他陪伴');
  await back(phone);
  await touch(phone, '继续编辑');
  await tap(phone, '提交');
  const changed = seen(phone, `联系方式:${parent}`).first().locator('../..');
  await expect(changed).toContainText('随行人员类型:其他陪伴');

  await button(phone, '爽约').first().click();
  await touch(phone, '确定');
  await expect(seen(phone, `预约总数:${count - 1}人`)).toBeVisible();
  await button(phone, '删除预约').first().click();
  await expect(seen(phone, '确定删除此预约到访么？')).toBeVisible();
  await touch(phone, '确定');
  await expect(seen(phone, `预约总数:${count - 2}人`)).toBeVisible();
  await tap(phone, '爽约列表');
  await expect(seen(phone, `联系方式:${parent}`).first()).toBeVisible();

  const missed = seen(phone, /^爽约总数:\d+人$/);
  const all = (await missed.textContent())!;
  await tap(phone, '筛选');
  await expect(phone.getByRole('heading', { name: '爽约筛选' })).toBeVisible();
  await tap(phone, '其他陪伴');
  await tap(phone, '确定');
  await expect(missed).not.toHaveText(all);
  await expect(seen(phone, `联系方式:${parent}`).first()).toBeVisible();
  await tap(phone, '筛选');
  await expect(button(phone, '其他陪伴')).toHaveAttribute('aria-selected', 'true');
  await tap(phone, '重置');
  await expect(button(phone, '其他陪伴')).toHaveAttribute('aria-selected', 'false');
  await tap(phone, '确定');
  await expect(missed).toHaveText(all);
});

test('another parent empties the student; a picker that did not load leaves the row as it was', async ({ signIn }) => {
  const phone = await signIn(11);
  await openFunction(phone, '我的到访');
  await tap(phone, '+添加预约到访');
  await touch(phone, '学员');
  await expect(seen(phone, '请先选择家长')).toBeVisible();
  const pickParent = async (place: number) => {
    await touch(phone, '家长');
    await phone.getByRole('radio').filter({ visible: true }).nth(place).click();
    await tap(phone, '确定');
  };
  await pickParent(0);
  await touch(phone, '学员');
  await phone.getByRole('radio').filter({ visible: true }).first().click();
  const student = (await seen(phone, /^已选择:/).textContent())!.slice(4);
  await touch(phone, '确认');
  await expect(shown(phone, student)).toBeVisible();
  await phone.route('**/family/person/list*', (route) => route.abort(), { times: 1 });
  await touch(phone, '家长');
  await expect(seen(phone, '列表没有加载出来')).toBeVisible();
  await tap(phone, '确定');
  await expect(shown(phone, student)).toBeVisible();
  await pickParent(1);
  await expect(shown(phone, student)).toHaveCount(0);
});

test('a consultation plan that did not get through is offered again as it was written', async ({ signIn }) => {
  const phone = await signIn(11);
  await openFunction(phone, '我的到访');
  const add = button(phone, '添加咨询预案');
  await expect(add.first()).toBeVisible();
  const open = await add.count();
  await add.first().click();
  await touch(phone, '咨询学科');
  await touch(phone, '数学');
  await touch(phone, '确定');
  await phone.getByLabel('咨询内容').fill('先补计算');
  await phone.route('**/my-visit/approve', (route) => route.abort(), { times: 1 });
  await tap(phone, '提交');
  await expect(seen(phone, '网络错误')).toBeVisible();
  await add.first().click();
  await expect(phone.getByLabel('咨询内容')).toHaveValue('先补计算');
  await tap(phone, '提交');
  await expect(add).toHaveCount(open - 1);
});
