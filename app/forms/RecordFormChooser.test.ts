import { navigate, screenInFront } from '../navigation/NavigationService';
import { FormApi } from '../services/approvals/FormApi';
import { notice } from '../services/notices/notice';
import { StorageHelper } from '../services/session/StorageHelper';
import { ChoiceAlert } from '../ui/dialogs/ChoiceAlert';
import { RecordFormChooser } from './RecordFormChooser';

jest.mock('../navigation/NavigationService', () => ({ navigate: jest.fn(), screenInFront: jest.fn() }));
jest.mock('../ui/dialogs/ChoiceAlert', () => ({ ChoiceAlert: jest.fn() }));

const said = jest.mocked(notice.text);

const call = { id: 't1', name: '电话跟进' };
const visit = { id: 't2', name: '家访' };
const offer = (...templates: (typeof call)[]) => jest.spyOn(FormApi, 'getTemplates').mockResolvedValue(templates);

let isInFront = true;
jest.mocked(screenInFront).mockImplementation(() => ({ isInFront: () => isInFront }) as ReturnType<typeof screenInFront>);

const ROUTE = 'MyCustomerTrackRecord';

beforeEach(() => {
  jest.mocked(navigate).mockClear();
  jest.mocked(ChoiceAlert).mockClear();
  isInFront = true;
});

test.each([
  [{ recordId: 'p1' }, { recordId: 'p1' }],
  [{ callRecordId: 'c1' }, { recordId: 'c1', callRecordId: 'c1' }],
])('the only form opens at once (%j)', async (request, params) => {
  offer(call);
  await new RecordFormChooser({ routeId: ROUTE }).addRecordHandle(request);
  expect(navigate).toHaveBeenCalledWith(
    'FormDetailScreen',
    expect.objectContaining({ formId: 't1', routeId: ROUTE, parentId: 'MyCustomer', ...params }),
  );
  expect(ChoiceAlert).not.toHaveBeenCalled();
});

test('of several forms the one chosen last is marked, and only what is marked opens', async () => {
  await StorageHelper.set(ROUTE, 'gone');
  offer(call, visit);
  const chooser = new RecordFormChooser({}, [ROUTE]);
  await new Promise(process.nextTick);
  await chooser.addRecordHandle({ routeId: ROUTE });
  const [dialog] = jest.mocked(ChoiceAlert).mock.lastCall!;
  expect(dialog.data).toEqual([
    { ...call, checked: false },
    { ...visit, checked: false },
  ]);
  dialog.onPress(undefined);
  expect(navigate).not.toHaveBeenCalled();

  dialog.onChoose!(dialog.data[1]);
  const next = new RecordFormChooser({}, [ROUTE]);
  await new Promise(process.nextTick);
  await next.addRecordHandle({ routeId: ROUTE });
  expect(jest.mocked(ChoiceAlert).mock.lastCall![0].data.map(({ checked }) => checked)).toEqual([false, true]);
});

test('without a form the user is told so; whoever has gone on meanwhile stays there', async () => {
  offer();
  await new RecordFormChooser().addRecordHandle({ routeId: ROUTE });
  expect(said).toHaveBeenCalledWith('请在电脑端添加表单模板');
  offer(call);
  isInFront = false;
  await new RecordFormChooser().addRecordHandle({ routeId: ROUTE });
  expect(navigate).not.toHaveBeenCalled();
});
