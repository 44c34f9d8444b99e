import type { Page } from '@playwright/test';
import { ResponseErrorCode } from '../app/services/http/refusal';
import { control, type Failure } from '../sandbox/control';
import { receivedReports } from '../sandbox/errorReports';
import { sessions } from '../sandbox/sessions';
import { expect, seen, shown, test } from './support';

const PATH = 'address-book/tenants';

/** Turns to another tab and back, because the address book then loads the institutions again. */
async function askAgain(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).tap();
  await phone.getByRole('tab', { name: '通讯录' }).tap();
}

const refusal = (code: ResponseErrorCode, message: string) => ({ status: 400, body: { code, message } });

test.describe('what a failed call shows', () => {
  const cases: [text: string, failure: Partial<Failure>, reports: number][] = [
    ['暂无权限', refusal(ResponseErrorCode.SUB_ADMIN_AUTH, ''), 0],
    ['该机构已停用', refusal(ResponseErrorCode.USER_ALERT, '该机构已停用'), 0],
    // Browsers repeat a request whose connection was cut, so it has to fail several times.
    ['网络错误', { drop: true, times: 9 }, 0],
    ['系统异常', { status: 500, body: { trace: 'x' } }, 1],
  ];
  for (const [text, failure, reports] of cases)
    test(text, async ({ signIn, sandbox }) => {
      const phone = await signIn(1);
      await expect(phone.getByText('组织架构')).toBeVisible();
      control(sandbox.world).failures.push({ path: PATH, status: 0, body: null, times: 1, ...failure });
      await askAgain(phone);
      await expect(phone.getByText(text)).toBeVisible();
      await expect.poll(() => receivedReports(sandbox.world).length).toBe(reports);
    });
});

test('a server that does not answer', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await expect(phone.getByText('组织架构')).toBeVisible();
  control(sandbox.world).delay = 11_000;
  await askAgain(phone);
  await expect(phone.getByText('请求超时').first()).toBeVisible({ timeout: 15_000 });
});

test('an expired login leads to the login screen once its message was read', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await expect(phone.getByText('组织架构')).toBeVisible();
  sessions(sandbox.world).endAllOf(sandbox.world.school.people[0].userId);
  await askAgain(phone);
  await expect(phone.getByText('登录已过期，请重新登录')).toBeVisible();
  await expect(phone.getByPlaceholder('请输入手机号')).toBeVisible();
});

test('what only adds something to a page closes none, and an outage opens one dialog', async ({ signIn, sandbox }) => {
  const extras = ['remark', 'contacts/count', 'Vague/count', 'personnelAgency/count', 'form/self', 'role/level/me', 'auth/route'];
  for (const path of extras) control(sandbox.world).failures.push({ path, status: 500, body: null, times: Infinity });
  const phone = await signIn(11);
  const read = async () => {
    await expect(phone.getByText('系统异常')).toHaveCount(1);
    await shown(phone, '确定').click();
    await expect(phone.getByText('系统异常')).toHaveCount(0);
  };
  await expect(phone.getByText('组织架构')).toBeVisible();
  await read();
  await phone.getByRole('tab', { name: '工作' }).tap();
  await expect(shown(phone, '我的学员')).toBeVisible();
  await read();
  await shown(phone, '我的学员').click();
  await expect(seen(phone, '学员编号').first()).toBeVisible();
  await read();
});
