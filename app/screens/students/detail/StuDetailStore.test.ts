import { AxiosError } from 'axios';
import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { AppStore } from '../../../services/AppStore';
import { ResponseErrorCode } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuDetailStore } from './StuDetailStore';

const organisation = { VKTT: 't1', VKTO: 't1-o' };
const report = { startTime: 1, endTime: 2, callTime: 60, phoneNumber: '13600136810' };

test('a call is recorded under the name that it began with, whoever was tapped meanwhile', () => {
  const record = jest.spyOn(ParentApi, 'addStuCallFormRecord').mockResolvedValue(undefined as never);
  const { callContact } = new StuDetailStore({ stuId: 's1' });
  callContact({ name: '郭爷爷', phone: '13600136810' });
  const { cb, cbId } = AppStore.calhounInfo;
  callContact({ name: '郭外婆', phone: '13600136811' });

  cb!(cbId!, report, organisation);
  expect(record).toHaveBeenCalledWith('s1', report, '郭爷爷', undefined, organisation);
  record.mockClear();
  cb!(cbId!, { ...report, phoneNumber: '' }, organisation);
  expect(record).not.toHaveBeenCalled();
});

afterEach(() => jest.restoreAllMocks());

test('a student of whom one part did not load is not shown, and only that part is asked for again', async () => {
  const basics = jest.spyOn(MyStudentApi, 'getStuBasicInfo').mockResolvedValue({ name: '郭子涵' } as never);
  jest.spyOn(MyStudentApi, 'getStuContacts').mockResolvedValue({ contacts: [], otherContacts: [] });
  jest.spyOn(MyStudentApi, 'getStudentTags').mockResolvedValue({ tags: [], remarkTags: ['喜欢画画'] });
  jest.spyOn(OrderPermissionApi, 'myOrderPermissionsAuth').mockResolvedValue(true);
  jest.spyOn(MyStudentApi, 'getDutyMember').mockRejectedValueOnce(new AxiosError('offline')).mockResolvedValue({});
  const store = new StuDetailStore({ stuId: 's1' });
  await store.fetchData();
  expect([store.isKnown, store.isPromissions]).toEqual([false, false]);
  await store.fetchData();
  expect([store.isKnown, store.isPromissions, store.tags.remarkTags]).toEqual([true, true, ['喜欢画画']]);
  expect(basics).toHaveBeenCalledTimes(1);
});

test('somebody who may not see the contacts, the team or the tags of a student sees the rest, and is told of no refusal', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(1);
  const body = { code: ResponseErrorCode.SUB_ADMIN_AUTH };
  for (const path of ['student/contacts', 'student/duties', 'student/signs'])
    control(world).failures.push({ path, times: 1, status: 400, body });
  const tell = jest.spyOn(notice, 'text').mockClear();
  const { id, name } = world.school.students.find(({ orgId }) => orgId === 't1-o-2')!;
  const store = new StuDetailStore({ stuId: id });
  await store.fetchData();
  expect([store.isKnown, store.basicInfo.name]).toEqual([true, name]);
  expect([store.contactInfo, store.dutyMember, store.tags.isHidden]).toEqual([null, null, true]);
  expect(tell).not.toHaveBeenCalled();
});
