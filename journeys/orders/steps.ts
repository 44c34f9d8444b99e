import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox';
import { ordersActions } from '../../sandbox/api/orders/testActions';
import { tap } from '../support';

/** Does what the sandbox's test page offers: it stands for people who do not use the app. */
export const play = ({ world }: Sandbox, name: string, values: Record<string, string>) =>
  ordersActions.find((action) => action.name === name)!.run(world, values);

export async function openTile(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, name);
}
