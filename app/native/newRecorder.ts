import type { RecordingOptions } from 'expo-audio';
import AudioModule from 'expo-audio/build/AudioModule';
import { createRecordingOptions } from 'expo-audio/build/utils/options';

/** Outside a component the library offers no recorder of its own. */
export const newRecorder = (options: RecordingOptions) => new AudioModule.AudioRecorder(createRecordingOptions(options));
