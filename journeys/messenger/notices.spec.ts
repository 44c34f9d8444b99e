import type { Page } from '@playwright/test';
import { notices } from '../../sandbox/api/messenger/groups';
import { messenger } from '../../sandbox/messaging/messenger';
import { expect, test } from '../support';

const row = (phone: Page, name: string) => phone.getByRole('button', { name: new RegExp(`^${name}`) });

const shown = (phone: Page, text: string | RegExp) => phone.getByText(text).filter({ visible: true }).last();

async function openGroup(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await row(phone, name).click();
  await expect(phone.getByRole('heading', { name })).toBeVisible();
}

async function openNotices(phone: Page, name: string) {
  await openGroup(phone, name);
  await phone.getByRole('button', { name: '···' }).click();
  await phone.getByText('群公告', { exact: true }).click();
  await expect(phone.getByRole('heading', { name: '群公告' })).toBeVisible();
}

const publish = (phone: Page) => phone.getByRole('button', { name: '发布', exact: true }).click();

test('a notice calls everybody, is edited and deleted; members only read', async ({ signIn, sandbox }) => {
  messenger(sandbox.world).group({ members: ['u0001', 'u0002', 'u0003'], name: '运动会筹备' });
  const [owner, member] = [await signIn(1), await signIn(2)];
  await member.getByRole('tab', { name: '消息' }).click();
  await openNotices(owner, '运动会筹备');

  await owner.getByText('发布公告').click();
  await expect(owner.getByRole('button', { name: '发布', exact: true })).toBeDisabled();
  await owner.getByLabel('公告内容').fill('周六早上七点半在操场集合。');
  messenger(sandbox.world).cut('u0001', 1000);
  await publish(owner);
  await expect(owner.getByLabel('公告内容')).toBeHidden({ timeout: 15_000 });
  await expect(owner.getByText('周六早上七点半在操场集合。').filter({ visible: true })).toHaveCount(1);
  await expect(row(member, '运动会筹备')).toContainText('[有人@我]【群公告】');

  await row(member, '运动会筹备').click();
  await shown(member, '周六早上七点半在操场集合。').click();
  await expect(member.getByText(/^更新于/)).toBeVisible();
  await expect(member.getByRole('button', { name: '更多' }).filter({ visible: true })).toHaveCount(0);
  await member.getByRole('link', { name: '返回' }).last().click();

  await owner.getByRole('button', { name: '更多' }).last().click();
  await owner.getByText('修改公告').click();
  await owner.getByLabel('公告内容').fill('改到周日');
  await owner.getByRole('link', { name: '返回' }).last().click();
  await expect(owner.getByText('是否退出编辑？')).toBeVisible();
  await owner.getByText('取消', { exact: true }).click();
  notices(sandbox.world).entries[0].content = '改到周六下午';
  await publish(owner);
  await expect(shown(owner, '改到周六下午')).toBeVisible();
  await owner.getByText('知道了').click();
  await publish(owner);
  await expect(shown(owner, '改到周日')).toBeVisible();
  await shown(member, '改到周日').click();
  await expect(member.getByText(/^更新于/)).toBeVisible();

  await owner.getByRole('button', { name: '更多' }).last().click();
  await owner.getByText('删除公告').click();
  await owner.getByText('确定', { exact: true }).click();
  await expect(owner.getByText('暂无群公告')).toBeVisible();
  await member.getByRole('link', { name: '返回' }).last().click();
  await shown(member, '改到周日').click();
  await expect(member.getByText(/^该群公告已被王静于.*删除$/)).toBeVisible();
});
