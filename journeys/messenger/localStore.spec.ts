import { expect, test } from '../support';

const ELSEWHERE = '消息已在这个浏览器的另一个窗口中打开，请先关闭那个窗口';

test('a second window of a browser says where the messages are open, and has them when the first is closed', async ({ signIn }) => {
  const first = await signIn(1);
  const messages = { name: /\d.*消息/ };
  await expect(first.getByRole('tab', messages)).toBeVisible();

  const second = await first.context().newPage();
  await second.goto(first.url());
  await expect(second.getByText(ELSEWHERE)).toBeVisible();
  await first.close();
  await second.reload();
  await expect(second.getByRole('tab', messages)).toBeVisible();
  await expect(second.getByText(ELSEWHERE)).toBeHidden();
});
