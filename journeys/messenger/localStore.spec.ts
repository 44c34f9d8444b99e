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

test('a damaged file of messages is replaced: they come from the service again', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  const chats = phone.getByRole('button', { name: /^塔弗罗教育全体员工/ });
  await expect(chats).toBeVisible();

  // The app must have let go of its files.
  await phone.goto(`${sandbox.url}/sandbox`);
  await phone.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    const folder: any = await root.getDirectoryHandle('expo-sqlite');
    for await (const file of folder.values()) {
      const { size } = await file.getFile();
      const content = await file.createWritable({ keepExistingData: true });
      // The library keeps the name of each file in its first 4096 bytes, and the database begins with a page of its own.
      for (let position = 4096 + 100; position < size; position += 1000) {
        await content.write({ type: 'write', position, data: new Uint8Array(Math.min(500, size - position)).fill(171) });
      }
      await content.close();
    }
  });
  await phone.goto(sandbox.url);
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(chats).toBeVisible();
});
