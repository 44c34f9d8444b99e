import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { socket } from '../../../services/http/Socket';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { Qiniu } from '../../../services/utils/uploads';
import { FaceCollectApi } from '../faces/api';
import { CameraMode, type DetectedFace, DetectStatus, FaceDetectBridge } from '../faces/FaceDetectBridge';

const SIGN_STATUS = 'SIGN_STATUS';
const SIGN_SUCCESSFULLY = 'SIGN_SUCCESSFULLY';

const PATIENCE = 120_000;
/** How long the camera waits for the result of a picture. */
const LONGEST_WORK = 15_000;

export interface SignedLesson {
  scheduleId: string;
  studentGroupId: string;
}

interface SignMessage {
  clientId: string;
  info?: { data?: { successNum?: number } };
}

/** Signs the children of one lesson in by their faces. The results arrive over the channel. */
export class FaceSignStore {
  /** The id that the present connection got. Results for an earlier connection never arrive. */
  private clientId?: string;
  private isKnown = false;
  private isOpen = false;
  private stopListening?: () => void;
  private giveUp?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly lesson: SignedLesson,
    private readonly onCollectSuccess: () => unknown,
  ) {}

  open = async () => {
    this.isOpen = true;
    this.stopListening = FaceDetectBridge.onDetected(this.onDetected);
    const login = await StorageHelper.get<{ token: string }>('loginInfo');
    if (!this.isOpen) return;
    const query = { token: login?.token ?? '' };
    // The socket goes on trying by itself. Until it succeeds, the camera says that nothing could be sent.
    socket.init({ ...FaceCollectApi.getSocketInfo(), query, timeout: PATIENCE, isQuiet: true })?.catch(() => {});
    socket.addEventListen('connect', () => socket.emit(SIGN_STATUS, this.lesson));
    socket.addEventListen('disconnect', () => (this.clientId = undefined));
    socket.addEventListen(SIGN_STATUS, this.onStatus);
    socket.addEventListen(SIGN_SUCCESSFULLY, this.onSigned);
  };

  close = () => {
    this.isOpen = false;
    clearTimeout(this.giveUp);
    this.stopListening?.();
    socket.remove();
    if (FaceDetectBridge.mode === CameraMode.signIn) FaceDetectBridge.dismiss();
  };

  private onDetected = async ({ filePath }: DetectedFace) => {
    if (FaceDetectBridge.mode !== CameraMode.signIn) return;
    clearTimeout(this.giveUp);
    this.giveUp = setTimeout(FaceDetectBridge.reStartFaceDetect, LONGEST_WORK);
    try {
      if (!this.clientId) throw new Error('No connection');
      const faceUrl = await Qiniu.uploadFile(filePath, await AddressBookApi.getUploadToken());
      const { clientId } = this;
      if (!clientId) throw new Error('The connection was lost');
      await CourseApi.faceSign({ ...this.lesson, faceUrl, clientId });
    } catch {
      FaceDetectBridge.showFaceStatus('上传失败', DetectStatus.FAILED);
    }
  };

  private onStatus = ({ clientId, info }: SignMessage) => {
    if (info) {
      if (clientId === this.clientId) this.showResult(0);
      return;
    }
    this.clientId = clientId;
    if (this.isKnown) {
      void this.onCollectSuccess();
      FaceDetectBridge.reStartFaceDetect();
    }
    this.isKnown = true;
  };

  private onSigned = ({ clientId, info }: SignMessage) => {
    if (clientId !== this.clientId) return;
    void this.onCollectSuccess();
    this.showResult(info?.data?.successNum ?? 0);
  };

  /** Does nothing if the camera has been closed. */
  private showResult(count: number) {
    if (FaceDetectBridge.mode !== CameraMode.signIn) return;
    FaceDetectBridge.reStartFaceDetect();
    FaceDetectBridge.showFaceStatus(`成功签到${count}人`, DetectStatus.SUCCESS);
  }
}
