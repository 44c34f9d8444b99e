import type { AudioRecorder, RecordingOptions } from 'expo-audio';
import AudioModule from 'expo-audio/build/AudioModule';
import { createRecordingOptions } from 'expo-audio/build/utils/options';

/** Outside a component the library offers no recorder of its own. */
export const newRecorder = (options: RecordingOptions) => new AudioModule.AudioRecorder(createRecordingOptions(options));

/** One that is ready and was never used would begin by itself when the app comes back to the front. */
export const dropRecorder = (recorder: AudioRecorder) => recorder.release();
