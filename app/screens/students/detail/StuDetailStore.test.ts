import { AxiosError } from 'axios';
import { AppStore } from '../../../services/AppStore';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuDetailStore } from './StuDetailStore';

const report = { startTime: 1, endTime: 2, callTime: 60, phoneNumber: '13600136810' };

test('a call is recorded under the name that it began with, whoever was tapped meanwhile', () => {
  const record = jest.spyOn(ParentApi, 'addStuCallFormRecord').mockResolvedValue(undefined as never);
  const { callContact } = new StuDetailStore({ stuId: 's1' });
  callContact({ name: '郭爷爷', phone: '13600136810' });
  const { cb, cbId } = AppStore.calhounInfo;
  callContact({ name: '郭外婆', phone: '13600136811' });

  cb!(cbId!, report);
  expect(record).toHaveBeenCalledWith('s1', report, '郭爷爷');
  record.mockClear();
  cb!(cbId!, { ...report, phoneNumber: '' });
  expect(record).not.toHaveBeenCalled();
});

test('a student of whom one part did not load shows nothing, and each part loads when its tab is turned to', async () => {
  jest.spyOn(MyStudentApi, 'getStuBasicInfo').mockResolvedValue({ name: '郭子涵' } as never);
  jest.spyOn(MyStudentApi, 'getStuContacts').mockResolvedValue({ contacts: [], otherContacts: [] });
  jest.spyOn(MyStudentApi, 'getStudentTags').mockResolvedValue({ tags: [], remarkTags: ['喜欢画画'] });
  jest.spyOn(OrderPermissionApi, 'myOrderPermissionsAuth').mockResolvedValue(true);
  jest.spyOn(MyStudentApi, 'getDutyMember').mockRejectedValueOnce(new AxiosError('offline')).mockResolvedValue({});
  const store = new StuDetailStore({ stuId: 's1' });
  await store.fetchData();
  expect([store.basicInfo, store.contactInfo, store.isPromissions, store.tags.isLoaded]).toEqual([{}, undefined, false, false]);

  for (const tab of [0, 2, 4]) store.refreshTab(tab);
  await new Promise((resolve) => setTimeout(resolve));
  expect([store.basicInfo.name, store.contactInfo?.contacts, store.tags.remarkTags]).toEqual(['郭子涵', [], ['喜欢画画']]);

  const PERIOD_CARDS = 3;
  store.refreshTab(PERIOD_CARDS);
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.isPromissions).toBe(true);
});

test('a student who did not load is asked for again before anything is added to them', async () => {
  const detail = jest.spyOn(MyStudentApi, 'getStuBasicInfo').mockRejectedValueOnce(new AxiosError('offline'));
  detail.mockResolvedValue({ name: '郭子涵' } as never);
  jest.spyOn(MyStudentApi, 'getDutyMember').mockResolvedValue({});
  jest.spyOn(MyStudentApi, 'getStudentTags').mockResolvedValue({ tags: [], remarkTags: null } as never);
  const store = new StuDetailStore({ stuId: 's1' });
  await store.fetchData();
  expect(store.isKnown).toBe(false);

  const SCORES = 8;
  store.refreshTab(SCORES);
  await new Promise((resolve) => setTimeout(resolve));
  expect([store.isKnown, store.basicInfo.name, store.tags.remarkTags]).toEqual([true, '郭子涵', []]);
});
