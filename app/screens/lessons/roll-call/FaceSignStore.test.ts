import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { socket } from '../../../services/http/Socket';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { Qiniu } from '../../../services/utils/uploads';
import { CameraMode, FaceDetectBridge } from '../faces/FaceDetectBridge';
import { FaceSignStore } from './FaceSignStore';

const lesson = { scheduleId: 'lesson', studentGroupId: 'group' };
const reload = jest.fn();
let hear: Record<string, (message?: object) => void>;
let sent: object[];
let announced: unknown[];
let store: FaceSignStore;

beforeEach(async () => {
  jest.useFakeTimers();
  [hear, sent, announced] = [{}, [], []];
  reload.mockClear();
  jest.spyOn(StorageHelper, 'get').mockResolvedValue({ token: 'T' });
  jest.spyOn(socket, 'init').mockRejectedValue(new Error('timeout'));
  jest.spyOn(socket, 'addEventListen').mockImplementation((event, listener) => void (hear[event] = listener));
  jest.spyOn(socket, 'emit').mockImplementation((_event, payload) => void announced.push(payload));
  jest.spyOn(AddressBookApi, 'getUploadToken').mockResolvedValue('token');
  jest.spyOn(Qiniu, 'uploadFile').mockImplementation(async (path) => `http://files/${path}`);
  jest.spyOn(CourseApi, 'faceSign').mockImplementation(async (face) => void sent.push(face) as never);
  store = new FaceSignStore(lesson, reload);
  await store.open();
  FaceDetectBridge.startFaceDetet(CameraMode.signIn);
});

afterEach(() => {
  store.close();
  jest.useRealTimers();
});

const connect = (clientId: string) => {
  hear.connect();
  hear.SIGN_STATUS({ clientId });
};

const photograph = async (path: string) => {
  FaceDetectBridge.onPicture(path);
  for (let turn = 0; turn < 10; turn += 1) await Promise.resolve();
};

test('without a connection a face is not lost silently, and the camera goes on by itself', async () => {
  await photograph('a');
  expect(FaceDetectBridge.status?.text).toBe('上传失败');
  jest.runAllTimers();
  expect([FaceDetectBridge.isPaused, sent]).toEqual([false, []]);
});

test('each connection announces the lesson; results for an earlier one are lost, so the roll call loads and the camera is free', async () => {
  connect('one');
  await photograph('a');
  expect(sent).toEqual([{ ...lesson, faceUrl: 'http://files/a', clientId: 'one' }]);
  expect([reload.mock.calls.length, FaceDetectBridge.isPaused]).toEqual([0, true]);
  hear.disconnect();
  connect('two');
  expect(announced).toEqual([lesson, lesson]);
  expect([reload.mock.calls.length, FaceDetectBridge.isPaused]).toEqual([1, false]);
  hear.SIGN_SUCCESSFULLY({ clientId: 'one', info: { data: { successNum: 1 } } });
  expect(reload).toHaveBeenCalledTimes(1);
});

test('the camera does not wait for ever for what comes of a picture', async () => {
  connect('one');
  await photograph('a');
  jest.advanceTimersByTime(15_000);
  expect(FaceDetectBridge.isPaused).toBe(false);
});

test.each([
  ['SIGN_SUCCESSFULLY', { info: { data: { successNum: 2 } } }, '成功签到2人', 1],
  ['SIGN_SUCCESSFULLY', {}, '成功签到0人', 1],
  ['SIGN_STATUS', { info: {} }, '成功签到0人', 0],
])('%s with %j', (event, message, text, reloads) => {
  connect('one');
  hear[event]({ clientId: 'one', ...message });
  expect([FaceDetectBridge.status?.text, reload.mock.calls.length]).toEqual([text, reloads]);
});

test('once the camera is closed a result only loads the roll call', () => {
  connect('one');
  FaceDetectBridge.dismiss();
  hear.SIGN_SUCCESSFULLY({ clientId: 'one' });
  expect([FaceDetectBridge.status, reload.mock.calls.length]).toEqual([undefined, 1]);
});
