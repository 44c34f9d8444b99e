import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox';
import { ordersActions } from '../../sandbox/api/orders/testActions';
import { tap } from '../support';

/** What the sandbox's test page offers: whoever is not in the app does something. */
export const play = ({ world }: Sandbox, name: string, values: Record<string, string>) =>
  ordersActions.find((action) => action.name === name)!.run(world, values);

export async function openTile(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, name);
}
