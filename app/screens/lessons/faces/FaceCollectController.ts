import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { isRefused } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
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
    const { text, status } = await this.show('校验', async () => {
      const url = await this.upload(filePath);
      await FaceCollectApi.addFaceCheckInfo({ pubStudentId: id, studentFaceToken: faceToken, url });
    });
    if (status === DetectStatus.SUCCESS) notice.text(text);
  };

  private async collect(id: string, label: string) {
    const filePath = await this.photograph();
    const { text } = await this.show(label, async () => {
      const studentFaceUrl = await this.upload(filePath);
      const collected = await FaceCollectApi.addFaceToStu({ pubStudentId: id, studentFaceUrl });
      this.onCollected(id, studentFaceUrl, collected?.faceToken ?? '');
    });
    notice.text(text);
  }

  /** Shows in the camera how the work ended, and closes it. One that was opened for another child meanwhile is left alone. */
  private async show(label: string, work: () => Promise<void>) {
    const isSameCamera = FaceDetectBridge.follow();
    const result = await work().then(
      () => ({ text: `${label}成功`, status: DetectStatus.SUCCESS }),
      // The platform refuses a photo that shows two faces or another child, and says so in its message.
      (error) => ({
        text: [`${label}失败`, ...(isRefused(error) ? [error.response.data.message] : [])].join('：'),
        status: DetectStatus.FAILED,
      }),
    );
    if (!isSameCamera()) return result;
    FaceDetectBridge.showFaceStatus(result.text, result.status);
    await FaceDetectBridge.closeFaceDetet();
    return result;
  }

  /** Never resolves if the camera is closed before: then nothing is sent. */
  private async photograph() {
    const detected = FaceDetectBridge.addDetectedListen();
    FaceDetectBridge.startFaceDetet(CameraMode.collect);
    return (await detected).filePath;
  }

  private upload = async (filePath: string) => Qiniu.uploadPrivateFile(filePath, await AddressBookApi.getUploadPrivateToken(), FOLDER);
}
