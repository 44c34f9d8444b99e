import type { Page } from '@playwright/test';
import { MsgType } from '../../app/im/constants';
import { SyncMessageType } from '../../app/im/syncTypes';
import type { Sandbox } from '../../sandbox';
import { tapPush } from '../../sandbox/push';
import { workNotices } from '../../sandbox/workNotices';
import { tellAgain } from '../../sandbox/workNotices/seed';
import { back, expect, seen, shown, tap, test } from '../support';
import { choose, openTask, page, retake } from './exam';

const [CLERK, CAMPUS] = ['u0002', 't2-o'];

/** The banner that reminds of a notice leads to it from every screen. */
async function followNotice(phone: Page, { world }: Sandbox) {
  const { channelOf, remind, remindNow } = workNotices(world);
  const { id: messageId } = tellAgain(world, { to: CLERK, functionId: 'newTask', orgId: CAMPUS });
  const about = { laterContent: '新任务', conversationId: channelOf(CLERK, CAMPUS).id, messageId };
  remind(CLERK, { _lctype: MsgType.LATER_REMIND, laterType: SyncMessageType.REMIND_LATER_WINDOW, ...about } as never, Date.now() + 60_000);
  remindNow();
  await phone.getByRole('alert').getByRole('button', { name: '查看详情' }).click();
  await phone.getByTestId('notice').filter({ hasText: '艺术节筹备' }).first().getByRole('button', { name: '查看详情' }).click();
  await expect(shown(phone, '教务').first()).toBeVisible();
  await expect(shown(phone, '任务总个数：1')).toBeVisible();
}

test('a notice of another organisation opens its role, also above an exam, which goes on below', async ({ signIn, sandbox }) => {
  const phone = await signIn(2);
  await phone.clock.install();
  await openTask(phone, '消防安全责任人培训');
  await followNotice(phone, sandbox);
  await tap(phone, '返回');
  await back(phone);

  await tap(phone, '消防安全小测');
  await retake(phone);
  await choose(phone, 'B 错误');
  await expect(page(phone, 2)).toBeVisible();
  await followNotice(phone, sandbox);
  await phone.clock.fastForward(61_000);
  await shown(phone, '考试时间到，已提交试卷').waitFor();
  await shown(phone, '确定').click();
  await expect(shown(phone, '任务总个数：1')).toBeVisible();
  await tap(phone, '返回');
  await back(phone);
  await expect(seen(phone, '您的得分是 50 分！')).toBeVisible();
  await back(phone);
  await expect(phone.getByRole('heading', { name: '任务详情' })).toBeVisible();
});

test('a notice that is tapped while the paper of an exam loads costs no attempt', async ({ signIn, sandbox: { world } }) => {
  const phone = await signIn(1);
  const extraParams = JSON.stringify({ conversationId: workNotices(world).channelOf('u0001', 't1-o-2').id });
  const follow = (screen: string) => tapPush(world, { title: '', alert: '', screen, extraParams });
  const list = phone.getByTestId('notice').filter({ visible: true }).first();
  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();
  follow('OrgMessageListScreen');
  await expect(list).toBeVisible();
  follow('MyTaskListScreen');
  await tap(phone, '新任讲师上岗培训');
  await tap(phone, '教师职业规范考试');
  let goOn = () => {};
  const held = new Promise<void>((resolve) => (goOn = resolve));
  await phone.route(/paper-event\/start/, (route) => held.then(() => route.continue()));
  const begun = phone.waitForRequest(/paper-event\/start/);
  await tap(phone, '开始考试');
  await begun;
  follow('OrgMessageListScreen');
  await expect(list).toBeVisible();
  goOn();
  await back(phone);
  await expect(page(phone, 1)).toBeVisible();
});
