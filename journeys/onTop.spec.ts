import { messenger } from '../sandbox/messaging/messenger';
import { tapPush } from '../sandbox/push';
import { sessions } from '../sandbox/sessions';
import { openParent, play, signSeatIn } from './calls/steps';
import { back, button, expect, shown, tap, test } from './support';
import { choose, openTask, startExam } from './tasks/exam';
import { openTile } from './timetables/timetable';

test('a call is answered whatever lies open, and folded it covers no button', async ({ signIn, sandbox }) => {
  const phone = await signIn(11);
  await signSeatIn(phone);
  await openParent(phone, '朱桂芳');
  const answer = async () => {
    play(sandbox, 'call-seat', { seat: 'u0011', phone: '13900139133' });
    await tap(phone, '接听');
    await expect(button(phone, '接听')).toHaveCount(0);
  };
  const hangUp = async () => {
    await tap(phone, '挂断');
    await expect(button(phone, '挂断')).toHaveCount(0);
  };
  await phone.getByRole('button', { name: /^拨打/ }).first().click();
  await expect(shown(phone, '本地号码拨打')).toBeVisible();
  await answer();
  await shown(phone, '取消').click();
  await tap(phone, '收起');
  await tap(phone, '编辑家长信息');
  await phone.getByLabel('备注', { exact: true }).fill('周末有空');
  await back(phone);
  await tap(phone, '展开通话');
  await hangUp();
  await answer();
  await hangUp();
  await shown(phone, '继续编辑').click();
  await shown(phone, '学历').click();
  await expect(shown(phone, '确定')).toBeVisible();
  await answer();
});

test('what was opened on a screen goes with it when a notice opens another one', async ({ signIn, sandbox }) => {
  const { people } = sandbox.world.school;
  const { chat, say } = messenger(sandbox.world);
  const phone = await signIn(1);
  const notify = async (person: number) => {
    const { userId, name } = people[person - 1];
    const conversation = chat(people[0].userId, userId);
    const message = say(conversation, userId, '你好');
    const extraParams = JSON.stringify({ conversationId: conversation.id, messageId: message.id });
    tapPush(sandbox.world, { title: name, alert: '你好', screen: 'ChatScreen', extraParams });
    await expect(phone.getByRole('heading', { name })).toBeVisible();
  };
  await notify(4);
  await button(phone, '更多').click();
  const chooser = phone.waitForEvent('filechooser');
  await button(phone, '照片').click();
  await (await chooser).setFiles({ name: '黑板.png', mimeType: 'image/png', buffer: await phone.screenshot() });
  await phone.getByLabel('图片', { exact: true }).click();
  await expect(phone.getByLabel('图片1/1')).toBeVisible();
  await notify(3);
  await expect(phone.getByLabel('图片1/1')).toHaveCount(0);
  await back(phone);

  await openTile(phone, '人脸采集');
  await button(phone, '人脸采集').first().click();
  await shown(phone, '确定').click();
  await expect(button(phone, '关闭相机')).toBeVisible();
  await notify(5);
  await back(phone);
  await expect(phone.getByRole('heading', { name: '人脸采集' })).toBeVisible();
  await expect(button(phone, '关闭相机')).toHaveCount(0);
});

test('a question ends with the session', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openTask(phone, '新任讲师上岗培训');
  await startExam(phone, '教师职业规范考试');
  sessions(sandbox.world).endAllOf(sandbox.world.school.people[0].userId);
  await choose(phone, '暂停授课');
  await back(phone);
  const question = shown(phone, '正在考试，是否提交试卷?');
  await expect(question).toBeVisible();
  await expect(phone.getByPlaceholder('请输入手机号')).toBeVisible();
  await expect(question).toHaveCount(0);
});
