import { getComponentSettings, TemplateFormatter } from '../template';
import { isFilled, storedValues } from './storedValues';

const regions = [
  {
    label: '浙江省',
    value: '浙江省',
    children: [
      { label: '杭州市', value: '杭州市', children: ['不限', '西湖区'].map((name) => ({ label: name, value: name })) },
      { label: '不限', value: '不限' },
    ],
  },
];

const wang = { userId: 'u0001', name: '王静' };
const letter = { name: '证明.jpg', size: 2048, url: 'https://files/1.jpg', uid: 1 };
const hall = { address: '文三路1号', latitude: 30.2, longitude: 120.1, accuracy: 5 };
const place = { province: '浙江省', city: '杭州市', prefecture: '', detailLocal: '' };

/** Formats one template item for somebody who has `filled` it before. */
function item(componentName: string, props: object = {}, value?: unknown) {
  const template = getComponentSettings(componentName, { id: 'f', ...props });
  const [formatted] = TemplateFormatter.formatData([template], '', '', '王静', 'u0001', '', undefined, regions, [{ id: 'f', value }]);
  return formatted!;
}

const held = ({ props: { id } }: ReturnType<typeof item>, value: any) =>
  Array.isArray(id) ? Object.fromEntries(id.map((field, index) => [field, value[index]])) : { [id]: value };

const noon = new Date(2026, 4, 6, 12);
const evening = new Date(2026, 4, 7, 18, 30);

test.each<[kind: string, held: unknown, stored: unknown, initially: unknown, props?: object]>([
  ['Input', '0', '0', '0'],
  ['NumberInput', '12', '12', '12'],
  ['VkSelect', ['选项1'], '选项1', '选项1'],
  ['VkMultiSelect', ['选项1', '选项3'], ['选项1', '选项3'], ['选项1', '选项3']],
  ['VkDropDown', ['选项2'], '选项2', '选项2'],
  ['VkDropDown', ['选项2', '选项3'], '选项2,选项3', ['选项2', '选项3'], { multiple: true }],
  ['VkDate', noon, noon.toISOString(), noon],
  ['VkDateRange', [noon, evening, '1天'], ['2026/05/06 12:00', '2026/05/07 18:30', '1天'], [noon, evening, '1天']],
  [
    'VkDateRange',
    [noon, evening, ''],
    ['2026/05/06', '2026/05/07', ''],
    [new Date(2026, 4, 6), new Date(2026, 4, 7), ''],
    { type: 'date' },
  ],
  ['VkImagePicker', ['https://files/1.jpg'], [{ url: 'https://files/1.jpg' }], ['https://files/1.jpg']],
  ['VkAmount', '99.50', { money: '99.50', upper: true }, '99.50'],
  ['VkAnnex', [letter], [letter], [letter]],
  ['VkContact', [wang], [wang], [wang]],
  ['VkLocation', hall, hall, hall],
  ['VkAddress', ['浙江省', '杭州市', '西湖区', '文三路'], { ...place, prefecture: '西湖区', detailLocal: '文三路' }, { detail: '文三路' }],
  ['VkAddress', ['浙江省', '杭州市', '文三路'], { ...place, detailLocal: '文三路' }, { prefecture: '', detail: '文三路' }],
  ['VkAddress', ['浙江省', '杭州市', '不限'], place, { city: '杭州市', detail: '' }],
  ['VkAddress', ['浙江省', '杭州市', '', '文三路'], { ...place, detailLocal: '文三路' }, { detail: '文三路' }],
  ['VkAddress', ['浙江省', '文三路'], { ...place, city: '', detailLocal: '文三路' }, { province: '浙江省', detail: '文三路' }],
  ['VkSplitLine', '', 'dotted', 'dotted', { lineType: 'dotted' }],
])('%s holds %j', (kind, value, stored, initially, props = {}) => {
  const empty = item(kind, props);
  expect(isFilled(empty, held(empty, value))).toBe(true);
  expect(storedValues([empty], held(empty, value))).toEqual([{ id: 'f', componentName: kind, value: stored }]);
  const again = item(kind, props, stored).props.initialValue;
  if (Array.isArray(initially) || typeof initially !== 'object') expect(again).toEqual(initially);
  else expect(again).toMatchObject(initially!);
});

test.each<[string, unknown]>([
  ['Textarea', ' \n'],
  ['VkSelect', undefined],
  ['VkDropDown', []],
  ['VkDate', ''],
  ['VkDateRange', [noon, undefined, '']],
  ['VkAddress', ['', '', '']],
  ['VkLocation', ''],
  ['VkImagePicker', []],
  ['Leave', undefined],
])('%s is not filled with %j', (kind, value) => {
  const empty = item(kind);
  expect(isFilled(empty, held(empty, value))).toBe(false);
});

test.each(['VkSelect', 'VkMultiSelect', 'VkDate', 'VkDateRange', 'VkImagePicker', 'VkAmount', 'VkAddress', 'VkLocation'])(
  '%s reads a stored value of another shape as nothing',
  (kind) => {
    for (const strange of [{ a: 1 }, [null, { b: 2 }], true, '[object Object]']) expect(() => item(kind, {}, strange)).not.toThrow();
  },
);
