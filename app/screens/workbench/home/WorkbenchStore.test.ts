import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { ResponseErrorCode } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { WorkbenchStore } from './WorkbenchStore';

/** Works for 朝阳校区 and, under another name, for 晨星艺术中心. */
const CHEN = 5;
const [CAMPUS, ART_CENTRE] = [0, 1];

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  globalThis.errorReport = async () => {};
  await StorageHelper.clear();
  sandbox = connectSandbox();
});

async function open(person: number) {
  await sandbox.signIn(person);
  const store = new WorkbenchStore();
  await store.fetchData();
  return store;
}

const seen = ({ organisations, desk }: WorkbenchStore) => ({
  organisation: organisations.currentOrgName,
  mayDecide: desk!.routers.some(({ children }) => children.some(({ id }) => id === 'MyPending')),
  seesShared: desk!.routers.some(({ children }) => children.some(({ id }) => id === 'ShareMe')),
  hasForms: desk!.formDatas.length > 0,
});
const campus = { organisation: '朝阳校区', mayDecide: true, seesShared: true, hasForms: true };
const artCentre = { organisation: '晨星艺术中心', mayDecide: true, seesShared: false, hasForms: false };

test('what the last organisation allowed is gone at once, also when its replies come late', async () => {
  const store = await open(CHEN);
  expect(seen(store)).toEqual(campus);

  const answer = answerRequest;
  let sent = 0;
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => (deliver = resolve));
  globalThis.answerRequest = async (config) => {
    const reply = await answer(config);
    sent += 1;
    await delivery;
    return reply;
  };
  const late = store.headerInfoChoose(CAMPUS);
  while (sent < 5) await new Promise((resolve) => setTimeout(resolve));
  globalThis.answerRequest = answer;

  const chosen = store.headerInfoChoose(ART_CENTRE);
  expect(seen(store)).toEqual({ ...artCentre, mayDecide: false });
  await chosen;
  deliver();
  await late;
  expect(seen(store)).toEqual(artCentre);
});

test('a switch on another screen is followed when the workbench comes to the front', async () => {
  const store = await open(CHEN);
  await TenantEnv.switchOrgId(store.organisations.orgs[ART_CENTRE].id);
  await store.fetchData();
  expect(seen(store)).toEqual(artCentre);
});

test.each([
  ['user/env', undefined],
  ['tenant/route/me', false],
])('when %s fails nothing is called missing, and the next visit loads everything', async (path, isLoaded) => {
  control(sandbox.world).failures.push({ path, times: 1, status: 500, body: {} });
  const store = new WorkbenchStore();
  await sandbox.signIn(CHEN);
  await expect(store.fetchData()).rejects.toThrow();
  expect(store.organisations.hasNone).toBe(false);
  expect([store.desk?.isLoaded, store.isMissing]).toEqual([isLoaded, true]);
  await store.fetchData();
  expect(store.isMissing).toBe(false);
  expect(seen(store)).toEqual(campus);
});

test('somebody who has nothing to do with personnel, approvals and forms still gets their functions, and is told of no missing right', async () => {
  const body = { code: ResponseErrorCode.SUB_ADMIN_AUTH };
  for (const path of ['personnelAgency/count', 'approve/Vague/count', 'form/self'])
    control(sandbox.world).failures.push({ path, times: Infinity, status: 400, body });
  const tell = jest.spyOn(notice, 'text').mockClear();
  const store = await open(CHEN);
  await store.fetchData();
  expect(seen(store)).toEqual({ ...campus, hasForms: false });
  expect(tell).not.toHaveBeenCalled();
});

test('functions need no counts, roles or forms, but without them nobody says that somebody has none', async () => {
  for (const path of ['personnelAgency/count', 'approve/Vague/count', 'form/self', 'role/level/me'])
    control(sandbox.world).failures.push({ path, times: 1, status: 500, body: {} });
  const store = await open(CHEN);
  expect([seen(store), store.desk!.roles]).toEqual([{ ...campus, hasForms: false }, undefined]);
  await store.fetchData();
  expect([seen(store), store.desk!.roles!.length]).toEqual([campus, expect.any(Number)]);

  control(sandbox.world).failures.push({ path: 'form/self', times: 1, status: 500, body: {} });
  await sandbox.signIn(33);
  const idle = new WorkbenchStore();
  await expect(idle.fetchData()).rejects.toThrow();
  expect(idle.isMissing).toBe(true);
});

test('somebody without functions, and somebody without an institution', async () => {
  const { desk, organisations } = await open(33);
  expect([organisations.hasNone, desk!.isLoaded, desk!.routers, desk!.formDatas]).toEqual([false, true, [], []]);

  await sandbox.signIn(41);
  const alone = new WorkbenchStore();
  await expect(alone.fetchData()).rejects.toThrow();
  expect([alone.organisations.hasNone, alone.desk]).toEqual([true, undefined]);
});

test.each<[string, (store: WorkbenchStore) => unknown]>([
  ['is told', (store) => store.envChangedNoticeCallback(UserEnvChangedType.badge)],
  ['comes back', (store) => store.fetchData()],
])('a decision that was made brings the badge down as soon as the workbench %s', async (_title, notice) => {
  const store = await open(1);
  const badge = () => store.desk!.routers.flatMap(({ children }) => children).find(({ id }) => id === 'MyPending')!.badge;
  const before = badge()!;
  const own = sandbox.world.school.approvals.find(
    ({ status, flowTaskList }) =>
      status === 'pending' &&
      flowTaskList?.some((task) => task.status === 'pending' && task.candidateList?.some(({ userId }) => userId === 'u0001')),
  )!;
  own.status = 'cancel';
  own.flowTaskList = [];
  await notice(store);
  expect(badge()).toBe(before - 1);
});
