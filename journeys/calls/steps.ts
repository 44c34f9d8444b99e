import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox';
import { callsActions } from '../../sandbox/api/calls/testActions';
import { expect, shown, tap } from '../support';

/** What happens at the other end of a seat's call, or in the office that gives out its number. */
export const play = ({ world }: Sandbox, name: string, values: Record<string, string>) =>
  callsActions.find((action) => action.name === name)!.run(world, values);

export async function signSeatIn(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '签入');
  await expect(phone.getByText('签入成功')).toBeVisible();
}

export async function openParent(phone: Page, name: string) {
  await tap(phone, '我的家长');
  const field = phone.getByPlaceholder('请输入家长姓名/联系方式/学员学校').filter({ visible: true });
  await field.fill(name);
  await field.press('Enter');
  await expect(shown(phone, '家长总数(人):1')).toBeVisible();
  await phone.getByRole('button', { name, exact: true }).click({ position: { x: 60, y: 110 } });
  await expect(phone.getByRole('button', { name: '编辑家长信息' })).toBeVisible();
}

/** Calls the parent whose detail is open, at their first number. */
export async function call(phone: Page, way: string) {
  await phone.getByRole('button', { name: /^拨打/ }).first().click();
  await tap(phone, way);
}
