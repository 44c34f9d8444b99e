import { action, observable } from 'mobx';
import { askPermission } from '../../../native/androidPermission';
import { documentFolder } from '../../../native/recordings';
import { askForMicrophone, type RecordingProgress, VoiceRecorder } from '../../../native/voiceRecorder';
import { stopPlayback } from './ChatPlayback';

/** Quieter than this is silence. */
const SILENCE = -48;
const LEVELS = 8;

const levelOf = (metering: number) => Math.round(Math.max(0, Math.min(1, 1 - metering / SILENCE)) * LEVELS);

const logged = (work: () => unknown) => async () => {
  try {
    await work();
  } catch (error) {
    console.log('[recording]', error);
  }
};

/** Records a voice message. */
export class ChatRecording {
  @observable accessor audioPath = '';
  @observable accessor audioHasPermission = false;
  @observable accessor currentTime = 0;
  @observable accessor voiceHandle = false;
  @observable accessor level = 0;
  private recorder = new VoiceRecorder();

  initPath = async () => {
    stopPlayback();
    const path = `${documentFolder('voice')}/voice${Date.now()}.aac`;
    this.begin(path);
    await this.recorder.prepare(path);
  };

  @action private begin(path: string) {
    this.audioPath = path;
    this.currentTime = 0;
  }

  audioRecord = logged(() => this.recorder.start());
  audioPauseRecord = logged(() => this.recorder.pause());
  audioResumeRecord = logged(() => this.recorder.start());

  audioStopRecord = async () => {
    try {
      return await this.recorder.stop();
    } catch (error) {
      console.log('[recording]', error);
    }
  };

  audioOnProgress = () => {
    this.recorder.onProgress = this.follow;
  };

  /** In a browser only the finished recording has an address. */
  audioOnFinish = () => {
    this.recorder.onFinished = action(({ uri }) => (this.audioPath = uri));
  };

  @action.bound private follow({ seconds, metering = SILENCE }: RecordingProgress) {
    this.currentTime = Math.floor(seconds) || this.currentTime;
    this.level = levelOf(metering);
    this.voiceHandle = false;
  }

  @action.bound setAudioHandle(isWaiting: boolean) {
    this.voiceHandle = isWaiting;
  }

  requestAndroidPermission = logged(async () => {
    const isGranted = await askPermission('android.permission.RECORD_AUDIO', {
      title: '麦克风权限',
      message: '需要权限录制语音.',
      buttonPositive: '确定',
    });
    this.setPermission(isGranted);
  });

  @action private setPermission(isGranted: boolean) {
    this.audioHasPermission = isGranted;
  }

  checkPermission = askForMicrophone;
}
