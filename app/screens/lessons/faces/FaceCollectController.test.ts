import { AxiosError, type AxiosResponse } from 'axios';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { Qiniu } from '../../../services/utils/uploads';
import { FaceCollectApi } from './api';
import { FaceCollectController } from './FaceCollectController';
import { FaceDetectBridge } from './FaceDetectBridge';

const refusal = new AxiosError('refused', undefined, undefined, undefined, {
  status: 400,
  data: { code: 1, message: '照片中有多张人脸' },
} as AxiosResponse);

const turns = async () => {
  for (let turn = 0; turn < 10; turn += 1) await Promise.resolve();
};

test('a photo that is still on its way does not close the camera that was opened for the next child', async () => {
  const collected: string[] = [];
  const sent: (() => void)[] = [];
  jest.spyOn(AddressBookApi, 'getUploadPrivateToken').mockResolvedValue('token');
  jest.spyOn(Qiniu, 'uploadPrivateFile').mockImplementation((path) => new Promise((resolve) => sent.push(() => resolve(path))));
  jest.spyOn(FaceCollectApi, 'addFaceToStu').mockResolvedValue({ faceToken: 'face' });
  const controller = new FaceCollectController((id, url) => collected.push(`${id} ${url}`));

  void controller.startCollect('first');
  await turns();
  FaceDetectBridge.onPicture('one');
  await turns();
  FaceDetectBridge.dismiss();
  void controller.startCollect('second');
  await turns();
  sent[0]();
  await turns();
  expect([FaceDetectBridge.mode, FaceDetectBridge.status]).toEqual([1, undefined]);

  FaceDetectBridge.onPicture('two');
  await turns();
  sent[1]();
  await turns();
  expect(FaceDetectBridge.status?.text).toBe('注册成功');
  expect(collected).toEqual(['first one', 'second two']);
  FaceDetectBridge.dismiss();
});

test('a photo that is refused says why', async () => {
  jest.spyOn(AddressBookApi, 'getUploadPrivateToken').mockResolvedValue('token');
  jest.spyOn(Qiniu, 'uploadPrivateFile').mockResolvedValue('url');
  jest.spyOn(FaceCollectApi, 'addFaceToStu').mockRejectedValue(refusal);
  void new FaceCollectController(() => {}).startCollect('first');
  await turns();
  FaceDetectBridge.onPicture('one');
  await turns();
  expect(FaceDetectBridge.status?.text).toBe('注册失败：照片中有多张人脸');
  FaceDetectBridge.dismiss();
});
