import { choose } from '../pickers';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { call, openParent, play, signSeatIn } from './steps';

const SEAT = { seat: 'u0011' };

test('a call through the seat is heard again, written down, and found by whoever runs the campus', async ({ signIn, sandbox }) => {
  const phone = await signIn(11);
  await signSeatIn(phone);
  await openParent(phone, '朱桂芳');
  await call(phone, '外呼系统加拨0');
  await expect(shown(phone, '正在呼叫...')).toBeVisible();
  await expect.poll(() => sandbox.world.school.phoneCalls.at(-1)).toMatchObject({ phone: '013900139133', familyId: expect.any(String) });
  play(sandbox, 'call-answer', SEAT);
  await phone.getByRole('button', { name: '通话记录', exact: true }).first().click();
  await expect(button(phone, /013900139133.*时长：0/)).toBeVisible();
  await expect(shown(phone, '00:02')).toBeVisible();
  await tap(phone, '挂断');
  await expect(button(phone, '挂断')).toHaveCount(0);
  await button(phone, /013900139133.*时长：\d+秒/).click();
  await tap(phone, '播放录音');
  await expect(seen(phone, /^00:01\/00:0/)).toBeVisible();
  await expect(button(phone, '播放录音')).toBeVisible();
  await tap(phone, '编辑');
  await phone.getByLabel('通话内容').fill('周六来试听数学课');
  await tap(phone, '保存');
  await expect(shown(phone, '周六来试听数学课')).toBeVisible();

  const manager = await signIn(10);
  await manager.getByRole('tab', { name: '工作' }).click();
  await tap(manager, '通话管理');
  await tap(manager, '筛选');
  await tap(manager, '通话时长(s)');
  await manager.getByPlaceholder('请输入开始时长').fill('1');
  await manager.getByPlaceholder('请输入结束时长').fill('35');
  await tap(manager, '确定');
  await expect(shown(manager, '1-35')).toBeVisible();
  await tap(manager, '联系时间');
  await choose(shown(manager, '开始日期'), '00时', '00分');
  await tap(manager, '确定');
  await manager.getByLabel('被叫号码').fill('0139 0013 9133');
  await tap(manager, '确定');
  await expect(shown(manager, '外呼总量(条):1')).toBeVisible();
  await button(manager, /013900139133/).click();
  await expect(shown(manager, '周六来试听数学课')).toBeVisible();
});

test('a seat whose account has changed is signed out when its call rings, and the phone itself still calls', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(11);
  await signSeatIn(phone);
  await openParent(phone, '朱桂芳');
  play(sandbox, 'seat-account', SEAT);
  await call(phone, '外呼系统拨打');
  await expect(phone.getByText('外呼号码改变，请重新签入')).toBeVisible();
  await shown(phone, '确定').click();
  await expect(button(phone, '挂断')).toHaveCount(0);

  await phone.getByRole('button', { name: /^拨打/ }).first().click();
  await expect(button(phone, '外呼系统拨打')).toHaveCount(0);
  await tap(phone, '本地号码拨打');
  await tap(phone, '挂断');
  await expect.poll(() => sandbox.world.school.phoneCalls.at(-1)).toMatchObject({ phone: '13900139133', isLocal: true });
  await back(phone);
  await back(phone);
  await expect(button(phone, '签入')).toBeVisible();
});

test('whoever calls a seat is answered there, and stands among the calls of the parent with that number', async ({ signIn, sandbox }) => {
  const phone = await signIn(11);
  await signSeatIn(phone);
  await openParent(phone, '朱桂芳');
  await phone.getByRole('button', { name: '通话记录', exact: true }).first().click();
  await expect(button(phone, /13900139133/).first()).toBeVisible();
  play(sandbox, 'call-seat', { ...SEAT, phone: '13900139133' });
  await tap(phone, '接听');
  await expect(shown(phone, '00:01')).toBeVisible();
  play(sandbox, 'call-end', SEAT);
  await expect(button(phone, /13900139133.*时长：\d秒/)).toBeVisible();
  await tap(phone, '全部记录');
  await button(phone, /13900139133/)
    .first()
    .click();
  await expect(shown(phone, '呼入')).toBeVisible();
});
