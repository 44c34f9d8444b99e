import {
  AudioQuality,
  getRecordingPermissionsAsync,
  IOSOutputFormat,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
  type AudioRecorder,
  type RecordingOptions,
} from 'expo-audio';
import { newRecorder } from './newRecorder';
import { keepRecording } from './recordings';

export interface Recording {
  uri: string;
  size: number;
  /** Whole seconds. */
  length: number;
}

export interface RecordingProgress {
  seconds: number;
  /** Decibels below the loudest. */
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

/** One recording after the other, each into a file of its own. */
export class VoiceRecorder {
  onProgress: (progress: RecordingProgress) => void = () => {};
  onFinished: (recording: Recording) => void = () => {};
  private recorder: AudioRecorder | undefined;
  private path = '';
  private timer: ReturnType<typeof setInterval> | undefined;

  async prepare(path: string) {
    this.path = path;
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
    this.recorder = newRecorder(SETTINGS);
    await this.recorder.prepareToRecordAsync();
  }

  start() {
    const recorder = this.recorder!;
    recorder.record();
    clearInterval(this.timer);
    this.timer = setInterval(() => {
      const { durationMillis, metering } = recorder.getStatus();
      if (durationMillis) this.onProgress({ seconds: durationMillis / 1000, metering });
    }, REPORT_EVERY);
  }

  pause() {
    this.recorder!.pause();
  }

  async stop(): Promise<Recording> {
    clearInterval(this.timer);
    const recorder = this.recorder!;
    const length = Math.floor(recorder.getStatus().durationMillis / 1000);
    await recorder.stop();
    // Otherwise an iPhone goes on playing through the earpiece.
    await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });
    const recording = { ...(await keepRecording(recorder.uri!, this.path)), length };
    this.onFinished(recording);
    return recording;
  }
}
