import dayjs from 'dayjs';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { navigate } from '../../../navigation/NavigationService';
import { AppStore } from '../../../services/AppStore';
import { type ParentFilterParams, ParentFilterStore } from './ParentFilterStore';
import { ParentListStore } from './ParentListStore';
import { ParentTopTabStore } from './ParentTopTabStore';

jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn() }));

const { world, signIn } = connectSandbox();

beforeAll(() => signIn(11, 't1-o-2'));

test('a filter from today to today finds what was done at any time of the day', async () => {
  const { families, phoneCalls } = world.school;
  const { id, orgId, phone, owner } = families.find((family) => family.owner === 'u0011' && !family.signedStatus)!;
  const call = { familyId: id, userId: owner!, orgId, callType: 2 as const, phone, seconds: 60 };
  phoneCalls.push({ ...call, id: 'early', createdAt: dayjs().startOf('day').toISOString() });
  const noon = dayjs().startOf('day').add(12, 'hour').toDate();
  const store = new ParentListStore(0);
  store.setSearch({ followAction: ['call'], followDateStart: noon, followDateEnd: noon });
  await store.initIterator();
  expect(store.pageData.map((parent) => parent.id)).toEqual([id]);
});

test('after a call the card of the parent tells of it, far down in the list too', async () => {
  const store = new ParentListStore(0);
  await store.initIterator();
  await store.onLoading();
  const place = store.pageData.findIndex(({ lastContactTime }) => !lastContactTime);
  const { id, phone } = store.pageData[place];
  const createdAt = new Date().toISOString();
  world.school.phoneCalls.push({ id: 'now', familyId: id, userId: 'u0011', orgId: 't1-o-2', callType: 2, phone, seconds: 60, createdAt });
  AppStore.calledId = id;
  await store.updateCalled();
  expect(store.pageData[place]).toMatchObject({ id, lastContactTime: createdAt });
  expect(store.pageData).toHaveLength(20);
});

const tag = (parentTagId: string, id: string) => ({ id, parentTagId, name: '', style: '', color: '', backgroundColor: '' });

function open(more: Partial<ParentFilterParams>) {
  const callBack = jest.fn();
  const store = new ParentFilterStore({ oriFilterParams: {}, signStatus: false, callBack, ...more });
  return { store, callBack };
}

test('tags of the other tab do not undo what this one wants to be without', async () => {
  const selectedTags = { 11: [tag('11', '1101')], 12: [tag('12', '1201')] };
  const { store, callBack } = open({ selectedTags, oriFilterParams: { noTags: ['12'], sharer: 'meOwner' } });
  await store.load();
  store.confirm();
  const [tags, filter] = callBack.mock.lastCall!;
  expect(Object.keys(tags)).toEqual(['11']);
  expect(filter).toMatchObject({ noTags: ['12'], noAll: false, sharer: 'meOwner' });
});

test('a filter whose lists did not load hands back what it was opened with', async () => {
  const selectedTags = { 11: [tag('11', '1101')] };
  const { store, callBack } = open({ selectedTags, oriFilterParams: { noTags: ['12'], infoFrom: ['source1'] } });
  store.confirm();
  expect(callBack).toHaveBeenCalledWith(selectedTags, { noTags: ['12'], noAll: false, infoFrom: ['source1'] });
});

test('a tab whose list is narrowed by tags shows them in its filter, whatever was chosen in the other tab since', () => {
  const store = new ParentTopTabStore();
  const openFilter = () => {
    store.openFilter();
    return jest.mocked(navigate).mock.lastCall![1] as ParentFilterParams;
  };
  const tags = { 11: [tag('11', '1101')] };
  openFilter().callBack(tags, {});
  store.setCurTypeIndex(1);
  expect(openFilter().selectedTags).toEqual(tags);
  openFilter().callBack({}, {});
  expect(openFilter().selectedTags).toEqual({});
  store.setCurTypeIndex(0);
  expect(openFilter().selectedTags).toEqual(tags);
});
