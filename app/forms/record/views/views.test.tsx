import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { componentsInfo } from '../../template';
import { FormComponentName } from '../FormComponentName';
import { ContentItem } from './ContentItem';
import { FormContentFold } from './FormContentFold';
import { PreviewContext } from './PreviewContext';
import { sizeText } from './sizeText';

/** What a record shows of an entry, without the labels' colons. */
function read(componentName: string, value: unknown, props: object = {}) {
  const { container, unmount } = render(
    <ContentItem formId="F1" item={{ value, setting: { componentName, props: { label: '项目', ...props } } }} />,
  );
  const text = container.textContent;
  unmount();
  return text;
}

test.each<[string, unknown, string, object?]>([
  ['VkMultiSelect', ['数学', '物理'], '项目：数学；物理'],
  ['VkContact', [{ name: '王静' }, {}, { name: '李明' }], '项目：王静,,李明'],
  ['VkDate', '2026-05-06T04:00:00.000Z', '项目：2026/05/06', { type: 'date' }],
  ['VkDate', Date.UTC(2026, 4, 6, 4), '项目：2026/05/06 12:00'],
  ['VkDate', undefined, '项目：'],
  ['VkDateRange', ['一', '二', '三'], '启程：一结束时间：二', { label: ['启程', ''] }],
  ['VkDateRange', ['一', '二', '三'], '开始时间：一结束时间：二时长：三', { calcDuration: true }],
  ['VkAddress', { province: '浙江省', city: '杭州市', detailLocal: '文三路' }, '项目：浙江省杭州市文三路'],
  ['VkAmount', { money: '99.5', upper: true }, '项目：99.5大写玖拾玖元伍角'],
  ['VkAmount', { money: '99.5', upper: false }, '项目：99.5'],
  ['VkAmount', undefined, '项目：0'],
  ['VkSplitLine', 'unheard-of', '项目'],
  ['Leave', { type: 1, duration: 4, durationUnit: 0 }, '请假类型：事假开始时间：结束时间：时长：4小时'],
  ['Travel', { duration: 6, partners: [] }, '出差事由：行程出差天数：6小时同行人：', { durationUnit: 0 }],
  ['Group', '一', ''],
])('%s with %j', (kind, value, text, props = {}) => {
  expect(read(kind, value, props)).toBe(text);
});

test('records know every kind that templates have, and survive whatever is stored', () => {
  const kinds = Object.values(componentsInfo)
    .flat()
    .map(({ settings }) => new settings({ id: 'f' }).componentName);
  expect(Object.values<string>(FormComponentName).sort()).toEqual([...kinds, 'ProcId'].sort());
  const strange = [null, 0, true, 'text', {}, [], [null, 1, 'a', {}, []], { travelList: 'a', lecture: {}, applicant: 5, url: {} }];
  for (const kind of kinds) for (const value of strange) expect(read(kind, value)).not.toContain('[object Object]');
});

test('the size of an attachment', () => {
  const sizes: [unknown, string][] = [
    [undefined, '0.00KB'],
    [512, '0.50KB'],
    [1048576, '1MB'],
    [1572864, '1.50MB'],
    [1073741824, '1GB'],
    ['1099511627776', '文件超过1TB'],
    ['很大', '很大'],
  ];
  expect(sizes.map(([size]) => sizeText(size))).toEqual(sizes.map(([, text]) => text));
});

test('the fifth entry and what follows unfold', async () => {
  const entries = ['一', '二', '三', '四', '五'].map((value) => ({ value, setting: { componentName: 'Input', props: { label: '' } } }));
  const { rerender } = render(<FormContentFold formId="" formContentsData={entries.slice(0, 4)} />);
  expect(screen.queryByText('展开')).toBeNull();
  rerender(<FormContentFold formId="" formContentsData={entries} />);
  expect(screen.queryByText('五')).toBeNull();
  fireEvent.click(screen.getByText('展开'));
  screen.getByText('五');
  fireEvent.click(screen.getByText('收起'));
  await waitFor(() => expect(screen.queryByText('五')).toBeNull());
  rerender(<FormContentFold formId="" formContentsData={entries} unHide />);
  screen.getByText('五');
  expect(screen.queryByText('收起')).toBeNull();
});

test('a lecture file is opened by the page around the record', () => {
  const previewHandle = jest.fn();
  const { body, formBody } = connectSandbox().world.school.approvals.find(({ templateId }) => templateId === 'form-lecture')!;
  render(
    <PreviewContext.Provider value={{ previewHandle }}>
      <ContentItem formId="" item={{ ...body[0], setting: formBody[0] }} />
    </PreviewContext.Provider>,
  );
  fireEvent.click(screen.getAllByRole('button', { name: '打开' })[1]);
  expect(previewHandle).toHaveBeenCalledWith(body[0].value.lecture[1]);
});
