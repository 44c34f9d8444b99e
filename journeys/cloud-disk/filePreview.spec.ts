import type { Page } from '@playwright/test';
import { control } from '../../sandbox/control';
import { storage } from '../../sandbox/objectStorage';
import { expect, test } from '../support';

const row = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true }).last();

async function openFolder(phone: Page, ...names: string[]) {
  await phone.getByRole('tab', { name: '云盘' }).click();
  for (const name of ['我的空间', ...names]) await row(phone, name).click();
}

async function preview(phone: Page, name: string) {
  await row(phone, name).click();
  await phone.getByText('预览', { exact: true }).click();
}

const back = (phone: Page) => phone.getByLabel('返回').last().click();

const backTo = (phone: Page, folder: string) => phone.getByRole('link', { name: `${folder} >` }).click();

/** How much of a canvas has been drawn on: the share of pixels that are neither white nor empty. */
const isDrawn = (phone: Page, label: string) =>
  phone.getByLabel(label, { exact: true }).evaluate((canvas: HTMLCanvasElement) => {
    if (!canvas.width) return false;
    const { data } = canvas.getContext('2d')!.getImageData(0, canvas.height / 8, canvas.width, canvas.height / 8);
    return data.some((value) => value < 100);
  });

test('each kind of file opens in its viewer, if need be at the second try', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openFolder(phone);
  await preview(phone, '云盘使用说明.md');
  await expect(phone.getByText('常用操作')).toBeVisible();
  await back(phone);

  control(sandbox.world).failures.push({ path: 'download/url', times: 1, status: 400, body: { code: 1, message: '稍后再试' } });
  await preview(phone, '周例会纪要.txt');
  await phone.getByRole('button', { name: '重新加载' }).click();
  await expect(phone.frameLocator('iframe').getByText('二、公开课时间')).toBeVisible();
  await back(phone);

  await preview(phone, '全校教师培训课件.pptx');
  await expect(phone.getByText('目前只支持5M以内的office文件预览')).toBeVisible();
  await back(phone);

  for (const name of ['空白记录.txt', '课件素材包.zip']) {
    await preview(phone, name);
    await expect(phone.getByText('此文件无法预览')).toBeVisible();
    await phone.getByText('确定', { exact: true }).click();
  }

  await row(phone, '校园照片').click();
  await preview(phone, '教学楼大厅.jpg');
  const picture = phone.getByLabel('图片1/1').locator('img').first();
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
  await back(phone);
  await backTo(phone, '我的空间');

  await row(phone, '教学资料').click();
  await row(phone, '初中数学').click();
  await preview(phone, '九年级期中考试卷.docx');
  await expect(phone.frameLocator('iframe').getByText('九年级期中考试卷.docx')).toBeVisible();
  await back(phone);
  await preview(phone, '二次函数复习讲义.pdf');
  await expect.poll(() => isDrawn(phone, '第1页')).toBe(true);
  await phone.getByLabel('第4页').scrollIntoViewIfNeeded();
  await expect.poll(() => isDrawn(phone, '第4页')).toBe(true);
  await back(phone);
  await backTo(phone, '教学资料');

  await row(phone, '公开课').click();
  await preview(phone, '公开课录像.mp4');
  const film = phone.locator('video');
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  await film.evaluate((video: HTMLVideoElement) => void (video.currentTime = 6));
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(5.9);
  await back(phone);
  await expect(row(phone, '公开课课件.pptx')).toBeVisible();
});

test('a download that loses the link or brings something else is told, and the next one is whole', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openFolder(phone, '教学资料', '初中数学');
  const network = await phone.context().newCDPSession(phone);
  const setLink = (offline: boolean, downloadThroughput: number) =>
    network.send('Network.emulateNetworkConditions', { offline, latency: 0, downloadThroughput, uploadThroughput: -1 });

  await setLink(false, 600);
  await preview(phone, '二次函数复习讲义.pdf');
  await expect(phone.getByRole('progressbar')).toBeAttached();
  await setLink(true, -1);
  await expect(phone.getByText('出错了')).toBeVisible();
  await expect(phone.getByRole('progressbar')).toHaveCount(0);
  await back(phone);

  await setLink(false, -1);
  await expect(phone.getByText('出错了')).toBeHidden();
  const handouts = [...storage(sandbox.world).files.values()].filter(({ type }) => type === 'application/pdf');
  const contents = handouts.map(({ content }) => content);
  for (const file of handouts) file.content = Buffer.from('<p>请先登录无线网络</p>');
  await preview(phone, '二次函数复习讲义.pdf');
  await expect(phone.getByText('出错了')).toBeVisible();
  await back(phone);

  handouts.forEach((file, index) => (file.content = contents[index]));
  await preview(phone, '二次函数复习讲义.pdf');
  await expect.poll(() => isDrawn(phone, '第1页')).toBe(true);
});

test('a page among the stored files runs nothing', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openFolder(phone);
  const minutes = [...storage(sandbox.world).files.values()].filter(({ type }) => type.startsWith('text/plain'));
  const content = Buffer.from('<p>纪要</p><script>parent.document.title = document.body.textContent = "运行了"</script>');
  for (const file of minutes) Object.assign(file, { content, type: 'text/html; charset=utf-8' });
  control(sandbox.world).failures.push({ path: 'download/url', times: 1, status: 400, body: { code: 1, message: '稍后再试' } });
  await preview(phone, '周例会纪要.txt');
  await phone.getByRole('button', { name: '重新加载' }).click();
  await expect(phone.frameLocator('iframe').getByText('纪要')).toBeVisible();
  await expect(phone).not.toHaveTitle('运行了');
});

test('an opened file gets a star in the preview, stands first among the recent ones and among the favourites', async ({ signIn }) => {
  const phone = await signIn(1);
  await openFolder(phone);
  await preview(phone, '云盘使用说明.md');
  await phone.getByLabel('更多').last().click();
  await phone.getByRole('menuitem', { name: '添加收藏' }).click();
  await phone.getByLabel('更多').last().click();
  await expect(phone.getByRole('menuitem', { name: '取消收藏' })).toBeVisible();
  await phone.keyboard.press('Escape');
  await back(phone);
  await back(phone);
  const files = phone.getByRole('button', { name: /\.(md|txt|mp4|jpg)$/ }).filter({ visible: true });
  await expect(files.first()).toHaveAccessibleName('云盘使用说明.md');
  await row(phone, '收藏').click();
  await expect(row(phone, '云盘使用说明.md')).toBeVisible();
});

test("an approver reads a request's handout", async ({ signIn }) => {
  const phone = await signIn(3);
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name: '待我审批' }).first().click();
  await phone.getByRole('button').filter({ hasText: '上传讲义' }).filter({ visible: true }).first().click();
  await phone.getByRole('button', { name: '打开' }).first().click();
  await expect(phone.frameLocator('iframe').getByText('lecture-1.docx')).toBeVisible();
});
