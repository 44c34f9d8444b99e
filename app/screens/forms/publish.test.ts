import { AxiosError } from 'axios';
import { screenInFront } from '../../navigation/NavigationService';
import { onAppEvent } from '../../services/appEvents';
import { FormApi } from '../../services/FormApi';
import { setNotice, type Notice } from '../../services/notice';
import { publish } from './publish';

jest.mock('../../navigation/NavigationService', () => ({ screenInFront: jest.fn() }));
jest.mock('../../ui/loading', () => ({ showLoading: () => () => {} }));
jest.mock('../../ui/attempt', () => ({ showSuccess: async () => {} }));

let isInFront = true;
const goBack = jest.fn();
jest
  .mocked(screenInFront)
  .mockImplementation(
    () => ({ goBack: () => void (isInFront && goBack()) }) as Partial<ReturnType<typeof screenInFront>> as ReturnType<typeof screenInFront>,
  );

const said = jest.fn((_text: string, _seconds: number, onClose: () => void) => onClose());
setNotice({ text: said } as Partial<Notice> as Notice);

const refusal = (code: number) => new AxiosError('', '', undefined, undefined, { data: { code, message: '模板已停用' } } as never);

const result = { templateId: 't1', templateKey: 'k1', formValues: [], tasks: [], suiteType: 'Leave' };
const params = { name: '王静', routeId: 'MyCustomerTrackRecord', parentId: 'MyCustomer', recordId: 'p1', callBack: jest.fn() };

const refreshed = jest.fn();
onAppEvent('refreshMyCustomerTrackRecord', refreshed);

beforeEach(() => {
  for (const mock of [said, goBack, refreshed, params.callBack]) mock.mockClear();
  isInFront = true;
});

test('a submitted record is told to its lists and to whoever asked for it', async () => {
  const send = jest.spyOn(FormApi, 'publishForm').mockResolvedValue(undefined);
  await publish(params, result);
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
  expect(goBack).toHaveBeenCalled();
});

test('whoever went on while the form was sent stays there, and the lists hear of it all the same', async () => {
  jest.spyOn(FormApi, 'publishForm').mockImplementation(async () => void (isInFront = false));
  await publish(params, result);
  expect(refreshed).toHaveBeenCalled();
  expect(goBack).not.toHaveBeenCalled();
});

test.each([
  ['left to the page closes it with the reason', 4, 1],
  ['told already leaves everything as it was filled in', 1, 0],
])('a refusal that is %s', async (_, code, times) => {
  jest.spyOn(FormApi, 'publishForm').mockRejectedValue(refusal(code));
  await publish(params, result);
  expect(said).toHaveBeenCalledTimes(times);
  expect(goBack).toHaveBeenCalledTimes(times);
  expect(refreshed).not.toHaveBeenCalled();
});
