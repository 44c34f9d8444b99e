import {
  AudioQuality,
  type AudioRecorder,
  getRecordingPermissionsAsync,
  IOSOutputFormat,
  type RecordingOptions,
  requestRecordingPermissionsAsync,
} from 'expo-audio';
import { endTalk, talk } from './audioMode';
import { dropRecorder, newRecorder } from './newRecorder';
import { keepRecording } from './recordings';

export interface Recording {
  uri: string;
  size: number;
  /** Whole seconds. */
  length: number;
}

export interface RecordingProgress {
  seconds: number;
  /** The volume in decibels; 0 is the loudest. */
  metering?: number;
}

const REPORT_EVERY = 150;

const SETTINGS: RecordingOptions = {
  extension: '.aac',
  sampleRate: 22050,
  numberOfChannels: 1,
  bitRate: 32000,
  isMeteringEnabled: true,
  android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH },
  web: {},
};

export const askForMicrophone = async () =>
  (await getRecordingPermissionsAsync()).granted || (await requestRecordingPermissionsAsync()).granted;

let last: Promise<unknown> = Promise.resolve();

/** Runs the recordings one after another, because the phone has only one microphone. */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

/** Records voice messages, each into its own file. */
export class VoiceRecorder {
  onProgress: (progress: RecordingProgress) => void = () => {};
  onFinished: (recording: Recording) => void = () => {};
  private recorder: AudioRecorder | undefined;
  private hasBegun = false;
  private path = '';
  private timer: ReturnType<typeof setInterval> | undefined;

  prepare = (path: string) =>
    inTurn(async () => {
      this.drop();
      this.path = path;
      await talk();
      this.recorder = newRecorder(SETTINGS);
      await this.recorder.prepareToRecordAsync();
    });

  private drop() {
    if (this.recorder) dropRecorder(this.recorder);
    this.recorder = undefined;
    this.hasBegun = false;
  }

  start() {
    const recorder = this.recorder!;
    recorder.record();
    this.hasBegun = true;
    clearInterval(this.timer);
    this.timer = setInterval(() => {
      const { durationMillis, metering } = recorder.getStatus();
      if (durationMillis) this.onProgress({ seconds: durationMillis / 1000, metering });
    }, REPORT_EVERY);
  }

  pause() {
    this.recorder!.pause();
  }

  /** Undefined if the recording was prepared but never started. */
  stop() {
    clearInterval(this.timer);
    return inTurn(async () => {
      try {
        return this.hasBegun ? await this.finish(this.recorder!) : undefined;
      } finally {
        this.drop();
        await endTalk();
      }
    });
  }

  private async finish(recorder: AudioRecorder) {
    const length = Math.floor(recorder.getStatus().durationMillis / 1000);
    await recorder.stop();
    const recording: Recording = { ...(await keepRecording(recorder.uri!, this.path)), length };
    this.onFinished(recording);
    return recording;
  }
}
