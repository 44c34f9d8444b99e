import { AxiosError } from 'axios';
import { openAbove } from '../../../navigation/NavigationService';
import { FormApi } from '../../../services/approvals/FormApi';
import { onAppEvent } from '../../../services/notices/appEvents';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { publisher } from './publish';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));
jest.mock('../../../navigation/NavigationService', () => ({ openAbove: jest.fn() }));

const page = { goBack: jest.fn() };

const said = jest.fn((_text: string, _seconds?: number, onClose?: () => void) => onClose?.());
setNotice({ text: said } as Partial<Notice> as Notice);

const refusal = (code: number) => new AxiosError('', '', undefined, undefined, { data: { code, message: '模板已停用' } } as never);

const result = { startUserName: '王静', templateId: 't1', templateKey: 'k1', formValues: [], tasks: [], suiteType: 'Leave' };
const params = { routeId: 'MyCustomerTrackRecord', parentId: 'MyCustomer', recordId: 'p1', callBack: jest.fn() };

const refreshed = jest.fn();
onAppEvent('refreshMyCustomerTrackRecord', refreshed);

beforeEach(() => {
  for (const mock of [said, page.goBack, refreshed, params.callBack]) mock.mockClear();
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

test('after a lost reply the lists load anew, and the next try asks first; looking opens the list above the form', async () => {
  const lost = new AxiosError('timeout', 'ECONNABORTED', { mayArrive: true } as never);
  const send = jest.spyOn(FormApi, 'publishForm').mockReset().mockRejectedValueOnce(lost).mockResolvedValue(undefined);
  const publish = publisher(params, page);
  await publish(result);
  expect([refreshed, params.callBack, page.goBack].map((mock) => mock.mock.calls.length)).toEqual([1, 1, 0]);
  const again = publish(result);
  jest.mocked(ModalAlert).mock.lastCall![0].third!.onPress();
  await again;
  expect(openAbove).toHaveBeenCalledWith('ParentDetailFollowRecordListScreen', { id: 'p1', type: 'MyCustomerTrackRecord' });
  expect(send).toHaveBeenCalledTimes(1);
  const last = publish(result);
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await last;
  expect(send).toHaveBeenCalledTimes(2);
  expect(page.goBack).toHaveBeenCalledTimes(1);
});
