import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { deploymentKeys } from '../app/services/settings';
import { hotUpdates, type Publication } from '../sandbox/hotUpdates';
import { smsCodes } from '../sandbox/smsCodes';
import { nativeVersion } from '../sandbox/updates';
import { call, openParent, signSeatIn } from './calls/steps';
import { back, expect, shown, tap, test } from './support';

const BUILD = join(__dirname, '../dist/web');

/** Exports the build's script again with a mark that tells it apart, without the settings of the build. */
function newScript() {
  const [, path] = /<script src="([^"]+)"/.exec(readFileSync(join(BUILD, 'index.html'), 'utf8'))!;
  const script = readFileSync(join(BUILD, path), 'utf8').replace(/(BUILD_TYPE:\s*)"releasestaging"/, '$1"debug"');
  return `${script}\ndocument.documentElement.id = 'second';`;
}

const publication: Publication = {
  deploymentKey: deploymentKeys.android.releasestaging!,
  metadata: { label: 'v2', description: '考勤更清楚;;修复了已知问题' },
};

/** Switches to another app and back. */
const returnToApp = (phone: Page) =>
  phone.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

const home = (phone: Page) => phone.getByRole('heading', { name: '通讯录' });

test('a newer native version is offered on returning to the app, and its button opens the link', async ({ sandbox, signIn }) => {
  const phone = await signIn(1);
  await expect(home(phone)).toBeVisible();
  await expect(phone.getByText('塔弗罗云最新版下载')).toBeHidden();

  nativeVersion(sandbox.world).record = {
    versionName: '1.1.0',
    releaseInfo: '消息列表更快了#修复了已知问题',
    link: `${sandbox.url}/sandbox`,
  };
  await returnToApp(phone);
  await expect(phone.getByText('塔弗罗云最新版下载')).toBeVisible();
  for (const line of ['当前版本号: 1.0.0', '最新版本号: 1.1.0', '消息列表更快了', '修复了已知问题'])
    await expect(phone.getByText(line, { exact: true })).toBeVisible();
  const opened = phone.context().waitForEvent('page');
  await phone.getByText('立即体验').click();
  expect((await opened).url()).toBe(`${sandbox.url}/sandbox`);
});

test('a package that cannot replace the installed one asks first', async ({ sandbox, signIn }) => {
  nativeVersion(sandbox.world).record = { versionName: '2.0.0', link: sandbox.url, deleteApp: '2' as never };
  const phone = await signIn(1);
  await phone.getByText('立即体验').click();
  await expect(phone.getByText('因版本冲突，需要您先卸载app，重新下载塔弗罗云app')).toBeVisible();
  await phone.getByText('取消').click();
  await expect(phone.getByText('立即体验')).toBeVisible();
});

test('a hot update takes over when it is accepted, and stays', async ({ sandbox, signIn }) => {
  const phone = await signIn(1);
  await expect(home(phone)).toBeVisible();
  hotUpdates(sandbox.world).publish(publication, newScript());
  await returnToApp(phone);
  await expect(phone.getByText('最新版本号: v2')).toBeVisible();
  await expect(phone.getByText('考勤更清楚')).toBeVisible();
  await expect(phone.locator('html#second')).toHaveCount(0);

  await phone.getByText('立即更新').click();
  for (const _start of ['the restart', 'a later start']) {
    await expect(phone.locator('html#second')).toBeVisible();
    await expect(home(phone)).toBeVisible();
    await expect(phone.getByText('立即更新')).toBeHidden();
    await phone.reload();
  }
});

test('updates wait until a half-filled form is left', async ({ sandbox, signIn }) => {
  const phone = await signIn(5);
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name: '采购申请' }).click();
  await phone.getByLabel('采购物品').fill('投影仪');
  hotUpdates(sandbox.world).publish(publication, newScript());
  const installed = phone.waitForEvent('console', (line) => line.text().includes('[CodePush] 应用更新'));
  await returnToApp(phone);
  await installed;
  nativeVersion(sandbox.world).record = { versionName: '1.1.0', link: sandbox.url };
  const checked = phone.waitForResponse(/\/velku\//);
  await returnToApp(phone);
  await checked;
  await back(phone);
  await phone.getByText('继续编辑').click();
  await expect(phone.getByLabel('采购物品')).toHaveValue('投影仪');
  for (const action of ['立即更新', '立即体验']) await expect(phone.getByText(action)).toBeHidden();
  await back(phone);
  await phone.getByText('放弃', { exact: true }).click();
  for (const action of ['立即更新', '立即体验']) await expect(phone.getByText(action)).toBeVisible();
});

test('updates wait until a code was used, a line is sent and a call has ended', async ({ sandbox, openPhone, signIn }) => {
  const [newcomer, writer, caller] = [await openPhone(), await signIn(1), await signIn(11)];
  await newcomer.getByPlaceholder('请输入手机号码').fill('13800138001');
  await tap(newcomer, '获取验证码');
  await expect(newcomer.getByText(/^\d+s后重新获取$/)).toBeVisible();
  await writer.getByRole('tab', { name: '消息' }).click();
  await writer.getByRole('button', { name: /^李明/ }).click();
  await writer.getByLabel('消息', { exact: true }).fill('我晚点到');
  await signSeatIn(caller);
  await openParent(caller, '朱桂芳');
  await call(caller, '外呼系统加拨0');
  await expect(shown(caller, '正在呼叫...')).toBeVisible();

  nativeVersion(sandbox.world).record = { versionName: '1.1.0', link: sandbox.url };
  const phones = [newcomer, writer, caller];
  const checked = phones.map((phone) => phone.waitForResponse(/\/velku\//));
  for (const phone of phones) await returnToApp(phone);
  await Promise.all(checked);
  // The dialogs look every half second whether they may come.
  await caller.waitForTimeout(1000);
  for (const phone of phones) await expect(phone.getByText('立即体验')).toBeHidden();

  await newcomer.getByPlaceholder('请输入验证码').fill(smsCodes(sandbox.world).sent[0].code);
  await tap(newcomer, '登录');
  await tap(writer, '发送');
  await tap(caller, '挂断');
  for (const phone of phones) await expect(phone.getByText('立即体验')).toBeVisible();
});

test.describe('an update that is not ours never runs', () => {
  const refusals: [string, (updates: ReturnType<typeof hotUpdates>) => void][] = [
    ['a signature of somebody else', (updates) => updates.publish({ ...publication, forged: true }, newScript())],
    [
      'a script that was changed after it was signed',
      (updates) => {
        updates.publish(publication, newScript());
        updates.files.set(updates.published[0].launchAsset.hash, Buffer.from("document.documentElement.id = 'second'"));
      },
    ],
  ];
  for (const [title, publish] of refusals)
    test(title, async ({ sandbox, signIn }) => {
      const phone = await signIn(1);
      await expect(home(phone)).toBeVisible();
      publish(hotUpdates(sandbox.world));
      const refused = phone.waitForEvent('console', (line) => line.text().includes('[CodePush] 未知错误'));
      await returnToApp(phone);
      await refused;
      await phone.reload();
      await expect(home(phone)).toBeVisible();
      await expect(phone.getByText('立即更新')).toBeHidden();
      await expect(phone.locator('html#second')).toHaveCount(0);
    });
});
