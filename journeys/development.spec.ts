import { spawn } from 'node:child_process';
import { utimesSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { button, expect, tap, test } from './support';
import { pressAsPeopleDo, swipe } from './touch';

const ROOT = join(__dirname, '..');
/** It takes three ports. These are seldom in use, and differ for each worker. */
const PORT = 10_000 + 3 * (process.pid % 7000);

/** A script of the bundler names the modules that it leaves out, and where each can be had later. */
async function missingModules(address: string, asked: Set<string>): Promise<string[]> {
  const script = await (await fetch(address)).text();
  const missing = [];
  for (const [, id, path] of script.matchAll(/"(\d+)":"(\/[^"?]+\.bundle\?[^"]*)"/g)) {
    const later = new URL(path, address).href;
    if (asked.has(later)) continue;
    asked.add(later);
    if (!(await (await fetch(later)).text()).includes(`},${id},`)) missing.push(path);
    missing.push(...(await missingModules(later, asked)));
  }
  return missing;
}

test('`npm start` serves the app as the build has it', async ({ page: phone }) => {
  // Beside the other journeys the bundler needs minutes.
  test.setTimeout(400_000);
  const start = spawn('node', ['scripts/start.mjs'], { cwd: ROOT, env: { ...process.env, PORT: String(PORT) } });
  setPriority(start.pid!, constants.priority.PRIORITY_BELOW_NORMAL);
  let told = '';
  for (const stream of [start.stdout, start.stderr]) stream.on('data', (text) => (told += text));
  try {
    await expect.poll(() => told, { timeout: 300_000 }).toContain('password');
    const [, address, password] = /(http:\S+)[^]*password: (\S+)/.exec(told)!;

    const errors: string[] = [];
    phone.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    phone.on('pageerror', (error) => errors.push(error.message));
    pressAsPeopleDo(phone);
    await phone.goto(address);
    await tap(phone, '密码登录');
    await phone.getByPlaceholder('请输入手机号码').visible().fill('13800138001');
    await phone.getByPlaceholder('请输入密码').visible().fill(password);
    await tap(phone, '登录');
    await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();

    await phone.getByRole('tab', { name: '消息' }).click();
    const row = button(phone, /^李明/);
    await row.click();
    await expect(phone.getByLabel('消息', { exact: true })).toBeVisible();
    await tap(phone, '更多');
    const chooser = phone.waitForEvent('filechooser');
    await tap(phone, '照片');
    await (await chooser).setFiles(join(ROOT, 'sandbox/school/paper.jpg'));
    await phone.getByLabel('图片', { exact: true }).click();
    await phone.getByLabel('图片1/1').click();
    await phone.getByRole('link', { name: '返回' }).click();
    await expect(phone.getByLabel('消息', { exact: true })).toBeHidden();
    const { y, height } = (await row.boundingBox())!;
    await swipe(phone, [350, y + height / 2], [200, y + height / 2]);
    await tap(phone, '置顶');

    for (const [tab, name] of Object.entries({ 云盘: '我的空间', 我的: '我的信息', 工作: '机构报表' })) {
      await phone.getByRole('tab', { name: tab }).click();
      await expect(button(phone, name)).toBeVisible();
    }
    await tap(phone, '机构报表');
    await expect(phone.frameLocator('iframe').locator('canvas').first()).toBeVisible();
    expect(errors).toEqual([]);

    const script = await phone.locator('script[src*=".bundle"]').getAttribute('src');
    const asked = new Set<string>();
    expect(await missingModules(new URL(script!, address).href, asked)).toEqual([]);
    expect(asked.size).toBeGreaterThan(0);

    // A change of the sandbox starts it anew, and nobody is logged out.
    const now = new Date();
    utimesSync(join(ROOT, 'sandbox/main.ts'), now, now);
    await expect.poll(() => told.match(/password/g)!.length, { timeout: 60_000 }).toBe(2);
    await tap(phone, '教学看板');
    await expect(phone.frameLocator('iframe').nth(1).locator('canvas').first()).toBeVisible();
  } finally {
    start.kill();
  }
});
