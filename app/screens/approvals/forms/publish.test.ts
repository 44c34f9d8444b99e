import { AxiosError } from 'axios';
import { onAppEvent } from '../../../services/appEvents';
import { FormApi } from '../../../services/approvals/FormApi';
import { type Notice, setNotice } from '../../../services/notice';
import { publish } from './publish';

jest.mock('../../../ui/loading', () => ({ showLoading: () => () => {} }));
jest.mock('../../../ui/attempt', () => ({ showSuccess: async () => {} }));

const page = { goBack: jest.fn() };

const said = jest.fn((_text: string, _seconds: number, onClose: () => void) => onClose());
setNotice({ text: said } as Partial<Notice> as Notice);

const refusal = (code: number) => new AxiosError('', '', undefined, undefined, { data: { code, message: '模板已停用' } } as never);

const result = { templateId: 't1', templateKey: 'k1', formValues: [], tasks: [], suiteType: 'Leave' };
const params = { name: '王静', routeId: 'MyCustomerTrackRecord', parentId: 'MyCustomer', recordId: 'p1', callBack: jest.fn() };

const refreshed = jest.fn();
onAppEvent('refreshMyCustomerTrackRecord', refreshed);

beforeEach(() => {
  for (const mock of [said, page.goBack, refreshed, params.callBack]) mock.mockClear();
});

test('a submitted record is told to its lists and to whoever asked for it', async () => {
  const send = jest.spyOn(FormApi, 'publishForm').mockResolvedValue(undefined);
  await publish(params, result, page);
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
  await publish(params, result, page);
  expect(said).toHaveBeenCalledTimes(times);
  expect(page.goBack).toHaveBeenCalledTimes(times);
  expect(refreshed).not.toHaveBeenCalled();
});
