import type { AudioRecorder, RecordingOptions } from 'expo-audio';
import AudioModule from 'expo-audio/build/AudioModule';
import { createRecordingOptions } from 'expo-audio/build/utils/options';

/** The library offers recorders only to components, so this creates one directly. */
export const newRecorder = (options: RecordingOptions) => new AudioModule.AudioRecorder(createRecordingOptions(options));

/** A prepared recorder that was never used would start recording when the app returns to the front. */
export const dropRecorder = (recorder: AudioRecorder) => recorder.release();
