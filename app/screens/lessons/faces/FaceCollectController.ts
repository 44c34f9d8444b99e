import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { notice } from '../../../services/notice';
import { Qiniu } from '../../../services/utils/uploads';
import { FaceCollectApi } from './api';
import { CameraMode, DetectStatus, FaceDetectBridge } from './FaceDetectBridge';

const FOLDER = '/face-collect';

/** Takes the photo of one child, and hands it to the platform. */
export class FaceCollectController {
  constructor(private readonly onCollected: (id: string, faceUrl: string, faceToken: string) => void) {}

  startCollect = (id: string) => this.collect(id, '注册');

  updateCollect = (id: string) => this.collect(id, '更新');

  startCheck = async (id: string, faceToken?: string) => {
    const filePath = await this.photograph();
    const isSame = await this.show('校验', async () => {
      const url = await this.upload(filePath);
      await FaceCollectApi.addFaceCheckInfo({ pubStudentId: id, studentFaceToken: faceToken, url });
    });
    if (isSame) notice.text('校验成功');
  };

  private async collect(id: string, label: string) {
    const filePath = await this.photograph();
    const isCollected = await this.show(label, async () => {
      const studentFaceUrl = await this.upload(filePath);
      const { faceToken } = await FaceCollectApi.addFaceToStu({ pubStudentId: id, studentFaceUrl });
      this.onCollected(id, studentFaceUrl, faceToken);
    });
    notice.text(isCollected ? `${label}成功` : `${label}失败`);
  }

  /** Shows in the camera how the work ended, and closes it. One that was opened for another child meanwhile is left alone. */
  private async show(label: string, work: () => Promise<void>) {
    const isSameCamera = FaceDetectBridge.follow();
    const isDone = await work().then(
      () => true,
      () => false,
    );
    if (!isSameCamera()) return isDone;
    FaceDetectBridge.showFaceStatus(`${label}${isDone ? '成功' : '失败'}`, isDone ? DetectStatus.SUCCESS : DetectStatus.FAILED);
    await FaceDetectBridge.closeFaceDetet();
    return isDone;
  }

  /** Never ends when the camera is closed before: then nothing is sent. */
  private async photograph() {
    const detected = FaceDetectBridge.addDetectedListen();
    FaceDetectBridge.startFaceDetet(CameraMode.collect);
    return (await detected).filePath;
  }

  private upload = async (filePath: string) => Qiniu.uploadPrivateFile(filePath, await AddressBookApi.getUploadPrivateToken(), FOLDER);
}
