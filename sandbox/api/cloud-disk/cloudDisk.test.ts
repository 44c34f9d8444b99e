import { CloudDiskApi } from '../../../app/screens/cloud-disk/api';
import type { CloudDiskItem } from '../../../app/services/cloud-disk/cloudDisk';
import { connectSandbox } from '../../inProcess';
import { userIdOf } from '../../school/people';

// The simulated browser's own `URL` lacks this function.
URL.canParse ??= () => true;

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(() => {
  sandbox = connectSandbox();
});

const be = (person: number, orgId = 't1-o') => sandbox.signIn(person, orgId);

const namesOf = ({ data }: { data: { name: string }[] }) => data.map(({ name }) => name);

async function find(name: string): Promise<CloudDiskItem> {
  const { data } = await CloudDiskApi.SearchFile({ name }, 1, 10);
  return data[0];
}

const refused = { response: { status: 400 } };

test('each organisation has files of its own', async () => {
  await be(2);
  const { id } = await CloudDiskApi.GetRootInfo();
  const here = namesOf(await CloudDiskApi.GetFiles({ id }, 1, 10));
  await be(2, 't2-o');
  const there = await CloudDiskApi.GetRootInfo();
  expect(namesOf(await CloudDiskApi.GetFiles({ id: there.id }, 1, 10))).toEqual(['艺术节照片.jpg']);
  expect(here).not.toContain('艺术节照片.jpg');
  await expect(CloudDiskApi.GetFiles({ id }, 1, 10)).rejects.toMatchObject(refused);
  await expect(CloudDiskApi.FilesTreeList(id)).rejects.toMatchObject(refused);
});

test("nobody sees, opens or changes somebody else's files", async () => {
  await be(1);
  const file = await find('周例会纪要.txt');
  const folder = await find('教学资料');
  await be(5, 't1-o-2');
  const moveInfos = [file];
  const { id: rootId } = await CloudDiskApi.GetRootInfo();
  const attempts = [
    () => CloudDiskApi.GetPrivateFileUrl(file.url![0]),
    () => CloudDiskApi.GetFiles({ id: folder.id }, 1, 10),
    () => CloudDiskApi.ShareList({ id: folder.id }, 1, 10),
    () => CloudDiskApi.Starred([file]),
    () => CloudDiskApi.RelateOpen([file]),
    () => CloudDiskApi.Rename({ id: file.id, name: '我的', type: 2 }),
    () => CloudDiskApi.Move({ folderId: rootId, moveInfos, rootId }),
    () => CloudDiskApi.Remove([file]),
    () => CloudDiskApi.SharedToOther({ ...file, userGroup: [userIdOf(5)], deptGroup: [] }),
  ];
  for (const attempt of attempts) await expect(attempt()).rejects.toMatchObject(refused);
});

test('a share reaches people and departments until it is taken back, and leaves the changes to its owner', async () => {
  await be(1);
  const folder = await find('校园照片');
  const file = await find('教学楼大厅.jpg');
  const share = { ...folder, userGroup: [userIdOf(2)], deptGroup: ['t1-o-2-1-1-1-1'] };
  await CloudDiskApi.SharedToOther(share);

  for (const [person, orgId] of [
    [2, 't1-o'],
    // People who work for a campus find there what the whole institution shares with the department.
    [6, 't1-o-2'],
  ] as const) {
    await be(person, orgId);
    expect(namesOf(await CloudDiskApi.ShareList({ id: 'root' }, 1, 10))).toContain('校园照片');
    const inside = await CloudDiskApi.ShareList({ id: folder.id }, 1, 10);
    expect(inside.data[0].path!.map(({ name }) => name)).toEqual(['共享空间', '校园照片', inside.data[0].name]);
    expect(await CloudDiskApi.GetPrivateFileUrl(file.url![0])).toContain('token=');
    await expect(CloudDiskApi.ShareRemove(folder)).rejects.toMatchObject(refused);
    await expect(CloudDiskApi.SharedUpdate(share)).rejects.toMatchObject(refused);
    await CloudDiskApi.ShareStarred(file);
    await CloudDiskApi.RelateOpen([file]);
  }

  await be(1);
  await CloudDiskApi.SharedUpdate({ ...share, userGroup: [] });
  await be(2);
  expect(namesOf(await CloudDiskApi.ShareList({ id: 'root' }, 1, 10))).not.toContain('校园照片');
  expect(await CloudDiskApi.ShareListSearch({ id: folder.id })).toEqual({ data: [null], total: 1 });
  expect(namesOf(await CloudDiskApi.CollectionList({}, 1, 10))).toEqual([]);
  expect(namesOf(await CloudDiskApi.RecentFile({}, 1, 10))).toEqual([]);
  await expect(CloudDiskApi.GetPrivateFileUrl(file.url![0])).rejects.toMatchObject(refused);
});

test('whoever shares a folder once more adds receivers', async () => {
  await be(1);
  const folder = await find('校园照片');
  const receivers = async () => (await find('校园照片')).sharePeopleNames!.map(({ id }) => id);
  await CloudDiskApi.SharedToOther({ ...folder, userGroup: [userIdOf(2)], deptGroup: [] });
  await CloudDiskApi.SharedToOther({ ...folder, userGroup: [userIdOf(3)], deptGroup: [] });
  await CloudDiskApi.SharedToOther({ ...folder, userGroup: [], deptGroup: [] });
  expect(await receivers()).toEqual([2, 3].map(userIdOf));
  await CloudDiskApi.SharedUpdate({ ...folder, userGroup: [userIdOf(3)], deptGroup: [] });
  expect(await receivers()).toEqual([userIdOf(3)]);
});

test('what was removed comes back to its place, or to the top when that is gone, and disappears after 30 days', async () => {
  await be(1);
  const [folder, file, inner] = [await find('初中数学'), await find('二次函数复习讲义.pdf'), await find('期中成绩统计.xlsx')];
  await CloudDiskApi.Remove([file, inner]);
  expect((await CloudDiskApi.TrashList({}, 1, 10)).data.map(({ name, remain }) => [name, remain])).toEqual([
    ['二次函数复习讲义.pdf', 30],
    ['期中成绩统计.xlsx', 30],
    ['重复的照片.jpg', 27],
    ['上学期课表.xlsx', 1],
  ]);
  await CloudDiskApi.Restore([file]);
  expect((await find('二次函数复习讲义.pdf')).parentFolderId).toBe(folder.id);

  await CloudDiskApi.Remove([file]);
  await CloudDiskApi.Remove([folder]);
  await CloudDiskApi.Restore([file, folder]);
  expect((await find('二次函数复习讲义.pdf')).parentFolderId).toBe(folder.id);

  await CloudDiskApi.Remove([folder]);
  await CloudDiskApi.DeleteCompletely([folder]);
  await CloudDiskApi.Restore([inner]);
  expect((await find('期中成绩统计.xlsx')).parentFolderId).toBe(folder.rootId);
  expect(await find('二次函数复习讲义.pdf')).toBeUndefined();

  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  expect(namesOf(await CloudDiskApi.TrashList({}, 1, 10))).toEqual(['重复的照片.jpg']);
});

test('a name may hold any sign that a query knows', async () => {
  await be(1);
  const { id } = await find('课件素材包.zip');
  const name = '第1&2课 = 50%+练习#A.zip';
  await CloudDiskApi.Rename({ id, name, type: 2 });
  expect((await find(name)).id).toBe(id);
});

test('a folder never moves into itself', async () => {
  await be(1);
  const [folder, below] = [await find('教学资料'), await find('初中数学')];
  await expect(CloudDiskApi.Move({ folderId: below.id, moveInfos: [folder], rootId: folder.rootId! })).rejects.toMatchObject(refused);
});
