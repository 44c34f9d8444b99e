import { AddTagsStore } from './AddTagsStore';

test.each([
  ['周末有空 爱打羽毛球的爸爸　老邻居 ', ['老生', '周末有空', '爱打羽毛球的', '老邻居']],
  ['   ', ['老生']],
  ['👨‍👩‍👧🇨🇳👍🏽老来得子', ['老生', '👨‍👩‍👧🇨🇳👍🏽老来得']],
  ['老生', ['老生', '老生']],
])('"%s" is taken over word by word', (text, tags) => {
  const store = new AddTagsStore(['老生']);
  store.setInputBuffer(text);
  const callBack = jest.fn();
  store.onFinish(callBack);
  expect(callBack).toHaveBeenCalledWith(tags.map((name) => ({ name, color: '#17AAFF' })));
  expect(store.confirmButtonEnable).toBe(false);
});
