import { formRequests } from '../../../forms/write/contract';
import { screenInFront } from '../../../navigation/NavigationService';
import type { FormTemplateModel, PlannedTask } from '../../../services/approvals/FormApi';
import { onAppEvent } from '../../../services/notices/appEvents';
import { FormPreviewStore } from './FormPreviewStore';

jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: jest.fn() }));

const navigate = jest.fn();
jest.mocked(screenInFront).mockReturnValue({ navigate } as Partial<ReturnType<typeof screenInFront>> as ReturnType<typeof screenInFront>);

const field = (id: string) => ({ id, componentName: 'Input', label: id });
const decides = (name: string): PlannedTask => ({ taskType: 'one', candidateList: [{ userId: name, userName: name }] });
const told = (...names: string[]): PlannedTask => ({
  taskType: 'copy',
  chooseCopyer: true,
  candidateList: names.map((name) => ({ userId: name, userName: name })),
});

const answers: ((tasks: PlannedTask[]) => void)[] = [];
const ask = jest
  .spyOn(formRequests, 'getPreviewProModel')
  .mockImplementation(() => new Promise((resolve) => void answers.push((flowTaskList) => resolve({ flowTaskList }))));
const answer = async (question: number, ...tasks: PlannedTask[]) => {
  answers[question](tasks);
  await new Promise(process.nextTick);
};

let stopListening = () => {};

/** The store as its screen has it. */
async function open(conditions: string[], approvals: string[], childNode: object | undefined = {}) {
  const items = [...conditions, ...approvals, '其他'].map((id) => ({ componentName: 'Input', props: { id, label: id } }));
  jest.spyOn(formRequests, 'getFormModel').mockResolvedValue({
    formTemplate: {
      flowFormTemplate: {
        id: 'f1',
        name: '报销',
        body: JSON.stringify(items),
        conditionComponents: JSON.stringify(conditions.map(field)),
        approvalComponents: approvals.length ? JSON.stringify(approvals.map(field)) : 'null',
      },
    },
    procTemplate: { templateKey: 'k1', body: JSON.stringify({ childNode }) },
  } as FormTemplateModel);
  const store = new FormPreviewStore({ formId: 'f1' }, () => {});
  stopListening();
  stopListening = onAppEvent('elementName', store.getProlInstance);
  await store.initData();
  return store;
}

beforeEach(() => {
  globalThis.userInfo = { userId: 'u1', name: '王静', phone: '' } as typeof userInfo;
  ask.mockClear();
  answers.length = 0;
});

test('a process that depends on nothing is asked for once, and one without anybody never', async () => {
  const store = await open([], []);
  store.onChange('其他', 'a');
  expect(ask).toHaveBeenCalledTimes(1);
  await open([], [], null as never);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('persons that a field names are asked for once it names them', async () => {
  const store = await open(['金额'], ['审批人']);
  store.onChange('金额', '50');
  expect(ask).not.toHaveBeenCalled();
  store.onChange('审批人', '李明');
  expect(ask.mock.lastCall![0]).toEqual(
    expect.arrayContaining([
      { id: '金额', value: '50' },
      { id: '审批人', value: '李明' },
    ]),
  );
});

test('the process of the newest values stays, also when an earlier one is answered later', async () => {
  const store = await open(['金额'], []);
  store.onChange('金额', '');
  expect(ask).not.toHaveBeenCalled();
  store.onChange('金额', '5');
  store.onChange('金额', '5000');
  await answer(1, decides('王静'));
  await answer(0, decides('张晓慧'));
  expect(store.data.map(({ approvalData }) => approvalData![0].userName)).toEqual(['王静']);
});

test('whoever is chosen gets the copy in place of the others; with nobody chosen, nobody does', async () => {
  const store = await open([], []);
  await answer(0, decides('王静'), told('谢佳琪'));
  const choose = (persons?: object[]) => store.addContacts(({ callBack }: any) => callBack(persons));
  choose([{ userId: 'u2', name: '李明' }]);
  expect(store.data[1].approvalData).toEqual([{ userId: 'u2', userName: '李明' }]);
  choose();
  expect(store.data[1].approvalData).toEqual([]);
});

test('a form that is not there leads to the conversations', async () => {
  jest.spyOn(formRequests, 'getFormModel').mockRejectedValue(Object.assign(new Error(), { isAxiosError: true }));
  await new FormPreviewStore({ formId: 'gone' }, () => {}).initData();
  expect(navigate).toHaveBeenCalledWith('ChatHomeScreen');
});
