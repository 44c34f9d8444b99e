import type { AudioRecorder, RecordingOptions } from 'expo-audio';
import { AudioRecorderWeb } from 'expo-audio/build/AudioRecorder.web';

/** The first format can be played by every phone. */
const FORMATS = ['audio/mp4', 'audio/webm'];

export function newRecorder({ bitRate }: RecordingOptions) {
  const mimeType = FORMATS.find((format) => MediaRecorder.isTypeSupported(format));
  return new AudioRecorderWeb({ bitRate, isMeteringEnabled: true, ...{ mimeType } });
}

/** A recorder that was never used would keep the microphone open. */
export const dropRecorder = (recorder: AudioRecorder) =>
  (recorder as unknown as { stream: MediaStream | null }).stream?.getTracks().forEach((track) => track.stop());
