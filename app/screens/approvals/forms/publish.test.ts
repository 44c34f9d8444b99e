import { AxiosError } from 'axios';
import { AuditApi } from '../../../services/approvals/AuditApi';
import { FormApi, type PlannedTask } from '../../../services/approvals/FormApi';
import { ResponseErrorCode } from '../../../services/http/refusal';
import { onAppEvent } from '../../../services/notices/appEvents';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { publisher } from './publish';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));

const page = { goBack: jest.fn(), replaceBy: jest.fn() };

const said = jest.fn((_text: string, _seconds?: number, onClose?: () => void) => onClose?.());
setNotice({ text: said } as Partial<Notice> as Notice);

const refusal = (code: number) => new AxiosError('', '', undefined, undefined, { data: { code, message: '模板已停用' } } as never);

const result = { templateId: 't1', templateKey: 'k1', formValues: [], tasks: [], suiteType: 'Leave' };
const params = { name: '王静', routeId: 'MyCustomerTrackRecord', parentId: 'MyCustomer', recordId: 'p1', callBack: jest.fn() };

const refreshed = jest.fn();
onAppEvent('refreshMyCustomerTrackRecord', refreshed);

beforeEach(() => {
  for (const mock of [said, page.goBack, refreshed, params.callBack]) mock.mockClear();
  jest.spyOn(FormApi, 'getRecodeList').mockResolvedValue({ total: 0, data: [] });
});

test('a submitted record is told to its lists and to whoever asked for it', async () => {
  const send = jest.spyOn(FormApi, 'publishForm').mockResolvedValue(undefined);
  await publisher(params, page)(result);
  const submission = {
    templateId: 't1',
    startUserName: '王静',
    formInstFuncRelDto: { funcSecondId: 'MyCustomer', funcSubId: 'MyCustomerTrackRecord', recordId: 'p1' },
    templateKey: 'k1',
    formValue: [],
    tasks: [],
    suiteType: 'Leave',
  };
  expect(send).toHaveBeenCalledWith(submission);
  expect(params.callBack).toHaveBeenCalledWith(submission);
  expect(refreshed).toHaveBeenCalled();
  expect(page.goBack).toHaveBeenCalled();
});

test.each([
  ['left to the page closes it with the reason', 4, 1],
  ['told already leaves everything as it was filled in', 1, 0],
])('a refusal that is %s', async (_, code, times) => {
  jest.spyOn(FormApi, 'publishForm').mockRejectedValue(refusal(code));
  await publisher(params, page)(result);
  expect(said).toHaveBeenCalledTimes(times);
  expect(page.goBack).toHaveBeenCalledTimes(times);
  expect(refreshed).not.toHaveBeenCalled();
});

test('whoever may submit a form but not see earlier ones is not told so; after a lost reply only they can tell whether to send it again', async () => {
  const send = jest.spyOn(FormApi, 'publishForm').mockReset().mockRejectedValueOnce(new AxiosError('timeout')).mockResolvedValue(undefined);
  jest.mocked(FormApi.getRecodeList).mockRestore();
  const publish = publisher(params, page);
  globalThis.answerRequest = async (config) => {
    throw new AxiosError('', 'ERR_NETWORK', config);
  };
  await publish(result);
  expect(said.mock.calls.map(([text]) => text)).toEqual(['网络错误']);
  expect(send).not.toHaveBeenCalled();
  globalThis.answerRequest = async (config) => {
    const response = { status: 400, data: { code: ResponseErrorCode.SUB_ADMIN_AUTH }, statusText: '', headers: {}, config };
    throw new AxiosError('', 'ERR_BAD_REQUEST', config, undefined, response);
  };
  await publish(result);
  await publish(result);
  expect(said).toHaveBeenCalledTimes(1);
  expect(send).toHaveBeenCalledTimes(1);
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(send).toHaveBeenCalledTimes(2);
  expect(page.goBack).toHaveBeenCalledTimes(1);
});

test('a request for leave whose reply got lost is not made a second time: what was corrected since is told to be withdrawn first', async () => {
  globalThis.userInfo = { userId: 'u1', name: '王静' } as typeof userInfo;
  const tasks = [{ taskType: 'one', candidateList: [] } as PlannedTask];
  const remark = (value: string) => ({ ...result, tasks, formValues: [{ id: 'remark', componentName: 'Input', value }] });
  const made = [{ formId: 'old', body: '[]' }];
  const list = jest.spyOn(AuditApi, 'getMineAuditList');
  list.mockImplementation(async () => ({ total: made.length, data: made }) as never);
  jest.spyOn(AuditApi, 'getAuditedDetail').mockImplementation(async ({ formId }) => made.find((one) => one.formId === formId) as never);
  const send = jest.spyOn(FormApi, 'publishForm').mockImplementation(async ({ formValue }) => {
    made.push({ formId: 'new', body: JSON.stringify([{ id: 'ProcId', value: '7' }, ...formValue]) });
    list.mockRejectedValueOnce(new AxiosError('offline'));
    throw new AxiosError('timeout');
  });
  send.mockClear();
  const publish = publisher({}, page);
  await publish(remark('发烧'));
  expect(page.goBack).not.toHaveBeenCalled();
  await publish(remark('感冒发烧'));
  expect(send).toHaveBeenCalledTimes(1);
  expect(said).toHaveBeenCalledTimes(1);
  expect(page.replaceBy).toHaveBeenCalledWith('AuditDetailScreen', expect.objectContaining({ formId: 'new' }));
});

test('a form that nobody decides on is found nowhere: after a lost reply it is sent again only if the user says so', async () => {
  const send = jest.spyOn(FormApi, 'publishForm').mockReset().mockRejectedValueOnce(new AxiosError('timeout')).mockResolvedValue(undefined);
  const publish = publisher({}, page);
  await publish(result);
  await publish(result);
  expect(send).toHaveBeenCalledTimes(1);
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await new Promise((resolve) => setTimeout(resolve));
  expect(send).toHaveBeenCalledTimes(2);
  expect(page.goBack).toHaveBeenCalledTimes(1);
});
