import { connectSandbox } from '../../../../sandbox/inProcess';
import { onAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { AuditOpinionStore } from './AuditOpinionStore';

const mockClose = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn(), screenInFront: () => ({ goBack: () => mockClose() }) }));

const said = jest.mocked(notice.text);
const lists = jest.fn();
onAppEvent('AuditListScreenNeedChange', lists);

/** The head of the school decides on a request for leave. */
async function open() {
  const { world, signIn } = connectSandbox();
  await signIn(1);
  const [approval] = world.school.approvals;
  const [, task] = approval.flowTaskList!;
  const [leave, isAwaited] = [jest.fn(), jest.fn(async () => true)];
  const { procId } = approval;
  const store = new AuditOpinionStore({ procId, taskId: task.taskId, opinionType: 'approved', isAwaited }, leave);
  return { approval, decision: task.candidateList![0], leave, isAwaited, store };
}

beforeEach(() => jest.clearAllMocks());

test('an opinion is sent without what surrounds it, also when the picker handed back nobody', async () => {
  const { approval, decision, leave, store } = await open();
  store.onInputChange(' \u00a0好好\\n休息\n早日康复\n');
  store.setContacts([{ userId: 'u0009', name: '周婷' }]);
  store.setContacts();
  await store.sendAuditOptionRequest();
  expect(decision).toMatchObject({ status: 'approved', remark: '好好休息\n早日康复' });
  expect(decision.sharePersonList).toBeUndefined();
  expect(approval.status).toBe('approved');
  expect(leave).toHaveBeenCalledTimes(1);
  expect(lists).toHaveBeenCalledTimes(1);
});

test('a refusal is told, once, and the opinion stays for another try while the approval waits for it', async () => {
  const { approval, leave, isAwaited, store } = await open();
  approval.status = 'cancel';
  await store.sendAuditOptionRequest();
  expect(said.mock.calls).toEqual([['陈思雨已撤销该申请']]);
  expect(lists).toHaveBeenCalledTimes(1);
  expect(mockClose).not.toHaveBeenCalled();
  isAwaited.mockResolvedValue(false);
  await store.sendAuditOptionRequest();
  expect(mockClose).toHaveBeenCalledTimes(1);
  expect(leave).not.toHaveBeenCalled();
});

test('a second tap changes nothing', async () => {
  const { isAwaited, leave, store } = await open();
  isAwaited.mockResolvedValue(false);
  await Promise.all([store.sendAuditOptionRequest(), store.sendAuditOptionRequest()]);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(mockClose).not.toHaveBeenCalled();
});

test('fifty emoji fit, typed one after the other, and no more', async () => {
  const { decision, store } = await open();
  while (store.text.length + 2 <= store.maxLength) store.onInputChange(`${store.text}👍`);
  await store.sendAuditOptionRequest();
  expect(decision.remark).toBe('👍'.repeat(50));
});
