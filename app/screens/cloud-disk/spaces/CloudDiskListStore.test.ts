import { waitFor } from '@testing-library/react';
import { control } from '../../../../sandbox/control';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { type CloudDiskItem, CloudDiskScreenType } from '../../../services/cloud-disk/cloudDisk';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { type Tenant, TenantEnv } from '../../../services/session/TenantEnv';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { CloudDiskApi, type ItemPlace } from '../api';
import type { SpaceParams } from '../openSpace';
import { CloudDiskTool } from '../operations/CloudDiskTool';
import { createToolMap } from '../operations/createToolMap';
import { CloudDiskListStore } from './CloudDiskListStore';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ...jest.requireActual('../../../ui/dialogs/ModalAlert'), ModalAlert: jest.fn() }));

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  sandbox = connectSandbox();
  const tenants: Tenant[] = [{ id: 't1', name: '', orgs: ['t1-o', 't1-o-2'].map((id) => ({ id, name: '' })) }];
  await StorageHelper.set('tenants', tenants);
  await sandbox.signIn(1, 't1-o');
});

async function open(params: Partial<SpaceParams> = {}) {
  const store = new CloudDiskListStore({ type: CloudDiskScreenType.MySpace, ...params });
  await store.initIterator();
  return store;
}

const names = ({ pageData }: CloudDiskListStore) => pageData.map(({ name }) => name);
const rowOf = (store: CloudDiskListStore, name: string) => store.pageData.find((item) => item.name === name)!;
const pathOf = ({ paths }: CloudDiskListStore) => paths.map(({ name }) => name);

async function enter(store: CloudDiskListStore, name: string) {
  const { id, path } = rowOf(store, name);
  await store.reload({ id, paths: path });
}

const fail = (path: string) =>
  control(sandbox.world).failures.push({ path, status: 400, body: { code: 1, message: '稍后再试' }, times: 1 });

/** The seeded item of this name, as a notice or another list knows it. */
const seeded = (name: string) => [...sandbox.world.school.cloudDisk.values()].find((entry) => entry.name === name)!;

test('a list follows the organisation that was chosen elsewhere, also out of a folder', async () => {
  const store = await open();
  await enter(store, '教学资料');
  expect(names(store)).toContain('初中数学');
  await TenantEnv.switchOrgId('t1-o-2');
  await store.initIterator();
  expect(names(store)).toEqual(['朝阳校区资料', '朝阳校区大厅.jpg']);
  expect(pathOf(store)).toEqual([]);
});

test("another organisation's files don't stay when those of the current one cannot be loaded", async () => {
  const store = await open();
  await TenantEnv.switchOrgId('t1-o-2');
  fail('folder/list');
  await store.initIterator();
  expect(names(store)).toEqual([]);
});

test('a folder that cannot be opened leaves everything where it was', async () => {
  const store = await open();
  await enter(store, '教学资料');
  const before = names(store);
  fail('folder/list');
  await enter(store, '公开课');
  expect([names(store), pathOf(store)]).toEqual([before, ['我的空间', '教学资料']]);
  await store.onRefresh();
  expect(names(store)).toEqual(before);
});

test('a folder that was opened from a search keeps its files when they cannot be refreshed', async () => {
  const store = await open();
  store.onSearchChange('教学资料');
  await store.initIterator();
  await enter(store, '教学资料');
  const files = names(store);
  fail('folder/list');
  await store.onRefresh();
  expect([store.searchString, names(store)]).toEqual(['', files]);
  expect(files).toContain('初中数学');
});

test('the path follows a folder that was renamed and moved on another phone', async () => {
  const store = await open();
  await enter(store, '教学资料');
  await enter(store, '初中数学');
  Object.assign(seeded('初中数学'), { name: '数学', parentId: seeded('历年归档').id });
  await store.onRefresh();
  expect(pathOf(store)).toEqual(['我的空间', '教学资料', '历年归档', '数学']);
});

test('the path stays when rows name none, or when a search found them deeper', async () => {
  const store = await open();
  await enter(store, '教学资料');
  const [row] = store.pageData;
  const deeper = [...row.path!, { id: 'found', name: '讲义' }];
  for (const path of [undefined, deeper]) {
    jest.spyOn(CloudDiskApi, 'GetFiles').mockResolvedValueOnce({ total: 1, data: [{ ...row, path }] });
    await store.onRefresh();
    expect(pathOf(store)).toEqual(['我的空间', '教学资料']);
  }
});

test('a search and a type keep the open folder', async () => {
  const store = await open();
  await enter(store, '教学资料');
  await enter(store, '初中数学');
  store.setSearch({ category: [1] });
  store.onSearchChange('讲义.pdf');
  await store.initIterator();
  expect([names(store), pathOf(store).at(-1)]).toEqual([['二次函数复习讲义.pdf'], '初中数学']);
  expect(store.hasFilters).toBe(true);
  store.setSearch({ category: [] });
  expect(store.hasFilters).toBe(false);
});

test('a shared item stands alone until its folder is opened', async () => {
  const store = await open({ type: CloudDiskScreenType.Share, id: seeded('行政制度').id });
  expect([names(store), pathOf(store)]).toEqual([['行政制度'], []]);
  await enter(store, '行政制度');
  await store.onRefresh();
  expect([names(store), pathOf(store)]).toEqual([
    ['考勤', '员工手册.pdf'],
    ['共享空间', '行政制度'],
  ]);
});

test('a withdrawn share is told and gives no row; a search without a result is no withdrawal', async () => {
  const shared = seeded('行政制度');
  const store = await open({ type: CloudDiskScreenType.Share, id: shared.id });
  store.onSearchChange('没有这个文件');
  await store.initIterator();
  expect(names(store)).toEqual([]);
  expect(ModalAlert).not.toHaveBeenCalled();

  store.onSearchChange('');
  delete shared.share;
  await store.onRefresh();
  expect(names(store)).toEqual([]);
  expect(ModalAlert).toHaveBeenCalledWith(expect.objectContaining({ content: '当前文件已被文件的所有者取消共享' }));
});

test('of 2,000 loaded rows one is ticked without touching the others, and a reload unticks it', async () => {
  const store = await open();
  const rows = Array.from({ length: 2000 }, (_, id): CloudDiskItem => ({ id: String(id), name: '', parentFolderId: '0' }));
  store.setPageData(rows);
  const { pageData } = store;
  store.selection.toggle(rows[7]);
  expect(store.checkedItems).toEqual([rows[7]]);
  expect(store.pageData).toBe(pageData);
  await store.initIterator();
  expect(store.selection.rows).toEqual([]);
});

test('a folder that was found shows everything in it', async () => {
  const store = await open();
  store.onSearchChange('教学');
  await store.initIterator();
  expect(names(store)).toEqual(['教学资料']);
  await enter(store, '教学资料');
  expect(names(store)).toContain('初中数学');
  expect(store.searchString).toBe('');
});

test('files that are gone although the reply got lost leave the list; those that are still there stay ticked', async () => {
  const store = await open();
  const [lost, kept] = store.pageData.slice(-2);
  [lost, kept].forEach(store.selection.toggle);
  const tools = createToolMap(store);
  const confirm = () => jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  // Another phone deletes one of them.
  await CloudDiskApi.Remove([lost as ItemPlace]);
  tools[CloudDiskTool.Delete]!();
  confirm();
  await waitFor(() => expect(names(store)).not.toContain(lost.name));
  expect(store.checkedItems.map(({ name }) => name)).toEqual([kept.name]);
  breakLink('clouddisk/file/remove', 'after');
  tools[CloudDiskTool.Delete]!();
  confirm();
  await waitFor(() => expect(names(store)).not.toContain(kept.name));
});
