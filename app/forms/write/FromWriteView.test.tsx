import { Provider } from '@ant-design/react-native';
import { act, cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { FormTemplateModel, PlannedTask } from '../../services/approvals/FormApi';
import { notice } from '../../services/notices/notice';
import { getComponentSettings } from '../template';
import type { TemplateItem } from '../template/settings';
import type { FormFillResult, FormRequests } from './contract';
import type { FormWriteOptions } from './FormWriteStore';
import { FromWriteView } from './FromWriteView';

// Forms are many rows, and a busy machine takes its time to draw them.
configure({ asyncUtilTimeout: 20_000 });
jest.setTimeout(60_000);

jest.mock('../../ui/views/AskToLeave', () => ({ AskToLeave: () => null }));

const drawn: string[] = [];
jest.mock('../rows/TextEntry', () => {
  const actual = jest.requireActual('../rows/TextEntry');
  const TextEntry = (props: any) => {
    drawn.push(props.accessibilityLabel);
    return actual.TextEntry(props);
  };
  return { ...actual, TextEntry };
});

const said = jest.mocked(notice.text);

const item = (kind: string, id: string, props: object = {}) => getComponentSettings(kind, { id, label: id, ...props }) as TemplateItem;

const person = (userId: string) => ({ userId, userName: userId });
const decides = (...ids: string[]): PlannedTask => ({ taskType: 'one', candidateList: ids.map(person) });
const told = (...ids: string[]): PlannedTask => ({ taskType: 'copy', chooseCopyer: true, candidateList: ids.map(person) });

const modelOf = (items: TemplateItem[], conditions: string[]): FormTemplateModel => ({
  formTemplate: {
    flowFormTemplate: {
      id: 'f1',
      name: '表单',
      body: JSON.stringify(items),
      conditionComponents: JSON.stringify(conditions.map((id) => ({ id }))),
      approvalComponents: 'null',
    },
  },
  procTemplate: { templateKey: 'p1', body: '{"childNode":{}}' } as FormTemplateModel['procTemplate'],
});

/** Replies about the process come when the test lets them. */
async function open(
  items: TemplateItem[],
  conditions: string[] = [],
  props: Partial<FormWriteOptions> = {},
  replies: Partial<FormRequests> = {},
) {
  const asked: { values: Record<string, any>; answer: (tasks: PlannedTask[]) => Promise<void> }[] = [];
  const results: FormFillResult[] = [];
  const navigate = jest.fn();
  const requests = {
    getFormModel: async () => modelOf(items, conditions),
    getAddress: async () => [],
    getOwnName: async () => '王静',
    ...replies,
    getPreviewProModel: (formValue) =>
      new Promise((resolve) => {
        const values = Object.fromEntries(formValue.map(({ id, value }) => [id, value]));
        asked.push({ values, answer: (flowTaskList) => act(async () => resolve({ flowTaskList })) });
      }),
  } as Partial<FormRequests> as FormRequests;
  render(
    <Provider>
      <FromWriteView
        formId="f1"
        info={{ userId: 'u1', phone: '' }}
        navigation={{ navigate, goBack() {} }}
        requests={requests}
        callBack={(result) => results.push(result)}
        {...props}
      />
    </Provider>,
  );
  await screen.findByText('提交');
  return { asked, results, navigate };
}

const type = (label: string, text: string) => fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
const submit = () => act(async () => void fireEvent.click(screen.getByText('提交')));

beforeEach(() => said.mockClear());

test('what is missing or wrong is named, and nothing is handed over before it is there', async () => {
  const { results, asked } = await open([
    item('Input', '标题'),
    item('Input', '邮箱', { format: 'email', required: false }),
    item('VkImagePicker', '照片', { required: false }),
    item('Leave', 'leave'),
  ]);
  await asked[0].answer([]);
  await submit();
  expect(said).toHaveBeenLastCalledWith('请填写标题');
  type('标题', '出游');
  type('邮箱', 'a');
  await submit();
  expect(said).toHaveBeenLastCalledWith('邮箱：请输入正确的邮箱号码');
  type('邮箱', '');
  await submit();
  expect(said).toHaveBeenLastCalledWith('请假缺少请假类型');
  expect(results).toEqual([]);
});

test('of an application the row that is missing is named', async () => {
  const { asked } = await open([item('Travel', 'travel')]);
  await asked[0].answer([]);
  await submit();
  expect(said).toHaveBeenLastCalledWith('出差缺少出差事由');
  type('出差事由', '走访合作学校');
  await submit();
  expect(said).toHaveBeenLastCalledWith('出差缺少出发城市');
  fireEvent.click(screen.getByText('+ 增加行程'));
  await submit();
  expect(said).toHaveBeenLastCalledWith('出差缺少行程1的出发城市');
});

test('a row that nobody can fill in is asked for again when the form is handed in', async () => {
  const getUser = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ entryTime: '2023-09-01' });
  const { asked } = await open([item('Resignation', 'resignation')], [], {}, { getUser });
  await asked[0].answer([]);
  await submit();
  expect(said).toHaveBeenLastCalledWith('离职缺少预计离职日期');
  screen.getByText('2023-09-01');
});

test('whoever leaves while the form is handed in is told of nothing', async () => {
  await open([item('Input', '标题')]);
  fireEvent.click(screen.getByText('提交'));
  await act(async () => cleanup());
  expect(said).not.toHaveBeenCalled();
});

test('the steps handed over belong to the values handed over', async () => {
  const { results, asked } = await open([item('VkAmount', '金额')], ['金额']);
  expect(asked).toEqual([]);
  type('金额', '50');
  await waitFor(() => expect(asked).toHaveLength(1));
  type('金额', '1200');
  await submit();
  expect(asked.map(({ values }) => values.金额)).toEqual(['50', '1200']);
  await asked[0].answer([decides('张')]);
  expect(results).toEqual([]);
  await asked[1].answer([decides('张'), decides('王')]);
  expect(results).toEqual([
    {
      startUserName: '王静',
      templateId: 'f1',
      templateKey: 'p1',
      formValues: [{ id: '金额', componentName: 'VkAmount', value: { money: '1200', upper: true } }],
      tasks: [decides('张'), decides('王')],
      suiteType: '',
    },
  ]);
});

test('a second tap hands nothing over again; after a refusal the others who decide by now are asked for', async () => {
  const refusals: (() => void)[] = [];
  const callBack = jest.fn(() => new Promise<void>((resolve) => refusals.push(resolve)));
  const { asked } = await open([item('Input', '事由', { initialValue: '家访' })], [], { callBack });
  await asked[0].answer([decides('张')]);
  await submit();
  await submit();
  expect(callBack).toHaveBeenCalledTimes(1);
  await act(async () => refusals[0]());
  await asked[1].answer([decides('王')]);
  await submit();
  expect(callBack).toHaveBeenLastCalledWith(expect.objectContaining({ tasks: [decides('王')] }));
});

test('a range of dates and a number that is 0 decide, too', async () => {
  const range = ['2027/03/12 08:30', '2027/03/12 16:30', '8小时'];
  const items = [
    item('VkDateRange', '期间', { label: ['开始', '结束'] }),
    item('VkCalculate', '合计', { formula: [0] }),
    item('Input', '说明', { required: false }),
  ];
  const { asked } = await open(items, ['期间', '合计', '说明'], { fillData: { formValue: [{ id: '期间', value: range }], tasks: [] } });
  const [start, end] = range.map((text) => new Date(text));
  expect(asked.map(({ values }) => values)).toEqual([{ 期间: [start, end, '8小时'], 合计: 0, 说明: '' }]);
});

test('whoever the user added or removed among the copies stays so with another process', async () => {
  const { results, asked, navigate } = await open([item('Input', '事由')], ['事由']);
  type('事由', '一');
  await waitFor(() => expect(asked).toHaveLength(1));
  await asked[0].answer([decides('张'), told('财务', '前台')]);
  fireEvent.click(screen.getByLabelText('添加抄送人'));
  const [, { selectedContacts, callBack }] = navigate.mock.lastCall!;
  expect(selectedContacts).toEqual(['财务', '前台'].map((name) => ({ userId: name, name, selected: true })));
  act(() => callBack([selectedContacts[0], { userId: '李', name: '李' }]));
  type('事由', '二');
  await submit();
  await asked[1].answer([decides('王'), told('财务', '前台')]);
  expect(results[0].tasks).toEqual([decides('王'), told('财务', '李')]);
});

test('an added copy stays right when another process comes while the copies are chosen', async () => {
  const { results, asked, navigate } = await open([item('Input', '事由')], ['事由']);
  type('事由', '一');
  await waitFor(() => expect(asked).toHaveLength(1));
  await asked[0].answer([decides('张'), told('财务')]);
  type('事由', '二');
  await waitFor(() => expect(asked).toHaveLength(2));
  fireEvent.click(screen.getByLabelText('添加抄送人'));
  const [, { selectedContacts, callBack }] = navigate.mock.lastCall!;
  await asked[1].answer([decides('王'), told('前台')]);
  act(() => callBack([...selectedContacts, { userId: '李', name: '李' }]));
  await submit();
  expect(results[0].tasks).toEqual([decides('王'), told('前台', '李')]);
});

test('a form filled in before has its values and its copies', async () => {
  const fillData = { formValue: [{ id: '事由', value: '家访' }], tasks: [decides('张'), told('财务', '李')] };
  const { results, asked } = await open([item('Input', '事由')], ['事由'], { fillData });
  await asked[0].answer([decides('张'), told('财务')]);
  await submit();
  expect(results[0]).toMatchObject({ formValues: [{ value: '家访' }], tasks: fillData.tasks });
});

test('a keystroke draws its own row', async () => {
  await open(Array.from({ length: 80 }, (_, index) => item('Input', `第${index}项`)));
  // The page draws its rows once more when the toast of the load has gone.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  drawn.length = 0;
  type('第40项', '一');
  expect(drawn).toEqual(['第40项']);
});
