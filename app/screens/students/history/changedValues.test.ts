import { changedValues } from './changedValues';

test.each([
  ['both values', '["张三&update;李四"]', [['张三', '李四']]],
  ['a value that was missing', '["null&update;李四"]', [['暂无', '李四']]],
  ['a value that was emptied', '["张三&update;null"]', [['张三', '暂无']]],
  ['a text alone', '["备注"]', [['备注']]],
  ['no list', '{"a":1}', []],
  ['a list of something else', '[1]', []],
  ['no JSON', '张三', []],
  ['nothing', undefined, []],
])('%s', (_title, content, expected) => {
  expect(changedValues(content)).toEqual(expected);
});
