import { NavigationRouteContext } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { connectSandbox } from '../../../sandbox/inProcess';
import { AuditApi } from '../../services/approvals/AuditApi';
import { onAppEvent } from '../../services/notices/appEvents';
import { setNotice } from '../../services/notices/notice';
import { StorageHelper } from '../../services/session/StorageHelper';
import { AuditDetailViews } from './AuditDetailViews';

const getRecord = AuditApi.getAuditedDetail;
const said: string[] = [];
const lists = jest.fn();
let closeToast: (() => void) | undefined;

beforeAll(() => {
  const text = (message: string, _seconds?: number, onClose?: () => void) => {
    said.push(message);
    closeToast = onClose;
  };
  setNotice({ text, fail: text, loading: () => () => {}, alert: jest.fn() });
  onAppEvent('AuditListScreenNeedChange', lists);
});

/** Opens the page for a person of the school; `reopen` is what the navigator does to a route that is open already. */
async function open(person: number, opened: object) {
  said.length = 0;
  lists.mockClear();
  const sandbox = connectSandbox();
  await StorageHelper.clear();
  await sandbox.signIn(person);
  let params: Record<string, any> = opened;
  let drawn = 0;
  const page = () => (
    <NavigationRouteContext.Provider key={drawn} value={{ key: 'detail', name: 'AuditDetailScreen', params }}>
      <AuditDetailViews navigation={navigation} requests={AuditApi} currentUserId={userInfo!.userId} />
    </NavigationRouteContext.Provider>
  );
  const setParams = (more: object) => {
    params = { ...params, ...more };
    act(() => view.rerender(page()));
  };
  const navigation = {
    navigate: jest.fn(),
    goBack: jest.fn(),
    setParams: (more: object) => void setTimeout(setParams, 0, more),
  };
  const view = render(page());
  /** Waits until the record is shown under its title. */
  const loaded = () =>
    waitFor(() => {
      const { procId } = sandbox.world.school.approvals.find(({ formId }) => formId === params.formId)!;
      screen.getByText(procId!);
      expect(params.titled).toEqual({ formId: params.formId, pageTitle: expect.any(String) });
    });
  await loaded();
  return {
    ...sandbox,
    navigation,
    title: () => params.pageTitle,
    reopen: async (more: object, anew: boolean) => {
      if (anew) drawn += 1;
      setParams(more);
      await loaded();
    },
  };
}

const buttons = () => ['拒绝', '同意', '撤销'].filter((name) => screen.queryByText(name)).join(' ');

test.each([
  ['whoever is asked decides', 1, 'approval-1', 'approving', '拒绝 同意'],
  ['one of several who sign together', 2, 'approval-2', 'approving', '拒绝 同意'],
  ['whoever has signed waits for the others', 3, 'approval-2', 'approving', ''],
  ['the applicant can withdraw', 1, 'approval-3', 'mineApprove', '撤销'],
  ['the applicant can withdraw what belongs to a business record', 1, 'approval-3', 'record', '撤销'],
  ['its approver only reads it there', 2, 'approval-3', 'record', ''],
  ['a record that may only be read', 2, 'approval-3', 'recordReadonly', ''],
  ['an approval that is over', 7, 'approval-4', 'mineApprove', ''],
])('%s', async (_, person, formId, type, expected) => {
  await open(person, { formId, type });
  expect(buttons()).toBe(expected);
});

test.each(['keeps', 'draws anew'])(
  'opened for another record, the page that the navigator %s decides that one, under its own title',
  async (does) => {
    const { navigation, title, reopen, world } = await open(1, { formId: 'approval-3', type: 'mineApprove', pageTitle: '我的出差' });
    const first = world.school.approvals[2].procId!;
    const { formId, procId, flowTaskList } = world.school.approvals[7];
    screen.getByText(first);
    await reopen({ formId, type: 'approving' }, does === 'draws anew');
    expect(screen.queryByText(first)).toBeNull();
    expect(title()).toBe('退费申请');
    fireEvent.click(screen.getByText('同意'));
    expect(navigation.navigate).toHaveBeenCalledWith('AuditOpinionScreen', {
      opinionType: 'approved',
      taskId: flowTaskList![1].taskId,
      procId,
      approveOpinion: false,
      suiteType: 'RefundApprove',
      isAwaited: expect.any(Function),
    });
  },
);

test('where two steps wait side by side, each is decided by its own people', async () => {
  const before = jest.spyOn(AuditApi, 'getAuditedDetail').mockImplementation(async ({ formId }) => {
    const record = await getRecord({ formId });
    const [first, second] = record.flowTaskList!;
    const waiting = { userId: 'u0002', userName: '李明', status: 'approving' } as const;
    return {
      ...record,
      flowTaskList: [
        { ...second, taskId: 'other' },
        { ...first, status: 'pending', taskId: 'own', candidateList: [waiting] },
      ],
    };
  });
  const { navigation } = await open(2, { formId: 'approval-1', type: 'approving' });
  fireEvent.click(screen.getByText('同意'));
  expect(navigation.navigate).toHaveBeenCalledWith('AuditOpinionScreen', expect.objectContaining({ taskId: 'own' }));
  before.mockRestore();
});

test('whoever was overtaken is offered no decision any more', async () => {
  const { navigation, world } = await open(1, { formId: 'approval-1', type: 'approving' });
  fireEvent.click(screen.getByText('同意'));
  const { isAwaited } = navigation.navigate.mock.lastCall[1];
  await act(async () => expect(await isAwaited()).toBe(true));
  world.school.approvals[0].status = 'cancel';
  await act(async () => expect(await isAwaited()).toBe(false));
  expect(buttons()).toBe('');
});

test('an applicant withdraws, and the lists hear of it', async () => {
  const { navigation, world } = await open(1, { formId: 'approval-3', type: 'mineApprove' });
  fireEvent.click(screen.getByText('撤销'));
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  expect(world.school.approvals[2].status).toBe('cancel');
  expect(lists).toHaveBeenCalledTimes(1);
});

test('whoever may not withdraw reads why, and stays', async () => {
  const { navigation } = await open(2, { formId: 'approval-3', type: 'mineApprove' });
  fireEvent.click(screen.getByText('撤销'));
  await waitFor(() => expect(said).toEqual(['只有发起人可以撤销']));
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(lists).not.toHaveBeenCalled();
});

test('a withdrawal that comes too late closes the page after its message, unless it is closed already', async () => {
  for (const stays of [true, false]) {
    const { navigation, world } = await open(1, { formId: 'approval-3', type: 'mineApprove' });
    world.school.approvals[2].status = 'approved';
    fireEvent.click(screen.getByText('撤销'));
    await waitFor(() => expect(said).toEqual(['该审批已结束，无法撤销']));
    if (!stays) cleanup();
    closeToast!();
    expect(lists).toHaveBeenCalledTimes(1);
    expect(navigation.goBack).toHaveBeenCalledTimes(stays ? 1 : 0);
    cleanup();
  }
});
