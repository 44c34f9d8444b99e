import { AxiosError, type AxiosResponse } from 'axios';
import dayjs from 'dayjs';
import { control } from '../../../../sandbox/control';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { endAppointment } from '../../../crm/visits/currentVisit';
import { fillForm } from '../../../forms/fillForm';
import { openAbove } from '../../../navigation/NavigationService';
import { RecordGone } from '../../../services/http/refusal';
import { onAppEvent } from '../../../services/notices/appEvents';
import { ParentApi } from '../../../services/parents/ParentApi';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { VisitManageApi } from '../../../services/visits/VisitManageApi';
import { type MyVisitRecord, VisitListType } from '../../../services/visits/VisitRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { APPOINTMENTS, VISITS } from '../lists/VisitFilters';
import { AddVisitStore } from '../reception/AddVisitStore';
import { ConfirmVisitStore } from '../reception/ConfirmVisitStore';
import { AddVisitApntStore } from './AddVisitApntStore';
import { UpdateVisitApntStore } from './UpdateVisitApntStore';

const mockGoBack = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({
  openAbove: jest.fn(),
  screenInFront: () => ({ goBack: mockGoBack, replaceBy: jest.fn() }),
}));

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));

const { signIn, world } = connectSandbox();
const [CONSULTANT, RECEPTION] = [11, 14];

const as = (person: number) => signIn(person, 't1-o-2');

beforeEach(() => mockGoBack.mockClear());

const open = () =>
  world.school.visits.find(({ inviter, status, stuName }) => inviter === 'u0011' && status === VisitListType.reservation && stuName)!;

test('reception confirms an appointment that its inviter changes meanwhile: neither undoes the other', async () => {
  await as(RECEPTION);
  const visit = open();
  const item = await ParentApi.getParentVisAptDetails({ id: visit.id });
  const callback = jest.fn();
  const store = new ConfirmVisitStore({ item, callback });
  await store.grades.load();
  const { stuName, stuSchool, escortType } = item;
  fillForm(store.form, { stuName, stuSchool, escortType, stuGrade: undefined }, { stuSchool: '第一中学' });
  Object.assign(visit, { escortType: 7, stuName: '王小宝', stuGrade: '高一' });
  await store.submit();
  expect(visit).toMatchObject({ status: VisitListType.visit, escortType: 7, stuName: '王小宝', stuSchool: '第一中学', stuGrade: '高一' });
  expect(callback).toHaveBeenCalled();
  expect(mockGoBack).toHaveBeenCalled();
});

test.each([
  ['refuses', () => Promise.reject(new AxiosError('', '', undefined, undefined, { status: 400 } as AxiosResponse))],
  ['answers with nothing', () => Promise.reject(new RecordGone())],
])('who may not read a parent’s records still receives them, and changes their own appointments: the platform %s', async (_, reply) => {
  const visit = open();
  const { id, stuName, stuSchool, escortType, stuGender = 1 } = visit;
  const channel = 'channel1';
  Object.assign(visit, { stuGender, channel });
  const data = { ...visit, channel: '', pubFamilyId: visit.familyId } as any;
  jest.spyOn(ParentApi, 'getParentVisAptDetails').mockImplementation(reply);
  await as(CONSULTANT);
  const change = new UpdateVisitApntStore(data);
  const { visitingPurpose, promiseDateTime: apntTime } = visit;
  fillForm(change.form, { escortType, visitingPurpose, configVisitChannelId: channel, apntTime }, { escortType: 5 });
  await change.submit();
  expect(visit).toMatchObject({ escortType: 5, channel, visitingPurpose, promiseDateTime: apntTime });

  await as(RECEPTION);
  const store = new ConfirmVisitStore({ item: data, callback: jest.fn() });
  fillForm(store.form, { stuName, stuSchool, escortType, stuGrade: undefined }, { escortType: 2 });
  await store.submit();
  expect(visit).toMatchObject({ id, status: VisitListType.visit, stuName, stuSchool, stuGender, escortType: 2 });
  jest.restoreAllMocks();
});

test('whoever comes too late with an arrival, a change or a no-show changes nothing, and finds the lists up to date', async () => {
  await as(RECEPTION);
  const visit = open();
  const item = await ParentApi.getParentVisAptDetails({ id: visit.id });
  const callback = jest.fn();
  const [late, changed] = [new ConfirmVisitStore({ item, callback }), new UpdateVisitApntStore(item)];
  for (const store of [late, changed]) fillForm(store.form, item);
  Object.assign(visit, { status: VisitListType.visit, arrivedDateTime: new Date().toISOString() });
  const sent = [jest.spyOn(VisitManageApi, 'confirmVisit'), jest.spyOn(MyVisitApi, 'updateMyVisit'), jest.spyOn(MyVisitApi, 'failMyVisit')];
  const told: unknown[] = [];
  const listeners = [
    onAppEvent('VisitManage', (tab) => told.push(tab)),
    onAppEvent('MyVisitScreenRefresh', () => told.push('mine')),
    onAppEvent('ParentVisitNoti', () => told.push('parent')),
  ];
  await late.submit();
  await changed.submit();
  await endAppointment(visit.id, MyVisitApi.failMyVisit);
  for (const remove of listeners) remove();
  for (const call of sent) expect(call).not.toHaveBeenCalled();
  expect(told).toEqual([VISITS, APPOINTMENTS, 'mine', 'parent']);
  expect(callback).not.toHaveBeenCalled();
  expect(mockGoBack).not.toHaveBeenCalled();
});

test('a changed appointment keeps what was not touched here', async () => {
  await as(CONSULTANT);
  const visit = open();
  Object.assign(visit, { channel: 'channel1', visitingPurpose: 10, visitingPurposeRecord: '看看教室' });
  const data = await ParentApi.getParentVisAptDetails({ id: visit.id });
  const store = new UpdateVisitApntStore(data);
  await store.channelInfo.load();
  const { escortType, visitingPurpose } = data;
  fillForm(
    store.form,
    { escortType, visitingPurpose, configVisitChannelId: 'channel1', apntTime: data.promiseDateTime },
    { escortType: 3 },
  );
  Object.assign(visit, { channel: 'channel2', stuName: '王小宝' });
  await store.submit();
  expect(visit).toMatchObject({ escortType: 3, channel: 'channel2', stuName: '王小宝', visitingPurposeRecord: '看看教室' });
  expect(visit.promiseDateTime).toBe(data.promiseDateTime);

  mockGoBack.mockClear();
  visit.promiseDateTime = '2031-01-05 10:00:00';
  const send = jest.spyOn(MyVisitApi, 'updateMyVisit').mockRejectedValueOnce(new Error());
  store.form.enter('escortType', 4);
  await store.submit();
  expect(mockGoBack).not.toHaveBeenCalled();
  expect(JSON.stringify(send.mock.lastCall![0])).toContain('2031-01-05T02:00:00.000Z');
});

test('shortly before midnight an appointment of today can still be moved within today', () => {
  const opened = dayjs().hour(12).startOf('hour');
  jest.useFakeTimers({ now: opened.toDate() });
  const store = new UpdateVisitApntStore({ id: 'v1', promiseDateTime: opened.toISOString() } as MyVisitRecord);
  jest.setSystemTime(opened.hour(23).minute(57).toDate());
  const [earliest, latest] = [store.earliest(), store.latest()!];
  expect(earliest.isAfter(latest)).toBe(false);
  expect(latest.isSame(opened, 'day')).toBe(true);
  jest.useRealTimers();
});

test('after a lost reply an appointment and a walk-in are sent again only if the user says so', async () => {
  await as(CONSULTANT);
  const { visits, families } = world.school;
  const details = { configVisitChannelId: 'channel1', escortType: 1, visitingPurpose: 3 };
  const { id, name, phone } = families.find(({ owner }) => owner === 'u0011')!;
  const invitation = new AddVisitApntStore({});
  fillForm(invitation.form, {}, { ...details, parentInfo: { id, name, phone }, inviteDateTime: dayjs().add(1, 'day').toDate() });
  const walkIn = new AddVisitStore();
  fillForm(walkIn.form, {}, { ...details, pubFamilyName: name, phone });
  const { length } = visits;
  for (const [person, store, path] of [
    [CONSULTANT, invitation, 'visit/my-visit'],
    [RECEPTION, walkIn, 'visit/manage/direct'],
  ] as const) {
    await as(person);
    breakLink(path, 'after');
    await store.submit();
    const again = store.submit();
    await new Promise((resolve) => setTimeout(resolve, 50));
    jest.mocked(ModalAlert).mock.lastCall![0].third!.onPress();
    await again;
  }
  expect(visits).toHaveLength(length + 2);
  expect(jest.mocked(openAbove).mock.calls).toEqual([
    ['ParentApntRecordScreen', { parentId: id }],
    ['VisitManageScreen', { initialPage: VISITS }],
  ]);
  expect(mockGoBack).not.toHaveBeenCalled();
});

test('a number that could not be looked up is looked up before a walk-in is sent', async () => {
  await as(RECEPTION);
  const store = new AddVisitStore();
  const phone = '13512345670';
  const values = { pubFamilyName: '赵小芳', phone, configVisitChannelId: 'channel1', escortType: 1, visitingPurpose: 3 };
  const form = fillForm(store.form, {}, values);
  jest.spyOn(VisitManageApi, 'checkParentInPubLib').mockRejectedValueOnce(new Error());
  await store.checkPhone(phone);
  expect(store.infoSourceShow).toBe(false);
  const send = jest.spyOn(VisitManageApi, 'addVisit');
  await store.submit();
  expect(store.infoSourceShow).toBe(true);
  expect(send).not.toHaveBeenCalled();
  form.bindField('intoFrom', { initialValue: ['source2'], rules: [] });
  await store.submit();
  expect(world.school.families.at(-1)).toMatchObject({ phone, infoFrom: 'source2' });
  expect(store.sources.data).toContainEqual({ label: '线上广告', value: 'source3' });
});

test('while no number can be looked up, whoever comes is registered with a source', async () => {
  await as(RECEPTION);
  const store = new AddVisitStore();
  const phone = '13512345672';
  const form = fillForm(
    store.form,
    {},
    { pubFamilyName: '孙小芳', phone, configVisitChannelId: 'channel1', escortType: 1, visitingPurpose: 3 },
  );
  control(world).failures.push({ path: 'valid-family', status: 500, body: {}, times: 1 });
  await store.submit();
  expect(store.infoSourceShow).toBe(true);
  form.bindField('intoFrom', { initialValue: ['source2'], rules: [] });
  await store.submit();
  expect(world.school.families.at(-1)).toMatchObject({ phone, infoFrom: 'source2' });
});
