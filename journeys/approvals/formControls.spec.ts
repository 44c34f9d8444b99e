import type { StoredItem } from '../../app/forms/record/storedValues';
import { storage } from '../../sandbox/objectStorage';
import { choose } from '../pickers';
import { expect, test } from '../support';

const PNG = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');

test('a form takes pictures, people, an address and the place where the phone is', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.context().grantPermissions(['geolocation']);
  await phone.context().setGeolocation({ latitude: 39.93, longitude: 116.45 });
  await phone.goto(`${sandbox.url}/#showcase/业务控件`);
  await phone.reload();
  const row = (label: string) => phone.getByText(label, { exact: true });
  const { files } = storage(sandbox.world);
  const { size: kept } = files;

  await phone.getByLabel('添加图片').first().click();
  const album = phone.waitForEvent('filechooser');
  await row('相册').click();
  await (await album).setFiles(['a.png', 'b.png'].map((name) => ({ name, mimeType: 'image/png', buffer: PNG })));
  await expect(phone.getByLabel('图片2', { exact: true })).toBeVisible();
  expect(files.size - kept).toBe(2);
  await phone.getByLabel('删除图片1').click();
  await expect(phone.getByLabel('图片2', { exact: true })).toHaveCount(0);
  await expect.poll(() => files.size - kept).toBe(1);

  await row('联系人').click();
  await phone.getByRole('button', { name: '总部' }).click();
  await phone.getByRole('checkbox', { name: '李明' }).click();
  await phone.getByPlaceholder('搜索').fill('zxh');
  await phone.getByRole('checkbox', { name: '张晓慧' }).click();
  await row('确认(2)').click();
  await row('确定').click();
  await expect(row('李明,张晓慧')).toBeVisible();
  await expect(row('确定')).toHaveCount(0);

  await choose(row('地址'), '广东省', '深圳市', '不限');
  await expect(row('广东省 深圳市')).toBeVisible();
  await phone.getByLabel('详细地址').first().fill('科技园');
  await choose(row('城市'), '广东省', '东莞市');
  await expect(row('广东省 东莞市')).toBeVisible();
  await row('定位').click();
  await expect(phone.getByText(/^北京市朝阳区朝阳北路/)).toBeVisible();

  await row('看看表单里有什么').click();
  const { pictures, address } = JSON.parse(await phone.getByText(/^\{/).innerText());
  expect([pictures.length, address]).toEqual([1, ['广东省', '深圳市', '科技园']]);
});

test('the platform counts a leave, in the unit of its type', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  const row = (label: string) => phone.getByText(label, { exact: true }).first();
  await phone.goto(`${sandbox.url}/#showcase/请假`);
  await phone.reload();
  await choose(row('请假类型'), '婚假');
  await choose(row('开始时间'), '2027年', '1月', '4日');
  await choose(row('结束时间'), '2027年', '1月', '8日');
  await expect(row('4.5天')).toBeVisible();
  await choose(row('请假类型'), '病假');
  await expect(row('36小时')).toBeVisible();
});

test('a form with every kind of field is opened again and loses nothing', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.goto(`${sandbox.url}/#showcase/再次填写`);
  await phone.reload();
  // The form's last reply, which shows when the person who resigns began to work.
  await expect(phone.getByText('2023-09-01')).toBeVisible();
  await phone.getByText('看看会存下什么').click();
  const stored: StoredItem[] = JSON.parse(await phone.getByText(/^\[/).innerText());
  const { body } = sandbox.world.school.approvals.find(({ formId }) => formId === 'approval-14')!;
  // These suites get their values from the screens that open such a form, so they are left out.
  const isFilledIn = ({ componentName }: StoredItem) => !['RefundApprove', 'StudentLeave', 'Lecture'].includes(componentName);
  const local = JSON.stringify(stored.filter(isFilledIn)).replaceAll(sandbox.url, '');
  expect(JSON.parse(local)).toEqual(body.filter(isFilledIn));
});
