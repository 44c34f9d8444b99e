import type { Page } from '@playwright/test';
import { expect, test } from '../support';

const HELD = { delay: 1000 };

const row = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true });

const openDisk = (phone: Page) => phone.getByRole('tab', { name: '云盘' }).click();

const back = (phone: Page) => phone.getByRole('link', { name: '返回' }).last().click();

async function openFile(phone: Page, name: string) {
  await row(phone, name).click();
  await phone.getByRole('button', { name: '预览' }).click();
}

async function tick(phone: Page, names: string[]) {
  await row(phone, names[0]).last().click(HELD);
  for (const name of names) await row(phone, name).last().click();
}

test('a file that was opened stands first among the recent ones, and gets a star', async ({ signIn }) => {
  const phone = await signIn(1);
  await openDisk(phone);
  await row(phone, '我的空间').click();
  await openFile(phone, '云盘使用说明.md');
  await expect(phone.getByText('常用操作')).toBeVisible();
  await back(phone);
  await back(phone);
  await expect(phone.getByRole('heading', { name: '我的空间' })).toBeHidden();

  const recent = phone.getByRole('button', { name: /\.(md|txt|mp4|jpg)$/ });
  await expect(recent.first()).toHaveAccessibleName('云盘使用说明.md');
  await phone.getByRole('button', { name: '收藏', exact: true }).nth(1).click();
  await expect(phone.getByText('收藏成功')).toBeVisible();
  await row(phone, '收藏').first().click();
  await expect(row(phone, '云盘使用说明.md').last()).toBeVisible();
  await expect(phone.getByText('已收藏内容')).toBeVisible();

  // The second tap falls where the question about deleting has its "确定".
  await row(phone, '云盘使用说明.md').last().click();
  await phone.getByRole('button', { name: '删除' }).dblclick({ position: { x: 150, y: 22 } });
  await phone.getByText('取消', { exact: true }).last().click();
  await expect(phone.getByText(/您确定移除文件吗/)).toBeHidden();
  await expect(row(phone, '云盘使用说明.md').last()).toBeVisible();
});

test('a file two folders down is renamed and moved, and a breadcrumb leads back', async ({ signIn }) => {
  const phone = await signIn(1);
  await openDisk(phone);
  await row(phone, '我的空间').click();
  await row(phone, '教学资料').click();
  await row(phone, '初中数学').click();

  await row(phone, '期中成绩统计.xlsx').click();
  await phone.getByRole('button', { name: '重命名' }).click();
  const name = phone.getByPlaceholder('请输入文件夹名称');
  await name.fill('期中:成绩');
  await phone.getByText('确定', { exact: true }).click();
  await expect(phone.getByText('非法文件名称')).toBeVisible();
  await name.fill('期中成绩 50%+（九年级）.xlsx');
  await phone.getByText('确定', { exact: true }).click();

  await row(phone, '期中成绩 50%+（九年级）.xlsx').click();
  await phone.getByRole('button', { name: '移动' }).click();
  await row(phone, '待整理').click();
  await phone.getByRole('button', { name: '移动' }).last().click();
  await phone.getByText('确定', { exact: true }).click();
  await expect(row(phone, '九年级期中考试卷.docx')).toBeVisible();
  await expect(row(phone, '期中成绩 50%+（九年级）.xlsx')).toHaveCount(0);

  await phone.getByRole('link', { name: '我的空间 >' }).click();
  await expect(phone.getByText('归我所有')).toBeVisible();
  await row(phone, '待整理').click();
  await expect(row(phone, '期中成绩 50%+（九年级）.xlsx')).toBeVisible();
});

test('three recent files are removed; one comes back to its place, one is deleted for good', async ({ signIn }) => {
  const phone = await signIn(1);
  await openDisk(phone);
  const tabBar = phone.getByRole('tab', { name: '云盘' });
  await tick(phone, ['周例会纪要.txt', '公开课录像.mp4', '教学楼大厅.jpg']);
  await expect(tabBar).toBeHidden();
  await phone.getByRole('button', { name: '删除' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect(phone.getByText('暂时没有信息哦~')).toBeVisible();
  await phone.getByRole('button', { name: '取消', exact: true }).click();
  await expect(tabBar).toBeVisible();

  await row(phone, '回收站').click();
  await tick(phone, ['公开课录像.mp4']);
  await phone.getByRole('button', { name: '恢复' }).click();
  await expect(row(phone, '公开课录像.mp4')).toHaveCount(0);
  await row(phone, '教学楼大厅.jpg').click();
  await phone.getByRole('button', { name: '彻底删除' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect(row(phone, '教学楼大厅.jpg')).toHaveCount(0);
  await expect(row(phone, '周例会纪要.txt')).toContainText('剩余时间30天');
  await back(phone);

  await row(phone, '我的空间').click();
  await row(phone, '教学资料').click();
  await row(phone, '公开课').click();
  await expect(row(phone, '公开课录像.mp4')).toBeVisible();
});

test('a folder is shared with a colleague and a department, and taken back from the colleague', async ({ signIn }) => {
  const [owner, colleague, teacher] = [await signIn(1), await signIn(2), await signIn(9)];
  await openDisk(owner);
  await row(owner, '我的空间').click();
  await tick(owner, ['校园照片']);
  await owner.getByRole('button', { name: '更多' }).click();
  await owner.getByRole('menuitem', { name: '共享' }).click();
  await owner.getByRole('button', { name: '成员' }).click();
  await owner.getByRole('checkbox', { name: '李明' }).click();
  await owner.getByRole('button', { name: '确定(1)' }).click();
  await owner.getByText('请选择').click();
  await owner.getByRole('checkbox', { name: /^物理组/ }).click();
  await owner.getByRole('button', { name: '确认(1)' }).click();
  await owner.getByRole('button', { name: '确定' }).click();
  await expect(owner.getByRole('heading', { name: '共享空间' })).toBeVisible();
  await expect(row(owner, '校园照片')).toBeVisible();

  for (const phone of [colleague, teacher]) {
    await openDisk(phone);
    await row(phone, '共享空间').click();
    await row(phone, '校园照片').click();
    await expect(row(phone, '教学楼大厅.jpg')).toContainText('所有者：王静');
    await openFile(phone, '教学楼大厅.jpg');
    const picture = phone.getByLabel('图片1/1').locator('img').first();
    await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
    await back(phone);
  }

  await tick(owner, ['校园照片']);
  await owner.getByRole('button', { name: '修改共享' }).click();
  await owner.getByRole('button', { name: '成员' }).click();
  await owner.getByRole('checkbox', { name: '李明' }).click();
  await owner.getByRole('button', { name: /^确定/ }).last().click();
  await owner.getByRole('button', { name: '确定' }).click();
  await expect(owner.getByText('修改共享成功')).toBeVisible();

  await colleague.getByRole('link', { name: '共享空间 >' }).click();
  await expect(row(colleague, '行政制度')).toBeVisible();
  await expect(row(colleague, '校园照片')).toHaveCount(0);
  await teacher.getByRole('link', { name: '共享空间 >' }).click();
  await expect(row(teacher, '校园照片')).toBeVisible();

  await back(owner);
  await expect(owner.getByRole('heading', { name: '我的空间' })).toBeVisible();
});

test('a work notice leads to what was shared, or tells that it was taken back', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^塔弗罗教育 通知/ }).click();
  const openNotice = (name: string) =>
    phone
      .locator('div')
      .filter({ hasText: `李明共享给您：${name}` })
      .filter({ hasText: '查看详情' })
      .last()
      .getByText('查看详情')
      .click();

  await openNotice('年终奖金方案.xlsx');
  await expect(phone.getByText('当前文件已被文件的所有者取消共享')).toBeVisible();
  await phone.getByText('确定', { exact: true }).click();

  await openNotice('行政制度');
  await expect(row(phone, '行政制度')).toBeVisible();
  await expect(row(phone, '采购清单.xlsx')).toHaveCount(0);
  await row(phone, '行政制度').click();
  await expect(row(phone, '员工手册.pdf')).toBeVisible();
});

test('the disk follows the organisation that is chosen on the workbench', async ({ signIn }) => {
  const phone = await signIn(1);
  await openDisk(phone);
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name: '塔弗罗教育' }).click();
  await phone.getByRole('menuitem', { name: '朝阳校区' }).click();

  await openDisk(phone);
  await expect(phone.getByRole('button', { name: '朝阳校区', exact: true })).toBeVisible();
  await expect(row(phone, '朝阳校区大厅.jpg')).toBeVisible();
  await row(phone, '我的空间').click();
  await expect(row(phone, '朝阳校区资料')).toBeVisible();
  await expect(row(phone, '教学资料')).toHaveCount(0);
});
