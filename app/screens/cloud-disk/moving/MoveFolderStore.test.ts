import { connectSandbox } from '../../../../sandbox/inProcess';
import type { CloudDiskItem } from '../../../services/cloud-disk/cloudDisk';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { CloudDiskApi } from '../api';
import { buildFolderTree } from './buildFolderTree';
import { MoveFolderStore } from './MoveFolderStore';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ...jest.requireActual('../../../ui/dialogs/ModalAlert'), ModalAlert: jest.fn() }));

beforeEach(async () => {
  jest.clearAllMocks();
  await connectSandbox().signIn(1, 't1-o');
});

async function find(name: string): Promise<CloudDiskItem> {
  const { data } = await CloudDiskApi.SearchFile({ name }, 1, 1);
  return data[0];
}

/** Walks from the top into the folders of these names, and taps the button. */
async function moveTo(items: CloudDiskItem[], ...folders: string[]) {
  const store = new MoveFolderStore(items);
  await store.initData();
  for (const name of folders) store.enter(store.data!.find((folder) => folder.name === name)!);
  store.moveHandle();
  return jest.mocked(ModalAlert).mock.calls.at(-1)![0].content;
}

const ASKED = '您确定移动至该文件夹下吗？';

test('what cannot move into a folder is told', async () => {
  const [folder, file] = [await find('教学资料'), await find('二次函数复习讲义.pdf')];
  expect(await moveTo([folder], '教学资料', '初中数学')).toBe('教学资料不能移动至教学资料');
  expect(await moveTo([folder, file], '教学资料', '初中数学')).toBe('二次函数复习讲义.pdf不能移动至初中数学');
  expect(await moveTo([folder, file], '待整理')).toBe(ASKED);
  expect(await moveTo([folder, file])).toBe(ASKED);
});

test('nothing moves while no folder is known', () => {
  new MoveFolderStore([]).moveHandle();
  expect(ModalAlert).not.toHaveBeenCalled();
});

test('a breadcrumb leads back to its folder', async () => {
  const store = new MoveFolderStore([]);
  await store.initData();
  for (const name of ['教学资料', '历年归档', '2026年']) store.enter(store.data!.find((folder) => folder.name === name)!);
  store.breadCrumbsPress(store.paths[1], store.paths);
  expect([store.paths.map(({ name }) => name), store.data!.map(({ name }) => name)]).toEqual([
    ['我的空间', '教学资料'],
    ['初中数学', '公开课', '历年归档'],
  ]);
});

test('folders keep their order, and one without a known parent does not appear', () => {
  const record = (id: string, parentFolderId: string) => ({ id, parentFolderId, name: id, path: [] });
  const tree = buildFolderTree([record('b', 'top'), record('lost', 'gone'), record('top', '0'), record('a', 'top')]);
  expect(tree).toEqual([{ ...record('top', '0'), children: [record('b', 'top'), record('a', 'top')] }]);
});
