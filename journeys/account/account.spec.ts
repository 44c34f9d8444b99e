import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox';
import { control } from '../../sandbox/control';
import { service } from '../../sandbox/messaging/service';
import { smsCodes } from '../../sandbox/smsCodes';
import { webLogins } from '../../sandbox/webLogin';
import { expect, test } from '../support';
import { scan } from './scan';

const newestCode = (sandbox: Sandbox) => smsCodes(sandbox.world).sent[0].code;

const button = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

const field = (phone: Page, placeholder: string) => phone.getByPlaceholder(placeholder, { exact: true }).filter({ visible: true }).last();

async function requestCode(phone: Page, sandbox: Sandbox) {
  const before = smsCodes(sandbox.world).sent.length;
  await button(phone, '获取验证码').click();
  await expect.poll(() => smsCodes(sandbox.world).sent.length).toBe(before + 1);
  await field(phone, '请输入验证码').fill(newestCode(sandbox));
}

async function logInWithPassword(phone: Page, number: string, password: string) {
  await field(phone, '请输入手机号码').fill(number);
  await field(phone, '请输入密码').fill(password);
  await button(phone, '登录').click();
}

/** Many new ones, so that they differ from what the phone has stored already. */
const NEWS = 50;

async function hearsFromOthers(phone: Page, { world }: Sandbox, person: number) {
  const { userId } = world.school.people[person - 1];
  const conversation = service(world).create({ creator: 'u0001', members: ['u0001', userId], attributes: { isActive: true } });
  for (let count = 0; count < NEWS; count++)
    service(world).post(conversation, { from: 'u0001', data: JSON.stringify({ _lctype: -1, _lctext: '在吗？' }) });
  const unread = async () => Number((await phone.getByRole('tab', { name: '消息' }).textContent())!.replace(/\D/g, ''));
  await expect.poll(unread).toBeGreaterThanOrEqual(NEWS);
}

const isIn = (phone: Page) => expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();

test('an SMS login stays in after a reload; a wrong code does not get in', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await field(phone, '请输入手机号码').fill('138');
  await button(phone, '获取验证码').click();
  await expect(phone.getByText('请输入正确的手机号')).toBeVisible();
  await field(phone, '请输入手机号码').fill('13800138001');
  await requestCode(phone, sandbox);
  await expect(phone.getByText(/^\d+s后重新获取$/)).toBeVisible();

  await field(phone, '请输入验证码').fill('000000');
  await button(phone, '登录').click();
  await expect(phone.getByText('验证码错误或已失效')).toBeVisible();

  await field(phone, '请输入验证码').fill(`您的验证码是 ${newestCode(sandbox)}，5分钟内有效`);
  await expect(field(phone, '请输入验证码')).toHaveValue(newestCode(sandbox));
  await button(phone, '登录').click();
  await isIn(phone);
  await phone.reload();
  await isIn(phone);
});

test('a login that breaks off goes on with the same code', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await field(phone, '请输入手机号码').fill('13800138001');
  await requestCode(phone, sandbox);
  control(sandbox.world).failures.push({ path: 'user/env', status: 400, body: { code: 4, message: '' }, times: 1 });
  await button(phone, '登录').click();
  await expect(phone.getByText('登录失败，请重试！')).toBeVisible();
  await expect.poll(() => phone.evaluate(() => localStorage.getItem('loginInfo'))).toBeNull();
  await phone.getByText('重试', { exact: true }).click();
  await isIn(phone);
});

test('a password login: refused, then right', async ({ openPhone }) => {
  const phone = await openPhone();
  await field(phone, '请输入手机号码').fill('13800138002');
  await button(phone, '密码登录').click();
  await expect(field(phone, '请输入手机号码')).toHaveValue('13800138002');
  await logInWithPassword(phone, '13800138002', 'Wrong1234');
  await expect(phone.getByText('手机号或密码错误')).toBeVisible();
  await logInWithPassword(phone, '13800138002', 'Teacher123');
  await isIn(phone);
});

test('a new user reads and accepts the agreements, registers and is in', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await field(phone, '请输入手机号码').fill('13900139000');
  await button(phone, '注册').click();
  await expect(phone.getByText('+86')).toBeVisible();
  await requestCode(phone, sandbox);
  await button(phone, '下一步').click();
  await expect(phone.getByText('未勾选服务协议和隐私政策')).toBeVisible();

  await phone.getByRole('link', { name: '服务协议' }).click();
  await expect(phone.getByText('塔弗罗·云服务协议')).toBeVisible();
  await button(phone, '我已经知晓并同意').click();
  await expect(phone.getByRole('checkbox')).toBeChecked();
  await button(phone, '下一步').click();

  await field(phone, '请填写真实姓名').fill('江小白');
  await field(phone, '请输入密码').fill('abcdefgh');
  await field(phone, '确认密码').fill('abcdefgH1');
  await button(phone, '注册并登录').click();
  await expect(phone.getByText('该密码不符合格式要求')).toBeVisible();
  await expect(phone.getByText('两次输入的密码不一致')).toBeVisible();
  await field(phone, '请输入密码').fill('abcdefgH1');
  await button(phone, '注册并登录').click();
  await isIn(phone);
});

test('after a forgotten password only the new one works', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await button(phone, '密码登录').click();
  await field(phone, '请输入手机号码').fill('13800138003');
  await button(phone, '忘记密码').click();
  await expect(field(phone, '请输入手机号码')).toHaveValue('13800138003');
  await requestCode(phone, sandbox);
  await button(phone, '下一步').click();
  await field(phone, '设置新密码').fill('Brandnew1');
  await field(phone, '确认密码').fill('Brandnew1');
  await button(phone, '完成').click();

  await logInWithPassword(phone, '13800138003', 'Teacher123');
  await expect(phone.getByText('手机号或密码错误')).toBeVisible();
  await logInWithPassword(phone, '13800138003', 'Brandnew1');
  await isIn(phone);
});

test('whoever logs in next meets nothing of the user before', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '我的' }).click();
  await expect(phone.getByText('13800138001')).toBeVisible();
  await phone.getByText('退出登录').click();
  await phone.getByText('确定', { exact: true }).click();

  await button(phone, '密码登录').click();
  await logInWithPassword(phone, '13800138002', 'Teacher123');
  await isIn(phone);
  await phone.route('**/user/info', () => {});
  await phone.getByRole('tab', { name: '我的' }).click();
  await expect(phone.getByText('我的收益')).toBeVisible();
  await expect(phone.getByText('13800138001')).toHaveCount(0);
  await phone.unroute('**/user/info');
});

test('a new phone number: the old login ends, the new number gets in', async ({ signIn, sandbox }) => {
  const phone = await signIn(4);
  await phone.getByRole('tab', { name: '我的' }).click();
  await phone.getByText('设置', { exact: true }).click();
  await phone.getByText('修改手机号').click();
  await expect(phone.getByText('13800138004').last()).toBeVisible();
  await button(phone, '更换手机号').click();
  await field(phone, '请输入登录密码').fill('wrong');
  await phone.getByText('验证', { exact: true }).click();
  await expect(phone.getByText('密码错误')).toBeVisible();
  await button(phone, '更换手机号').click();
  await field(phone, '请输入登录密码').fill('Teacher123');
  await phone.getByText('验证', { exact: true }).click();

  await field(phone, '请输入手机号码').fill('13900139004');
  await requestCode(phone, sandbox);
  await button(phone, '完成').click();
  await expect(phone.getByText('更换手机号码成功')).toBeVisible();
  await expect(phone.getByText('欢迎来到塔弗罗云~')).toBeVisible();
  await field(phone, '请输入手机号码').fill('13900139004');
  await requestCode(phone, sandbox);
  await button(phone, '登录').click();
  await isIn(phone);
  await hearsFromOthers(phone, sandbox, 4);
});

test('a new password, with the old one or with a code, asks for a new login', async ({ signIn, sandbox }) => {
  const phone = await signIn(5);
  const openPassword = async () => {
    await phone.getByRole('tab', { name: '我的' }).click();
    await phone.getByText('设置', { exact: true }).click();
    await phone.getByText('修改密码').click();
  };
  await openPassword();
  await field(phone, '请输入新密码').fill('Second123');
  await field(phone, '请确认新密码').fill('Second123');
  await button(phone, '完成').click();
  await expect(phone.getByText('请输入原密码', { exact: true })).toBeVisible();
  await field(phone, '请输入原密码').fill('Teacher123');
  await button(phone, '完成').click();
  await logInWithPassword(phone, '13800138005', 'Second123');
  await isIn(phone);

  await openPassword();
  await button(phone, '忘记密码').click();
  await expect(field(phone, '请输入手机号码')).toHaveValue('13800138005');
  await requestCode(phone, sandbox);
  await button(phone, '下一步').click();
  await field(phone, '请输入新密码').fill('Third1234');
  await field(phone, '请确认新密码').fill('Third1234');
  await button(phone, '提交').click();
  await logInWithPassword(phone, '13800138005', 'Third1234');
  await isIn(phone);
  await hearsFromOthers(phone, sandbox, 5);
});

test('a web page is logged in by the phone, refused by it, and told when its code is too old', async ({ signIn, browser, sandbox }) => {
  const web = await browser.newPage();
  await web.goto(`${sandbox.url}/web-login`);

  const confirming = await signIn(6);
  await scan(confirming, web);
  await button(confirming, '确认登录').click();
  await expect(web.getByText('登录成功，欢迎你，杨帆')).toBeVisible();
  await expect(confirming.getByRole('heading', { name: '消息' })).toBeVisible();

  await web.reload();
  const refusing = await signIn(7);
  await scan(refusing, web);
  await button(refusing, '取消登录').click();
  await expect(web.getByText('你已在手机上取消登录')).toBeVisible();

  await web.reload();
  const late = await signIn(8);
  await scan(late, web);
  for (const login of webLogins(sandbox.world).all()) login.createdAt = 0;
  await button(late, '确认登录').click();
  await expect(late.getByText('二维码已失效，请重新扫码登录')).toBeVisible();
  await expect(web.getByText('二维码已失效')).toBeVisible();
});
