import { action, observable } from 'mobx';
import { DeviceEventEmitter } from 'react-native';

export enum DetectStatus {
  SUCCESS = 1,
  FAILED = 2,
}

export enum CameraMode {
  /** Takes a picture of one child, whose face is collected or checked. */
  collect = 1,
  /** Takes pictures of the children in a lesson. */
  signIn = 2,
}

export interface DetectedFace {
  filePath: string;
}

const EVENT = 'FaceDetectedNotification';
const STATUS_SHOWN = 1500;

/** The app's one face camera. `FaceCameraWindow` draws it. */
class Bridge {
  /** Missing while the camera is closed. */
  @observable accessor mode: CameraMode | undefined;
  /** The last picture is worked on. */
  @observable accessor isPaused = false;
  @observable.ref accessor status: { text: string; status: DetectStatus } | undefined;
  private openings = 0;
  private timer?: ReturnType<typeof setTimeout>;
  private onClosed?: () => void;

  /** Ends the wait that is pending, if any: it never resolves. */
  dropDetectedListen = () => {};

  @action.bound startFaceDetet(mode: CameraMode) {
    this.clearStatus();
    this.isPaused = false;
    this.openings += 1;
    this.mode = mode;
  }

  /** Resolves when the camera is closed: what it has just shown can be read before. */
  closeFaceDetet() {
    if (!this.status) this.dismiss();
    if (this.mode === undefined) return Promise.resolve();
    return new Promise<void>((resolve) => (this.onClosed = resolve));
  }

  /** The returned function tells whether the camera is still open for the same child. */
  follow() {
    const opening = this.openings;
    return () => this.mode !== undefined && this.openings === opening;
  }

  /** Closes at once. */
  @action.bound dismiss() {
    this.clearStatus();
    this.mode = undefined;
    this.dropDetectedListen();
    this.onClosed?.();
    this.onClosed = undefined;
  }

  @action.bound reStartFaceDetect() {
    this.isPaused = false;
  }

  /** After a failure the camera goes on by itself. */
  @action.bound showFaceStatus(text: string, status: DetectStatus) {
    this.clearStatus();
    this.status = { text, status };
    this.timer = setTimeout(() => {
      if (this.onClosed) return this.dismiss();
      this.clearStatus();
      if (status === DetectStatus.FAILED) this.reStartFaceDetect();
    }, STATUS_SHOWN);
  }

  @action.bound onPicture(filePath: string) {
    this.isPaused = true;
    DeviceEventEmitter.emit(EVENT, { filePath } satisfies DetectedFace);
  }

  onDetected(listener: (face: DetectedFace) => unknown) {
    const subscription = DeviceEventEmitter.addListener(EVENT, (face: DetectedFace) => void listener(face));
    return () => subscription.remove();
  }

  /** Waits for the next picture; an earlier wait is dropped. */
  addDetectedListen() {
    this.dropDetectedListen();
    return new Promise<DetectedFace>((resolve) => {
      const stop = this.onDetected((face) => {
        stop();
        resolve(face);
      });
      this.dropDetectedListen = stop;
    });
  }

  @action private clearStatus() {
    clearTimeout(this.timer);
    this.status = undefined;
  }
}

export const FaceDetectBridge = new Bridge();
