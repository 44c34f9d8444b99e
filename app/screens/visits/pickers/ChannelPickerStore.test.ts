import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { ChannelPickerStore } from './ChannelPickerStore';

test('a channel stays chosen while a search hides it, also the one that the form had', async () => {
  const channels = ['朋友介绍', '网络'].map((name, index) => ({ id: `c${index}`, name }));
  jest.spyOn(MyVisitApi, 'getChannels').mockImplementation(async (text = '') => channels.filter(({ name }) => name.includes(text)));
  const callback = jest.fn();
  for (const choose of [() => {}, (store: ChannelPickerStore) => store.choose(channels[0])]) {
    const store = new ChannelPickerStore({ value: 'c1', showStr: '网络', callback });
    await store.initIterator();
    choose(store);
    store.onSearchChange('没有');
    await store.onRefresh();
    store.confirm();
  }
  expect(callback.mock.calls).toEqual([
    ['c1', '网络'],
    ['c0', '朋友介绍'],
  ]);
});
